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
  /** What pays, deletes or saves. Who ticks a box and saves a second later is heard. */
  forGood: 1000,
};

export type Press = keyof typeof WAITS;

const waiting = new Map<Press, ReturnType<typeof setTimeout>>();
const listeners = new Set<() => void>();

export const onWaits = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const wait = (press: Press) => {
  clearTimeout(waiting.get(press));
  const end = () => {
    waiting.delete(press);
    listeners.forEach((listener) => listener());
  };
  waiting.set(press, setTimeout(end, WAITS[press]));
};

/** Something has changed under the finger, for all presses or for those of one kind. */
export const startWaits = (...presses: Press[]) => {
  (presses.length ? presses : (Object.keys(WAITS) as Press[])).forEach(wait);
  listeners.forEach((listener) => listener());
};

export const isWaiting = (press: Press) => waiting.has(press);

/** Whether a press that begins now comes too early. */
export const isEarly = (press: Press) => {
  const early = isWaiting(press);
  if (press !== 'inARow') (['usual', 'forGood'] as const).filter(isWaiting).forEach(wait);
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
