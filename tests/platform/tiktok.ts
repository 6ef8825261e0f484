/*
 * Resolves each log call at once without sending it, leaving the arguments for tests to read.
 */
import type { TikTok } from '@/platform/tiktok/types';

export const tikTok: TikTok = {
  start: jest.fn(async () => undefined),
  logRegistration: jest.fn(async () => undefined),
  logStartTrial: jest.fn(async () => undefined),
  logPurchase: jest.fn(async () => undefined),
};
