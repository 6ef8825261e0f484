/*
 * Gives browsers the same interface without a service behind it: listeners are never called, and
 * promises resolve with undefined.
 */
import type { Push } from './types';

/** Only phones get push messages. */
export const push: Push = {
  register: async () => undefined,
  token: async () => undefined,
  dropToken: async () => undefined,
  onMessage: () => undefined,
  onBackgroundMessage: () => undefined,
  onOpened: () => undefined,
  initialMessage: async () => undefined,
};
