/*
 * Shows nothing and calls no handler by itself: `onShown` and `onPressed` only record theirs, so a
 * test has to take one from the mock's calls and run it.
 */
import type { LocalNotifications } from '@/platform/notifications/types';

export const localNotifications: LocalNotifications = {
  askPermission: jest.fn(async () => undefined),
  createChannel: jest.fn(async () => undefined),
  show: jest.fn(async () => undefined),
  setBadge: jest.fn(async () => undefined),
  clear: jest.fn(async () => undefined),
  onShown: jest.fn(),
  onPressed: jest.fn(),
  initial: jest.fn(() => undefined),
};
