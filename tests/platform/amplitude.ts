/*
 * Sends nothing; `start` and `track` resolve at once, `setUserId` returns synchronously.
 */
import type { Amplitude } from '@/platform/amplitude/types';

export const amplitude: Amplitude = {
  start: jest.fn(async () => undefined),
  setUserId: jest.fn(),
  track: jest.fn(async () => undefined),
};
