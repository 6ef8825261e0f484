import { useState } from 'react';

/** Whether the first answers are still awaited. What shows after them stays, whatever is read again later. */
export const useFirstWait = (loading: boolean) => {
  const [waiting, setWaiting] = useState(true);
  if (waiting && !loading) setWaiting(false);
  return waiting && loading;
};
