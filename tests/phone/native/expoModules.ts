/*
 * Makes Expo's native modules for the app to find under `expo.modules`. A module is built when the
 * app first asks for its name, from the constants and answers given here, with fallbacks for
 * members it doesn't know. Methods that end in "Async" give a promise of the phone's JavaScript,
 * other answers come at once as a copied value. `world.expo` must be there before the install.
 */
import type { Disk, Modules } from './answers';
import type { Engine } from './engine';
import type { createPermissions } from './permissions';

const CONSTANTS: Record<string, object> = {
  ExponentConstants: { executionEnvironment: 'bare', manifest: '{"name":"Fennock","scheme":"fennock"}' },
  ExpoApplication: { applicationId: 'com.fennock.app', nativeApplicationVersion: '1.0.0' },
};

/** What Expo's modules answer; other methods that end in "Async", but for permissions, answer with nothing. */
export const createExpoAnswers = ({ secrets }: Disk): Modules => ({
  ExpoCrypto: { randomUUID: () => crypto.randomUUID() },
  ExpoSecureStore: {
    getValueWithKeyAsync: (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: (key: string) => void secrets.delete(key),
  },
  ExpoLocation: {
    getCurrentPositionAsync: () => ({
      coords: { latitude: 47.62, longitude: -122.35 },
      timestamp: Date.now(),
    }),
  },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoSplashScreen: { hide: () => undefined, setOptions: () => undefined },
});

/** Packages that the app doesn't have, though others look for them. */
const ABSENT = ['ExpoGo', 'ExpoObserve', 'ExpoUpdates'];

/** Puts Expo's modules into the phone's JavaScript. */
export const installExpoModules = (
  { world, inside, settle }: Engine,
  answers: Modules,
  { forExpo }: ReturnType<typeof createPermissions>,
) => {
  const make = (name: string) => {
    const methods = Object.entries(answers[name] ?? {}).map(([method, answer]) => [
      method,
      (...args: unknown[]) =>
        method.endsWith('Async') ? settle(() => answer(...args)) : inside(answer(...args)),
    ]);
    const module = Object.assign(
      new world.expo.NativeModule(),
      inside(CONSTANTS[name] ?? {}),
      Object.fromEntries(methods),
    );
    return new Proxy(module, {
      get: (known, key) => {
        // Known members go first, so an answer given above beats the fallbacks by name.
        if (key in known || typeof key !== 'string') return known[key];
        // Names that start with "get" pass false, others true: `requestPermissionsAsync` gives
        // true.
        if (key.endsWith('PermissionsAsync'))
          return () => settle(() => forExpo(name, !key.startsWith('get')));
        if (key.endsWith('Async')) return () => settle(() => null);
        // A class of its own.
        return /^[A-Z]/.test(key) ? world.expo.SharedObject : undefined;
      },
    });
  };
  const { modules } = world.expo;
  // A module is kept in the original object once made, so the same name gives the same module with
  // its listeners. Modules that expo.js put there are used as they are, and an absent name gives
  // undefined.
  world.expo.modules = new Proxy(modules, {
    get: (_, name) =>
      typeof name === 'string' && !ABSENT.includes(name) ? (modules[name] ??= make(name)) : undefined,
  });
};
