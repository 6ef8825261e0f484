import { crashReports } from '@/platform/crash-reports';
import { send } from './send';

const text = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

const texts = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, String(value)]));

/** Writes a line to the log that crash reports carry, and sets attributes beside it. */
export const crashlyticsLog = (message?: string | object, attributes?: Record<string, unknown>) => {
  if (message) void send(() => crashReports.log(text(message)));
  if (attributes) void send(() => crashReports.setAttributes(texts(attributes)));
};

/** Records an error that the app survived. */
export const crashlyticsError = (error: unknown) => {
  void send(() => crashReports.recordError(error instanceof Error ? error : new Error(text(error))));
};
