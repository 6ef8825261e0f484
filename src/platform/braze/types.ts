export type BrazeValue = string | number | boolean | string[] | null;

export interface Braze {
  start: (apiKey: string, endpoint: string) => void;
  /** What is told from now on belongs to that user. */
  changeUser: (id: string) => void;
  logEvent: (name: string, properties?: Record<string, unknown>) => void;
  setEmail: (email: string | null) => void;
  /** Null clears the attribute. */
  setAttribute: (key: string, value: BrazeValue) => void;
}
