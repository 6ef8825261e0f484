import type { Braze } from './types';

/** Events of the browser app are not collected. */
export const braze: Braze = {
  start: () => undefined,
  changeUser: () => undefined,
  logEvent: () => undefined,
  setEmail: () => undefined,
  setAttribute: () => undefined,
};
