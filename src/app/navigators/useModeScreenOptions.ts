import type { StackNavigationOptions } from '@react-navigation/stack';
import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/os';

/**
 * No header, and on Android room for the system's own buttons. A route that colours its card replaces the whole
 * card style, the room included.
 */
export const useModeScreenOptions = () => {
  const { bottom } = useSafeAreaInsets();
  return useMemo<StackNavigationOptions>(
    () => ({ headerShown: false, cardStyle: { flex: 1, paddingBottom: os === 'android' ? bottom : 0 } }),
    [bottom],
  );
};
