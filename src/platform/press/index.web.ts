import type { AfterPress } from './types';

export const afterPress: AfterPress = (action) => {
  if (!document.querySelector(':active')) return action();
  // The click follows.
  document.addEventListener('mouseup', () => setTimeout(action), { capture: true, once: true });
};
