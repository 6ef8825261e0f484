import type { Amplitude } from './types';

/** Events of the browser app are not collected. */
export const amplitude: Amplitude = {
  track: async () => undefined,
};
