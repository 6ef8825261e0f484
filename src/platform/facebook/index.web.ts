import type { Facebook } from './types';

/** Advertisers are told of installations on phones only. */
export const facebook: Facebook = {
  start: () => undefined,
  setAdvertiserTracking: async () => undefined,
  logEvent: () => undefined,
};
