import fs from 'node:fs';
import path from 'node:path';
import vm from 'node:vm';
import { BUNDLES } from '../build';
import { createScheduler } from './scheduler';

export type Os = 'android' | 'ios';

/** What V8 has and Hermes, the phones' engine, lacks. */
const NOT_IN_HERMES = [
  'DisplayNames',
  'DurationFormat',
  'ListFormat',
  'Locale',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
];

/** The phone's JavaScript: a world of its own, whose errors are kept as faults. */
export const createEngine = (os: Os, faults: string[]) => {
  const file = path.join(BUNDLES, os, fs.readdirSync(path.join(BUNDLES, os))[0]!);
  // Without the address of a server that isn't there.
  const code = fs.readFileSync(file, 'utf8').replace(/^\/\/# source\w*URL=.*/gm, '');
  const context = vm.createContext();
  const world = vm.runInContext('globalThis', context);
  for (const name of NOT_IN_HERMES) delete world.Intl[name];

  /** Keeps it with the names of the app's files in the place of the bundle's. */
  const fault = (text: string) => {
    const lines = code.split('\n');
    const sourceOf = (line: number) => {
      const end = lines.slice(line - 1).find((one) => /^\},\d+,\[.*\],"/.test(one));
      return /"([^"]+)"\);$/.exec(end ?? '')?.[1] ?? 'bundle';
    };
    const shortened = text.split('\n').slice(0, 16).join('\n').replaceAll(file, 'bundle');
    faults.push(shortened.replace(/bundle:(\d+):\d+/g, (_, line) => `${sourceOf(Number(line))}:${line}`));
  };

  let isOff = false;
  const guard = (run: () => unknown) => {
    if (isOff) return;
    try {
      run();
    } catch (error) {
      fault(String((error as Error)?.stack ?? error));
    }
  };
  const later = (run: () => unknown, time = 0) => setTimeout(() => guard(run), time);

  // Android's timers and frames stand still while another activity lies over the app's.
  let held: (() => void)[] | undefined;
  const awake = (run: () => void) => () => (held ? void held.push(run) : run());
  const setPaused = (isPaused: boolean) => {
    held?.forEach((run) => later(run));
    held = isPaused ? [] : undefined;
  };

  /** A value as the phone's own JavaScript makes it. */
  const inside = (value: unknown) =>
    typeof value === 'object' && value ? world.JSON.parse(JSON.stringify(value)) : value;

  /** A promise of the phone's own JavaScript. */
  const settle = (work: () => unknown) =>
    new world.Promise((resolve: (value: unknown) => void, reject: (error: Error) => void) => {
      void Promise.resolve()
        .then(work)
        .then(
          (value) => later(() => resolve(inside(value))),
          (error) => later(() => reject(new world.Error(error.message))),
        );
    });

  const frame = (run: (time: number) => void) => awake(() => run(performance.now()));
  Object.assign(world, {
    global: world,
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: () => undefined,
    },
    atob,
    btoa,
    nativePerformanceNow: () => performance.now(),
    nativeRuntimeScheduler: createScheduler(later),
    setTimeout: (run: (...args: unknown[]) => void, time: unknown, ...args: unknown[]) => {
      const wake = awake(() => run(...args));
      return later(wake, Number(time) || 0);
    },
    clearTimeout,
    setInterval: (run: () => void, time: unknown) => setInterval(() => held || guard(run), Number(time) || 1),
    clearInterval,
    requestAnimationFrame: (run: (time: number) => void) => later(frame(run), 16),
    cancelAnimationFrame: clearTimeout,
  });

  return {
    os,
    world,
    fault,
    guard,
    later,
    inside,
    settle,
    setPaused,
    /** Runs code of the phone's, or else the app's. */
    run: (own?: string) => guard(() => vm.runInContext(own ?? code, context, { filename: own ? '' : file })),
    stop: () => {
      isOff = true;
    },
  };
};

export type Engine = ReturnType<typeof createEngine>;
