import type { HostInstance } from 'react-native';
import type { PressedInARow, TakeEarlyPress } from './types';
import { isEarly } from './waits';

export { startWaits, useWait, useWaitAfter } from './waits';

const inARow = new WeakSet<object>();

export const pressedInARow: PressedInARow = (button) => {
  if (button) inARow.add(button);
};

const isInARow = (view: HostInstance['parentElement']): boolean =>
  !!view && (inARow.has(view) || isInARow(view.parentElement));

// Scrolling, pulling and typing don't ask who has taken the touch. Whoever writes isn't pressing again: a touch of a
// field prolongs no wait.
export const takeEarlyPress: TakeEarlyPress = ({ target }) =>
  !target.tagName.includes('TextInput') && isEarly(isInARow(target) ? 'inARow' : 'usual');
