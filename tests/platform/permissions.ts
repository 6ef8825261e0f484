/*
 * Grants camera, location and tracking at once; `notifications` resolves to undefined, not to a
 * yes or no.
 */
import type { Permissions } from '@/platform/permissions/types';

export const permissions: Permissions = {
  camera: jest.fn(async () => true),
  location: jest.fn(async () => true),
  notifications: jest.fn(async () => undefined),
  tracking: jest.fn(async () => true),
};
