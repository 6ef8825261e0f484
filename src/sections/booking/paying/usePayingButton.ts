import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import { useIsNew } from '@/platform/early-presses';

/**
 * The lock of a button that moves money. It can be pressed once its total could be read; `total` is undefined while
 * none is shown.
 */
export const usePayingButton = (total: string | undefined, tell?: (error: unknown) => void) => {
  const { busy, run } = useOneAtATime(tell);
  const [lastTotal, setLastTotal] = useState(total);
  if (total !== undefined && total !== lastTotal) setLastTotal(total);
  // Who pressed it twice doesn't try again what has just failed.
  useWaitAfter(busy);
  return { busy, run, disabled: useIsNew(lastTotal) || total === undefined };
};
