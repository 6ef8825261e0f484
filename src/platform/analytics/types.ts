/** Google's analytics for apps. */
export interface Analytics {
  logEvent: (name: string, parameters?: Record<string, string>) => void;
}
