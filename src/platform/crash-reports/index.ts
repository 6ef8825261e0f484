import { getCrashlytics, log, recordError, setAttributes } from '@react-native-firebase/crashlytics';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  log: (line) => log(getCrashlytics(), line),
  setAttributes: async (attributes) => {
    await setAttributes(getCrashlytics(), attributes);
  },
  recordError: (error) => recordError(getCrashlytics(), error),
};
