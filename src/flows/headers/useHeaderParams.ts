import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type HeaderParams, headerParam } from './headerParams';

/** What the header over the screen shows, and what its buttons do as things stand when they are pressed. */
export const useHeaderParams = (params: HeaderParams & { host?: boolean }) => {
  const navigation = useNavigation();
  const route = useRoute();

  const call = useEffectEvent((name: string) => {
    const action: unknown = Reflect.get(params, name);
    if (typeof action === 'function') action();
  });
  // A browser's "forward" brings a page back with the functions of the one before.
  const hasTold = useRef(false);
  const tell = useEffectEvent(() => {
    hasTold.current = true;
    // The title may arrive when the screen has been left.
    if (!navigation.getState()?.routes.some(({ key }) => key === route.key)) return;
    const told = Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'function' ? () => call(name) : value,
    ]);
    navigation.setParams(Object.fromEntries(told) as never);
  });

  // Who opens the page once more gives its route parameters without these.
  const isTold = Object.entries(params).every(([name, value]) => {
    const told = headerParam(route, name);
    return typeof value === 'function' ? typeof told === 'function' : told === value;
  });
  // Without the functions.
  const shown = JSON.stringify(params);
  useEffect(() => {
    if (isTold && hasTold.current) return undefined;
    // Opened together with the screen, its navigators settle after the first effects and lose what is set in them.
    const afterSettling = setTimeout(tell);
    return () => clearTimeout(afterSettling);
  }, [isTold, shown]);
};
