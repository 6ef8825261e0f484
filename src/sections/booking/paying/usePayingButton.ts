import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useWait, useWaitAfter } from '@/platform/early-presses';

/**
 * The lock of a button that moves money. It can be pressed once its total could be read; `total` is undefined while
 * none is shown.
 */
export const usePayingButton = (total: string | undefined, tell?: (error: unknown) => void) => {
  const { busy, run } = useOneAtATime(tell);
  const [lastTotal, setLastTotal] = useState(total);
  if (total !== undefined && total !== lastTotal) setLastTotal(total);
  // One that was read anew and is the same takes nothing's place.
  useWaitAfter(busy ? undefined : lastTotal, 'forGood');
  return { busy, run, disabled: useWait(true) || total === undefined };
};
