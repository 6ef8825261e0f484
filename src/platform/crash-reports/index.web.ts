import type { CrashReports } from './types';

/** The browser's console takes what phones send. */
export const crashReports: CrashReports = {
  log: (line) => console.debug(line),
  setAttributes: async (attributes) => console.debug(attributes),
  setUserId: async () => undefined,
  recordError: (error) => console.warn(error),
};
