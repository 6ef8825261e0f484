import { Settings } from 'react-native-fbsdk-next';
import type { Facebook } from './types';

export const facebook: Facebook = {
  setAdvertiserTracking: async (enabled) => {
    await Settings.setAdvertiserTrackingEnabled(enabled);
  },
};
