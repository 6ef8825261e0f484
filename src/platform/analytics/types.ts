/** Google's analytics for apps. */
export interface Analytics {
  logEvent: (name: string, parameters?: Record<string, string>) => void;
  start: () => Promise<void>;
  setUserId: (id: string) => Promise<void>;
  /** These go with every later event. */
  setDefaultParameters: (parameters: Record<string, string | undefined>) => Promise<void>;
  /** Lets the phone itself find out whether an ad led this person here. */
  measureConversions: (email: string) => Promise<void>;
}
