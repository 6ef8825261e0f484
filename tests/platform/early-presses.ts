// Tests press at once, but for the second press of a double press: see tests/doublePress.ts.

let hasChanged = false;

export const rest = () => {
  hasChanged = false;
};
export const startWaits = () => {
  hasChanged = true;
};
export const comesEarly = () => hasChanged;
export const endsEarlyPresses = {};
export const useIsNew = () => false;
export const pressedInARow = () => undefined;
export const pressedForGood = pressedInARow;
