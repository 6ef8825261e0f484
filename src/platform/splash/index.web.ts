import type { Splash } from './types';

/** A browser shows its own sign of loading. */
export const splash: Splash = {
  keep: () => undefined,
  hide: () => undefined,
};
