import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

/**
 * Stands in the plain store for a secret. The encrypted store of iPhones outlives the app, the plain one does
 * not: a secret without its mark is left from an earlier installation, or was removed, and counts as none.
 */
const MARK = 'encrypted';

const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

// One call at a time: a read that still moves an old record must not bring back what a sign-out removes.
let last: Promise<unknown> = Promise.resolve();
const inTurn = <Result>(call: () => Promise<Result>) => {
  const result = last.then(call);
  last = result.catch(() => undefined);
  return result;
};

const write = async (key: string, value: string) => {
  await SecureStore.setItemAsync(key, value, options);
  await AsyncStorage.setItem(key, MARK);
};

/** Texts in the device's encrypted store, outside its backups. */
export const secrets = {
  getItem: (key: string) =>
    inTurn(async () => {
      const plain = await AsyncStorage.getItem(key);
      if (plain === MARK) return SecureStore.getItemAsync(key, options);
      // Earlier versions kept it in the plain store. A move that fails is made at the next read.
      if (plain !== null) await write(key, plain).catch(() => undefined);
      return plain;
    }),
  setItem: (key: string, value: string) => inTurn(() => write(key, value)),
  removeItem: (key: string) =>
    inTurn(async () => {
      await AsyncStorage.removeItem(key);
      await SecureStore.deleteItemAsync(key, options).catch(() => undefined);
    }),
};
