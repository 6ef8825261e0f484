import type { AfterPress } from './types';

const isPressing = () => !!document.querySelector(':active');

export const afterPress: AfterPress = (action) => {
  // The click follows.
  const wait = () =>
    document.addEventListener('mouseup', () => setTimeout(action), { capture: true, once: true });
  if (isPressing()) return wait();
  // Firefox knows of it only after the field has lost the focus. Elsewhere a tap would still seem to be one then.
  setTimeout(() => (isPressing() ? wait() : action()));
};
