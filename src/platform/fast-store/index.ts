/*
 * Keeps strings and booleans in one MMKV store, which answers at once, without promises.
 */
import { createMMKV } from 'react-native-mmkv';
import type { FastStoreDevice } from './types';

const device = createMMKV();

export const fastStoreDevice: FastStoreDevice = {
  getString: (key) => device.getString(key),
  getBoolean: (key) => device.getBoolean(key),
  set: (key, value) => device.set(key, value),
  remove: (key) => void device.remove(key),
};
