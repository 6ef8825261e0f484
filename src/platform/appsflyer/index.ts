/*
 * Adapts the AppsFlyer SDK to promises, dropping what initialising and logging resolve to.
 */
import appsFlyerSdk from 'react-native-appsflyer';
import type { AppsFlyer } from './types';

export const appsFlyer: AppsFlyer = {
  start: async ({ devKey, appStoreId }) => {
    await appsFlyerSdk.initSdk({ devKey, appId: appStoreId, isDebug: false });
  },
  deviceId: () =>
    new Promise((resolve) => {
      // An empty or missing id resolves to undefined.
      appsFlyerSdk.getAppsFlyerUID((_, id) => resolve(id || undefined));
    }),
  logEvent: async (name, values) => {
    await appsFlyerSdk.logEvent(name, values);
  },
};
