/*
 * Shares and logs nothing: `setAdvertiserTracking` and `shareLink` resolve at once, the others
 * return undefined synchronously.
 */
import type { Facebook } from '@/platform/facebook/types';

export const facebook: Facebook = {
  start: jest.fn(),
  setAdvertiserTracking: jest.fn(async () => undefined),
  logEvent: jest.fn(),
  logPurchase: jest.fn(),
  shareLink: jest.fn(async () => undefined),
};
