import type { Permissions } from './types';

export const permissions: Permissions = {
  // Photos come from the browser's file dialog, which asks for itself.
  camera: async () => true,
  // A person who hasn't answered yet is asked when the position is read.
  location: async () => (await navigator.permissions.query({ name: 'geolocation' })).state !== 'denied',
  notifications: async () => undefined,
  tracking: async () => true,
};
