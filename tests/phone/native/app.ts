/*
 * Wires one made-up phone together and starts the app's bundle in it. The engine is created first,
 * since views, permissions, modules and requests all work through it. The answers of React
 * Native's modules are gathered in one table, in which dialogs and permissions are the same
 * objects that the caller gets back to drive. All this is put on the world's global object before
 * any of the phone's code runs. Events go the other way: `emit` calls the event emitter that the
 * app has registered. Errors caught on the way are added to the caller's `faults`.
 */
import fs from 'node:fs';
import path from 'node:path';
import { createAnswers, type Disk } from './answers';
import { createDialogs } from './dialogs';
import { createEngine, type Os } from './engine';
import { createExpoAnswers, installExpoModules } from './expoModules';
import { createFastStore } from './fastStore';
import { loadLayout } from './layout';
import { createModules } from './modules';
import { createRequests, createSockets } from './network';
import { createPermissions } from './permissions';
import { readSignatures } from './signatures';
import { createViews } from './views';

type Callable = Record<string, (...args: unknown[]) => void>;

interface Options {
  os: Os;
  disk: Disk;
  /**
   * Added to in place, so the caller can read them while the app runs.
   */
  faults: string[];
  /** The link that opens the app, if any. */
  link: string | null;
}

/** Starts the app's own bundle on a phone whose native side is made up. */
export const startApp = async ({ os, disk, faults, link }: Options) => {
  const engine = createEngine(os, faults);
  const { world, fault, guard, inside, later } = engine;
  const signatures = readSignatures(os);

  // Filled by the bundle through `RN$registerCallableModule`. Until the event emitter is
  // registered, `emit` does nothing and the event is lost.
  const callables = new Map<string, () => Callable>();
  /** Tells the app's JavaScript of something that happened. */
  const emit = (event: string, ...values: unknown[]) =>
    guard(() => callables.get('RCTDeviceEventEmitter')?.().emit!(event, ...values.map(inside)));

  const views = createViews({
    engine,
    layOut: await loadLayout(fault),
    checkProps: (view, props) =>
      signatures.propFaults(view, props).forEach((wrong) => fault(`${view}: ${wrong}`)),
  });
  const dialogs = createDialogs();
  const permissions = createPermissions({
    engine,
    dialogs,
    tellAppState: (state) => emit('appStateDidChange', { app_state: state }),
  });

  const links = {
    getInitialURL: () => link,
    canOpenURL: () => true,
    // The phone hands the app's own links back to it.
    openURL: (url: string) => url.startsWith('fennock:') && emit('url', { url }),
  };

  const findModule = createModules({
    engine,
    signatures,
    answers: {
      ...createAnswers(disk),
      ...dialogs.modules,
      IntentAndroid: links,
      LinkingManager: links,
      ExceptionsManager: { reportException: ({ message }) => fault(message) },
      NitroModules: { install: () => void (world.NitroModulesProxy = createFastStore(disk)) },
      PermissionsAndroid: { requestPermission: permissions.requestPermission },
      WebSocketModule: createSockets(emit),
    },
  });
  // These come with React Native's engine.
  const builtIn: Record<string, object> = {
    NativeDOMCxx: views.dom,
    NativeIdleCallbacksCxx: {
      // Runs on a later timer turn with a fixed 50 ms to spare. The handle is a timer's, which is
      // why `clearTimeout` can cancel it.
      requestIdleCallback: (run: (deadline: object) => void) =>
        later(() => run({ didTimeout: false, timeRemaining: () => 50 })),
      cancelIdleCallback: clearTimeout,
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => queueMicrotask(() => guard(run)) },
    // All flags keep their defaults.
    NativeReactNativeFeatureFlagsCxx: {},
  };
  const module = (name: string) => builtIn[name] ?? findModule(name);

  Object.assign(world, {
    // Lets the animations' package run in plain JavaScript.
    jest: {},
    phone: {
      encode: (text: string) => new TextEncoder().encode(text),
      request: createRequests(engine),
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => Callable) => void callables.set(name, make),
    // True tells the caller that the error was dealt with; it is kept as a fault instead of ending
    // the run.
    RN$handleException: (error: Error) => {
      fault(String(error?.stack ?? error));
      return true;
    },
    RN$inExceptionHandler: () => false,
    RN$LegacyInterop_UIManager_getConstants: () => inside({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => inside({ Commands: {}, Constants: {} }),
    nativeLoggingHook: () => undefined,
    __turboModuleProxy: module,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => module(String(name)) }),
    nativeFabricUIManager: views.manager,
    __nativeComponentRegistry__hasComponent: () => true,
  });
  // expo.js reads `phone` from the world and creates `world.expo`, whose modules the next call
  // wraps. The bundle comes last, so that it finds both while it loads.
  engine.run(fs.readFileSync(path.join(__dirname, 'expo.js'), 'utf8'));
  installExpoModules(engine, createExpoAnswers(disk), permissions);
  engine.run();
  // Guarded: if the bundle failed before it set the registry, this too becomes a fault rather than
  // a rejected start.
  guard(() =>
    world.RN$AppRegistry.runApplication('main', inside({ rootTag: 1, initialProps: {}, fabric: true })),
  );

  return { engine, emit, views, dialogs, permissions };
};

export type App = Awaited<ReturnType<typeof startApp>>;
