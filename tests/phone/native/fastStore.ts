import type { Disk } from './answers';

/** The store that the app reads without waiting, as its native library hands it over. */
export const createFastStore = ({ fast }: Disk) => {
  const store = {
    set: (key: string, value: unknown) => void fast.set(key, value),
    getString: (key: string) => fast.get(key),
    getBoolean: (key: string) => fast.get(key),
    remove: (key: string) => fast.delete(key),
    addOnValueChangedListener: () => undefined,
    checkContentChanged: () => undefined,
  };
  const objects: Record<string, object> = {
    MMKVFactory: { createMMKV: () => store, initializeMMKV: () => undefined },
    MMKVPlatformContext: { getBaseDirectory: () => '/mmkv', getAppGroupDirectory: () => undefined },
  };
  return { createHybridObject: (name: string) => objects[name] };
};
