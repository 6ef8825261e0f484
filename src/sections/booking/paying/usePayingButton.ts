import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { READING_TIME } from '@/data/rules/constants';

/** Whether that text has been on the screen long enough to be read. */
const useWasRead = (text: string | undefined) => {
  const [read, setRead] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setRead(text), READING_TIME);
    return () => {
      clearTimeout(timer);
      setRead(undefined);
    };
  }, [text]);
  return text !== undefined && text === read;
};

/**
 * The lock of a button that moves money. It can be pressed once its total could be read: the button may have come
 * to where the last one was, under a finger that presses twice. `total` is undefined while none is shown.
 */
export const usePayingButton = (total: string | undefined, tell?: (error: unknown) => void) => {
  const { busy, run } = useOneAtATime(tell);
  const isInFront = useIsFocused();
  const wasRead = useWasRead(isInFront && !busy ? total : undefined);
  return { busy, run, disabled: !wasRead };
};
