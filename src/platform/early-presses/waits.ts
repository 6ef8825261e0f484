import { useEffectEvent, useLayoutEffect, useSyncExternalStore } from 'react';

/*
 * When something comes, comes back, leaves or moves, the next press may be meant for what stood there before. So no
 * press counts until the finger has rested for a while, and one that comes too early starts that wait anew.
 */

/** In milliseconds. Impatient people press again after 300 to 900. */
const WAITS = {
  /** "Back", "Close" and what is pressed several times in a row: no press prolongs this one. */
  inARow: 300,
  usual: 600,
  /** What pays, deletes or saves. */
  forGood: 1200,
};

export type Press = keyof typeof WAITS;

/** After a press no wait goes on for longer, so that who ticks a box and saves a second later is heard. */
const LONGEST_REST = 950;

const waiting = new Map<Press, { timer: ReturnType<typeof setTimeout>; until: number }>();
const listeners = new Set<() => void>();

export const onWaits = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const wait = (press: Press, time = WAITS[press]) => {
  const earlier = waiting.get(press);
  const until = Math.max(earlier?.until ?? 0, Date.now() + time);
  clearTimeout(earlier?.timer);
  const end = () => {
    waiting.delete(press);
    listeners.forEach((listener) => listener());
  };
  waiting.set(press, { timer: setTimeout(end, until - Date.now()), until });
};

/** Something has changed under the finger, for all presses or for those of one kind. */
export const startWaits = (...presses: Press[]) => {
  (presses.length ? presses : (Object.keys(WAITS) as Press[])).forEach((press) => wait(press));
  listeners.forEach((listener) => listener());
};

export const isWaiting = (press: Press) => waiting.has(press);

/** Whether a press that begins now comes too early. */
export const isEarly = (press: Press) => {
  const early = isWaiting(press);
  if (press !== 'inARow') {
    const prolonged = (['usual', 'forGood'] as const).filter(isWaiting);
    prolonged.forEach((kind) => wait(kind, Math.min(WAITS[kind], LONGEST_REST)));
  }
  return early;
};

/** Starts the waits with each change of that value. */
export const useWaitAfter = (value: unknown, ...presses: Press[]) => {
  const start = useEffectEvent(() => startWaits(...presses));
  useLayoutEffect(() => start(), [value]);
};

const never = () => () => undefined;

/** Whether a button has to wait because it pays, deletes or saves. It looks disabled meanwhile. */
export const useWait = (isForGood: boolean) =>
  useSyncExternalStore(isForGood ? onWaits : never, () => isForGood && isWaiting('forGood'));
