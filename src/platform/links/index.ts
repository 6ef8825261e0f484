/*
 * Reaches the system's links through React Native's `Linking`, turning a missing first address
 * from null into undefined and a subscription into the function that ends it.
 */
import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  canOpen: (address) => Linking.canOpenURL(address),
  open: async (address) => {
    await Linking.openURL(address);
  },
  initial: async () => (await Linking.getInitialURL()) ?? undefined,
  subscribe: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openAppSettings: () => Linking.openSettings(),
};
