export interface CrashReports {
  log(line: string): void;
  setAttributes(attributes: Record<string, string>): void;
  recordError(error: Error): void;
}
