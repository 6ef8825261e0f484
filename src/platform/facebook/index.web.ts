/*
 * Reports nothing in a browser; only `shareLink` acts, by opening Facebook's sharing page in a new
 * tab.
 */
import type { Facebook } from './types';

/** Advertisers are told of installations on phones only. */
export const facebook: Facebook = {
  start: () => undefined,
  setAdvertiserTracking: async () => undefined,
  logEvent: () => undefined,
  logPurchase: () => undefined,
  shareLink: async (url, quote = '') => {
    // Encodes both values, so a link's own `&` doesn't end it early.
    const post = new URLSearchParams({ u: url, quote });
    window.open(`https://www.facebook.com/sharer/sharer.php?${post}`, '_blank', 'noopener');
  },
};
