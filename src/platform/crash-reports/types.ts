/**
 * What phones send to Crashlytics and the browser, except for the user's id, writes to its
 * console.
 */
export interface CrashReports {
  log: (line: string) => void;
  setAttributes: (attributes: Record<string, string>) => Promise<void>;
  setUserId: (id: string) => Promise<void>;
  recordError: (error: Error) => void;
}
