import type { TikTok } from './types';

/** Ads are measured on phones only. */
export const tikTok: TikTok = {
  start: async () => undefined,
  logRegistration: async () => undefined,
  logStartTrial: async () => undefined,
  logPurchase: async () => undefined,
};
