/*
 * Holds the splash screen through Expo and sets it to fade when hidden.
 */
import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';
import type { Splash } from './types';

export const splash: Splash = {
  keep: () => {
    setOptions({ fade: true });
    void preventAutoHideAsync();
  },
  hide,
};
