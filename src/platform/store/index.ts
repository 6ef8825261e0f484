/*
 * Sends each key to one of two stores: those in the secret set go to the encrypted wrapper, the
 * others to AsyncStorage. The calls for several keys make one call per key and reject when one
 * fails, though others may have taken effect.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { secrets } from './secrets';
import type { Store } from './types';

const SECRET_KEYS = new Set(['userCreds']);

const placeOf = (key: string) => (SECRET_KEYS.has(key) ? secrets : AsyncStorage);

export const store: Store = {
  getItem: (key) => placeOf(key).getItem(key),
  setItem: (key, value) => placeOf(key).setItem(key, value),
  removeItem: (key) => placeOf(key).removeItem(key),
  // Secrets are listed too, because their mark lies in the plain store under the same key.
  getAllKeys: () => AsyncStorage.getAllKeys(),
  multiGet: (keys) => Promise.all(keys.map(async (key) => [key, await placeOf(key).getItem(key)] as const)),
  multiSet: async (entries) => {
    await Promise.all(entries.map(([key, value]) => placeOf(key).setItem(key, value)));
  },
  multiRemove: async (keys) => {
    await Promise.all(keys.map((key) => placeOf(key).removeItem(key)));
  },
};
