import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { Store } from './types';

/** Keys whose values are secrets: they live in the device's encrypted store, outside its backups. */
const SECRET_KEYS = new Set(['userCreds']);

/**
 * What the plain store holds under a secret key. The encrypted store of iPhones outlives the app, the plain
 * one does not: a secret without its mark is left from an earlier installation and counts as none.
 */
const MARK = 'encrypted';

const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const readSecret = async (key: string) => {
  const plain = await AsyncStorage.getItem(key);
  if (plain === null || plain === MARK) return plain && SecureStore.getItemAsync(key, options);
  // Written by a version that kept it in the plain store.
  await writeSecret(key, plain);
  return plain;
};

const writeSecret = async (key: string, value: string) => {
  await SecureStore.setItemAsync(key, value, options);
  await AsyncStorage.setItem(key, MARK);
};

const removeSecret = async (key: string) => {
  await AsyncStorage.removeItem(key);
  await SecureStore.deleteItemAsync(key, options);
};

const getItem = (key: string) => (SECRET_KEYS.has(key) ? readSecret(key) : AsyncStorage.getItem(key));

const setItem = (key: string, value: string) =>
  SECRET_KEYS.has(key) ? writeSecret(key, value) : AsyncStorage.setItem(key, value);

const removeItem = (key: string) => (SECRET_KEYS.has(key) ? removeSecret(key) : AsyncStorage.removeItem(key));

export const store: Store = {
  getItem,
  setItem,
  removeItem,
  getAllKeys: () => AsyncStorage.getAllKeys(),
  multiGet: (keys) => Promise.all(keys.map(async (key) => [key, await getItem(key)] as const)),
  multiSet: async (entries) => {
    await Promise.all(entries.map(([key, value]) => setItem(key, value)));
  },
  multiRemove: async (keys) => {
    await Promise.all(keys.map(removeItem));
  },
};
