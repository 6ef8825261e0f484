import type { Store } from './types';

// A browser has no encrypted store; its sessions are those of development and tests.
export const store: Store = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
  getAllKeys: async () => Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i) ?? ''),
  multiGet: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  multiSet: async (entries) => entries.forEach(([key, value]) => localStorage.setItem(key, value)),
  multiRemove: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
};
