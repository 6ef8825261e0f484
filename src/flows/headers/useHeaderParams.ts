import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { HeaderParams } from './headerParams';

/** What the header over the screen shows, and what its buttons do as things stand when they are pressed. */
export const useHeaderParams = (params: HeaderParams & { host?: boolean }) => {
  const navigation = useNavigation();
  const { key } = useRoute();

  const call = useEffectEvent((name: string) => {
    const action: unknown = Reflect.get(params, name);
    if (typeof action === 'function') action();
  });
  const tell = useEffectEvent(() => {
    // The title may arrive when the screen has been left.
    if (!navigation.getState()?.routes.some((route) => route.key === key)) return;
    const told = Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'function' ? () => call(name) : value,
    ]);
    navigation.setParams(Object.fromEntries(told) as never);
  });

  // Without the functions.
  const shown = JSON.stringify(params);
  useEffect(() => {
    // Opened together with the screen, its navigators settle after the first effects and lose what is set in them.
    const afterSettling = setTimeout(tell);
    return () => clearTimeout(afterSettling);
  }, [shown]);
};
