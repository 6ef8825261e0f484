import type { LocalNotifications } from './types';

/** In a browser the app has news on its own pages only. */
export const localNotifications: LocalNotifications = {
  askPermission: async () => undefined,
  createChannel: async () => undefined,
  show: async () => undefined,
  setBadge: async () => undefined,
  clear: async () => undefined,
  onShown: () => undefined,
  onPressed: () => undefined,
  initial: () => undefined,
};
