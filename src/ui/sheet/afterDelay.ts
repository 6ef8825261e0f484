const waiting = new Map<() => void, number>();

/**
 * For the waits around a sheet: an action that must come some time after its sheet has closed, also when the screen
 * that asked for it has gone by then. What has to wait just for the sheet goes into its `onModalHide` instead.
 * Returns the function that calls the action off.
 */
export const afterDelay = (milliseconds: number, action: () => void) => {
  const cancel = () => {
    clearTimeout(timer);
    waiting.delete(run);
  };
  const run = () => {
    cancel();
    action();
  };
  const timer = setTimeout(run, milliseconds);
  waiting.set(run, Date.now() + milliseconds);
  return cancel;
};

/** Ends all waits that have begun, the shortest first: for tests, inside `act`. */
export const finishDelays = () =>
  [...waiting].sort(([, due], [, otherDue]) => due - otherDue).forEach(([run]) => run());
