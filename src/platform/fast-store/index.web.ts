import type { FastStoreDevice } from './types';

// The asynchronous store shares the browser's one storage, so these keys carry a prefix.
const name = (key: string) => `fast:${key}`;
const read = (key: string) => localStorage.getItem(name(key)) ?? undefined;

export const fastStoreDevice: FastStoreDevice = {
  getString: read,
  getBoolean: (key) => {
    const value = read(key);
    return value === undefined ? undefined : value === 'true';
  },
  set: (key, value) => localStorage.setItem(name(key), String(value)),
  remove: (key) => localStorage.removeItem(name(key)),
};
