import type { AppsFlyer } from './types';

/** Installations are attributed on phones only. */
export const appsFlyer: AppsFlyer = {
  logEvent: async () => undefined,
};
