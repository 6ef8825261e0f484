import type { Facebook } from './types';

/** Advertisers are told of installations on phones only. */
export const facebook: Facebook = {
  start: () => undefined,
  setAdvertiserTracking: async () => undefined,
  logEvent: () => undefined,
  logPurchase: () => undefined,
  shareLink: async (url) => {
    const dialog = `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(url)}`;
    window.open(dialog, '_blank', 'noopener');
  },
};
