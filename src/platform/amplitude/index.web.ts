import type { Amplitude } from './types';

/** Events of the browser app are not collected. */
export const amplitude: Amplitude = {
  start: async () => undefined,
  setUserId: () => undefined,
  track: async () => undefined,
};
