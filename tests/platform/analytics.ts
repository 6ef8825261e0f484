/*
 * Keeps analytics calls for tests to read: `logEvent` returns synchronously, the others give
 * promises that resolve at once.
 */
import type { Analytics } from '@/platform/analytics/types';

export const analytics: Analytics = {
  logEvent: jest.fn(),
  start: jest.fn(async () => undefined),
  setUserId: jest.fn(async () => undefined),
  setDefaultParameters: jest.fn(async () => undefined),
  measureConversions: jest.fn(async () => undefined),
};
