import appsFlyerSdk from 'react-native-appsflyer';
import type { AppsFlyer } from './types';

export const appsFlyer: AppsFlyer = {
  logEvent: async (name, values) => {
    await appsFlyerSdk.logEvent(name, values);
  },
};
