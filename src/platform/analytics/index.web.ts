import type { Analytics } from './types';

/** Events of the browser app are not collected. */
export const analytics: Analytics = {
  logEvent: () => undefined,
  start: async () => undefined,
  setUserId: async () => undefined,
  setDefaultParameters: async () => undefined,
  measureConversions: async () => undefined,
};
