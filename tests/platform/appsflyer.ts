/*
 * `deviceId` resolves to undefined, so callers meet the case without an id.
 */
import type { AppsFlyer } from '@/platform/appsflyer/types';

export const appsFlyer: AppsFlyer = {
  start: jest.fn(async () => undefined),
  deviceId: jest.fn(async () => undefined),
  logEvent: jest.fn(async () => undefined),
};
