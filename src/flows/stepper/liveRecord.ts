export type Listener = (value: unknown) => void;

export type StepperRecord = Record<string, unknown>;

/**
 * The record that steps write into while the user edits. It is never a copy: the screen goes on writing into its own
 * record, such as an id that the server returns.
 */
export const liveRecord = (currentState: StepperRecord) => {
  const watches = new Map<string, Set<Listener>>();
  return {
    currentState,
    /** The listeners by key. */
    watches,
    /** Calls the listener whenever a step writes one of the keys, until the returned function is called. */
    watch: (keys: readonly string[], listener: Listener) => {
      keys.forEach((key) => watches.set(key, (watches.get(key) ?? new Set()).add(listener)));
      return () => keys.forEach((key) => watches.get(key)?.delete(listener));
    },
    write: (key: string, value: unknown) => {
      currentState[key] = value;
      watches.get(key)?.forEach((listener) => listener(value));
    },
  };
};
