/*
 * Synchronous mocks that return undefined and keep their arguments for assertions.
 */
import type { Braze } from '@/platform/braze/types';

export const braze: Braze = {
  start: jest.fn(),
  changeUser: jest.fn(),
  logEvent: jest.fn(),
  setEmail: jest.fn(),
  setAttribute: jest.fn(),
};
