export type BrazeValue = string | number | boolean | string[] | null;

export interface Braze {
  logEvent: (name: string, properties?: Record<string, unknown>) => void;
  setEmail: (email: string | null) => void;
  /** Null clears the attribute. */
  setAttribute: (key: string, value: BrazeValue) => void;
}
