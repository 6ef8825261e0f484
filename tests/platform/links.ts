/*
 * By default `canOpen` agrees to whatever it is asked, there is no initial link, and listeners
 * given to `subscribe` are never called.
 */
import type { Links } from '@/platform/links/types';

export const links: Links = {
  canOpen: jest.fn(async () => true),
  open: jest.fn(async () => undefined),
  initial: jest.fn(async () => undefined),
  subscribe: jest.fn(() => () => undefined),
  openAppSettings: jest.fn(async () => undefined),
};
