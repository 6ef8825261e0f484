import type { AppsFlyer } from './types';

/** Installations are attributed on phones only. */
export const appsFlyer: AppsFlyer = {
  start: async () => undefined,
  deviceId: async () => undefined,
  logEvent: async () => undefined,
};
