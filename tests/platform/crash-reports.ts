/*
 * `log` and `recordError` return synchronously, while the two setters give promises to await.
 */
import type { CrashReports } from '@/platform/crash-reports/types';

export const crashReports: CrashReports = {
  log: jest.fn(),
  setAttributes: jest.fn(async () => undefined),
  setUserId: jest.fn(async () => undefined),
  recordError: jest.fn(),
};
