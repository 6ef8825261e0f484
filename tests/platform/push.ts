/*
 * There is no token and no initial message, and the `on…` mocks only record their handlers, which
 * a test must call itself.
 */
import type { Push } from '@/platform/push/types';

export const push: Push = {
  register: jest.fn(async () => undefined),
  token: jest.fn(async () => undefined),
  dropToken: jest.fn(async () => undefined),
  onMessage: jest.fn(),
  onBackgroundMessage: jest.fn(),
  onOpened: jest.fn(),
  initialMessage: jest.fn(async () => undefined),
};
