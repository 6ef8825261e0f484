/*
 * Holds what the made-up native side says back to the app: constants that are there from the
 * start, and methods for modules whose calls must have an effect or a result. Storage methods work
 * on the maps of a disk that the caller creates and hands in, so a second app started with the
 * same disk finds what the first one wrote. Other methods reply either with a return value or
 * through the callback they are given.
 */
import { SCREEN } from './layout';

// A native module answers with any value.
type Method = (...args: any[]) => unknown;
export type Modules = Record<string, Record<string, Method>>;

/** What stays when the app ends. */
export const createDisk = () => ({
  fast: new Map<string, unknown>(),
  stored: new Map<string, string>(),
  secrets: new Map<string, string>(),
});
export type Disk = ReturnType<typeof createDisk>;

const METRICS = { ...SCREEN, scale: 2.625, fontScale: 1 };
/**
 * The same screen in physical pixels: 411 × 2.625 = 1078.875 gives 1079, 866 × 2.625 = 2273.25
 * gives 2273, and 2.625 × 160 is the density of 420.
 */
const PIXELS = { ...METRICS, width: 1079, height: 2273, densityDpi: 420 };

/** What modules know from the start. */
export const CONSTANTS: Record<string, object> = {
  AppState: { initialAppState: 'active' },
  DeviceInfo: {
    Dimensions: {
      window: METRICS,
      screen: METRICS,
      windowPhysicalPixels: PIXELS,
      screenPhysicalPixels: PIXELS,
    },
  },
  DialogManagerAndroid: {
    buttonClicked: 'buttonClicked',
    buttonNeutral: -3,
    buttonNegative: -2,
    buttonPositive: -1,
  },
  I18nManager: { localeIdentifier: 'en_US' },
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: { appId: 'a', projectId: 'b' } }],
    FIREBASE_RAW_JSON: '{}',
  },
  PlatformConstants: {
    isTesting: true,
    isDisableAnimations: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 35,
    osVersion: '26.1',
  },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: { top: 24, right: 0, bottom: 24, left: 0 },
      frame: { x: 0, y: 0, ...SCREEN },
    },
  },
  SettingsManager: { settings: { AppleLocale: 'en_US' } },
  SourceCode: { scriptURL: 'http://localhost:8081/index.bundle' },
  StatusBarManager: { HEIGHT: 24 },
  StripeSdk: { API_VERSIONS: { CORE: '', ISSUING: '' } },
};

/**
 * Milliseconds per frame at 60 frames a second.
 */
const FRAME = 1000 / 60;

const animated: Record<string, Method> = {
  // Nothing moves in between: only the end is told, after as long as the frames would take.
  // Without a list of frames, 18 × 16.7 makes about 300 ms, and without `toValue` the end value is
  // 0.
  startAnimatingNode: (_id, _node, { frames, toValue = 0 }, done) =>
    setTimeout(() => done?.({ finished: true, value: toValue }), (frames?.length ?? 18) * FRAME),
  getValue: (_node, done) => done(0),
};

/** What differs from "nothing happens". Callbacks and promises answer with what these return or hand over. */
export const createAnswers = ({ stored }: Disk): Modules => ({
  AppState: { getCurrentAppState: (done) => done({ app_state: 'active' }) },
  NativeAnimatedModule: animated,
  NativeAnimatedTurboModule: animated,
  RNCAsyncStorage: {
    // Pairs come back in the order of the keys, with null for a key that is not stored.
    multiGet: (keys: string[], done) =>
      done(
        null,
        keys.map((key) => [key, stored.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], done) => {
      pairs.forEach(([key, value]) => stored.set(key, value));
      done(null);
    },
    multiRemove: (keys: string[], done) => {
      keys.forEach((key) => stored.delete(key));
      done(null);
    },
    getAllKeys: (done) => done(null, [...stored.keys()]),
  },
  RNCNetInfo: {
    getCurrentState: () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
  },
  KeyboardController: { viewPositionInWindow: () => ({ x: 0, y: 0, width: 0, height: 0 }) },
  NativeRNFBTurboMessaging: { getToken: () => 'push-token' },
  StripeSdk: { initPaymentSheet: () => ({}) },
  AmplitudeReactNative: {
    getApplicationContext: () => ({ version: '1.0.0', language: 'en', country: 'US' }),
    getLegacySessionData: () => ({}),
    getLegacyEvents: () => [],
  },
  RNAppsFlyer: { getAppsFlyerUID: (done) => done(null, 'uid') },
  AmplitudeReactNativeConnectivity: { getNetworkConnectivityStatus: () => ({ isConnected: true }) },
});
