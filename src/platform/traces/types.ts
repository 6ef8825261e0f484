export interface Trace {
  stop(): Promise<void>;
}

/** Starts a performance trace of that name. */
export type StartTrace = (name: string) => Promise<Trace>;
