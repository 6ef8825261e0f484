/*
 * Runs the store against two in-memory maps in place of the plain and the encrypted storage, so
 * that a test can plant or inspect what each holds. Failures are injected for a single call, after
 * which the storage works again. The cases take `userCreds` through writing, moving, removal and
 * failed reads.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { store } from './index';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables whose names
 * start with `mock`. The maps are touched only when a mocked function runs, by which time they
 * exist.
 */
const mockPlain = new Map<string, string>();
const mockEncrypted = new Map<string, string>();

jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: jest.fn(async (key: string) => mockPlain.get(key) ?? null),
  setItem: jest.fn(async (key: string, value: string) => void mockPlain.set(key, value)),
  removeItem: jest.fn(async (key: string) => void mockPlain.delete(key)),
}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(async (key: string) => mockEncrypted.get(key) ?? null),
  setItemAsync: jest.fn(async (key: string, value: string) => void mockEncrypted.set(key, value)),
  deleteItemAsync: jest.fn(async (key: string) => void mockEncrypted.delete(key)),
}));

const SESSION = '{"userToken":"secret"}';

beforeEach(() => {
  mockPlain.clear();
  mockEncrypted.clear();
});

test('keeps the session out of the plain store and its backups', async () => {
  await store.setItem('userCreds', SESSION);
  await store.setItem('uuid', '1');
  // The plain values join to `encrypted,1`: the mark for the session and the text of `uuid`.
  expect([...mockPlain.values()].join()).not.toContain('secret');
  expect(await store.multiGet(['userCreds', 'uuid'])).toEqual([
    ['userCreds', SESSION],
    ['uuid', '1'],
  ]);

  await store.multiRemove(['userCreds', 'uuid']);
  expect(await store.getItem('userCreds')).toBeNull();
  expect(mockEncrypted.size).toBe(0);
});

test('moves the session of an earlier version over, at the next read if the device refuses', async () => {
  mockPlain.set('userCreds', SESSION);
  // The encrypted write fails before the mark is set, so the plain text stays and the second read
  // can move it.
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('locked'));
  expect(await store.getItem('userCreds')).toBe(SESSION);
  expect(mockPlain.get('userCreds')).toBe(SESSION);

  expect(await store.getItem('userCreds')).toBe(SESSION);
  expect(mockPlain.get('userCreds')).not.toBe(SESSION);
  expect(await store.getItem('userCreds')).toBe(SESSION);
});

test('knows no session that an earlier installation or a broken-off sign-in left behind', async () => {
  // No mark lies beside this secret in the plain store, so it counts as none.
  mockEncrypted.set('userCreds', SESSION);
  expect(await store.getItem('userCreds')).toBeNull();

  // The encrypted write comes first and succeeds; it is the mark that fails, which leaves the
  // secret there unseen.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await expect(store.setItem('userCreds', SESSION)).rejects.toThrow('full');
  expect(await store.getItem('userCreds')).toBeNull();
});

test('a sign-out counts, though the encrypted store refuses or an old session is just being moved', async () => {
  mockPlain.set('userCreds', SESSION);
  jest.mocked(SecureStore.deleteItemAsync).mockRejectedValueOnce(new Error('locked'));
  // The read is queued first and moves the session. The removal follows and takes the mark away,
  // which is enough even though the encrypted copy remains.
  await Promise.all([store.getItem('userCreds'), store.removeItem('userCreds')]);
  expect(await store.getItem('userCreds')).toBeNull();
});

test('an unreadable encrypted store is a failure, not a sign-out', async () => {
  await store.setItem('userCreds', SESSION);
  jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('locked'));
  await expect(store.getItem('userCreds')).rejects.toThrow('locked');
  expect(await store.getItem('userCreds')).toBe(SESSION);
});
