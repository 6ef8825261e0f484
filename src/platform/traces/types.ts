export interface Trace {
  stop: () => void;
}

/** Starts a performance trace of that name. */
export type StartTrace = (name: string) => Trace;
