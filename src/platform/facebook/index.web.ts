import type { Facebook } from './types';

/** Advertisers are told of installations on phones only. */
export const facebook: Facebook = {
  setAdvertiserTracking: async () => undefined,
};
