import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useWait, useWaitAfter } from '@/platform/early-presses';

/**
 * The lock of a button that moves money. It can be pressed once its total could be read; `total` is undefined while
 * none is shown.
 */
export const usePayingButton = (total: string | undefined, tell?: (error: unknown) => void) => {
  const { busy, run } = useOneAtATime(tell);
  useWaitAfter(busy ? undefined : total, 'forGood');
  return { busy, run, disabled: useWait(true) || total === undefined };
};
