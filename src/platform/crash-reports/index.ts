/*
 * Forwards log lines, attributes, the user's id and errors to Crashlytics, fetching the instance
 * at each call; the awaited setters resolve to nothing.
 */
import {
  getCrashlytics,
  log,
  recordError,
  setAttributes,
  setUserId,
} from '@react-native-firebase/crashlytics';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  log: (line) => log(getCrashlytics(), line),
  setAttributes: async (attributes) => {
    await setAttributes(getCrashlytics(), attributes);
  },
  setUserId: async (id) => {
    await setUserId(getCrashlytics(), id);
  },
  recordError: (error) => recordError(getCrashlytics(), error),
};
