import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  open: async (address) => {
    await Linking.openURL(address);
  },
  openAppSettings: () => Linking.openSettings(),
};
