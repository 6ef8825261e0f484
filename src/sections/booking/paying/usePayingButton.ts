import { useIsFocused } from '@react-navigation/native';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useWasRead } from '@/ui/buttons/useWasRead';

/**
 * The lock of a button that moves money. It can be pressed once its total could be read; `total` is undefined while
 * none is shown.
 */
export const usePayingButton = (total: string | undefined, tell?: (error: unknown) => void) => {
  const { busy, run } = useOneAtATime(tell);
  const isInFront = useIsFocused();
  const wasRead = useWasRead(isInFront && !busy ? total : undefined);
  return { busy, run, disabled: !wasRead };
};
