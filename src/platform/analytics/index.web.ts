import type { Analytics } from './types';

/** Events of the browser app are not collected. */
export const analytics: Analytics = {
  logEvent: () => undefined,
};
