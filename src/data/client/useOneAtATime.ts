import { useRef, useState } from 'react';
import { isForSignIn } from '@/data/operations/people/hasSessionEnded';
import { showAlert } from '@/platform/alert';
import { graphqlErrorString } from './errors';

const alertError = (error: unknown) => showAlert('Error', graphqlErrorString(error));

/** Explains a failure, by an alert unless `tell` does, and leaves the end of a session to the sign-in. */
export const showError = async (error: unknown, tell: (error: unknown) => unknown = alertError) => {
  if (!(await isForSignIn(error))) await tell(error);
};

/** What a task answers whose button must take no further press, as after "Book" has booked. */
export const DONE_FOR_GOOD = Symbol('done for good');

/**
 * The lock of one button that changes something. `run` starts its task unless one is running, for a second press can
 * come before the button shows that it is busy, and hands a failure to `tell`. It answers whether the task went
 * through.
 */
export const useOneAtATime = (tell?: (error: unknown) => unknown) => {
  const isLocked = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = async (task: () => unknown) => {
    if (isLocked.current) return false;
    isLocked.current = true;
    setBusy(true);
    let outcome: unknown;
    try {
      outcome = await task();
      return true;
    } catch (error) {
      await showError(error, tell);
      return false;
    } finally {
      isLocked.current = outcome === DONE_FOR_GOOD;
      setBusy(isLocked.current);
    }
  };
  return { busy, run };
};
