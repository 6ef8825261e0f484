import { useEffect, useState } from 'react';
import { READING_TIME } from '@/data/rules/constants';

/**
 * Whether that text has been on the screen long enough to be read. A button that acts for good waits for it: it may
 * have come to where the last one was, under a finger that presses twice.
 */
export const useWasRead = (text: string | undefined) => {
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
