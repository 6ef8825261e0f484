import { useEffectEvent, useLayoutEffect } from 'react';

// Tests press at once, but for the second press of a double press: see tests/doublePress.ts.

let hasChanged = false;

export const rest = () => {
  hasChanged = false;
};

export const startWaits = (...presses: string[]) => {
  hasChanged ||= !presses.length;
};
export const useWaitAfter = (value: unknown, ...presses: string[]) => {
  const start = useEffectEvent(() => startWaits(...presses));
  useLayoutEffect(() => start(), [value]);
};
export const useWait = () => false;
export const takeEarlyPress = () => hasChanged;
export const pressedInARow = () => undefined;
