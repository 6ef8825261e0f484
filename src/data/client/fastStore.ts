import { fastStoreDevice } from '@/platform/fast-store';
import { parseStored } from './parseStored';

/** The app's synchronous persistent store: base-URL override, saved home screen, banner flags. */
export const FastStore = {
  getString: (key: string) => fastStoreDevice.getString(key),
  setString: (key: string, value: string) => fastStoreDevice.set(key, value),
  /** False while the key was never written. */
  getBoolean: (key: string) => fastStoreDevice.getBoolean(key) ?? false,
  setBoolean: (key: string, value: boolean) => fastStoreDevice.set(key, value),
  getRecord: <T extends object>(key: string) => parseStored<T>(fastStoreDevice.getString(key)),
  setRecord: (key: string, value: object) => fastStoreDevice.set(key, JSON.stringify(value)),
  remove: (key: string) => fastStoreDevice.remove(key),
};
