import type { Links } from '@/platform/links/types';

export const links: Links = {
  open: jest.fn(async () => undefined),
  openAppSettings: jest.fn(async () => undefined),
};
