import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffectEvent, useLayoutEffect } from 'react';
import { startWaits } from '@/platform/early-presses';

/** For what takes another one's place with each change of that value. Beneath another page it is under no finger. */
export const useWaitAfter = (value: unknown) => {
  const navigation = useContext(NavigationContext);
  const start = useEffectEvent(() => {
    if (!navigation || navigation.isFocused()) startWaits();
  });
  useLayoutEffect(() => start(), [value]);
};
