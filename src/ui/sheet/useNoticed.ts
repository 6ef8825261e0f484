import { useEffect, useRef } from 'react';

const DOUBLE_PRESS = 600;

/**
 * Whether what came onto the screen has been there long enough to be seen. The second press of a double press on what
 * opened it lands beside it, and would close it unread. Another value stands for another thing that came.
 */
export const useNoticed = (present: unknown = true, time = DOUBLE_PRESS) => {
  const shownAt = useRef(0);
  useEffect(() => {
    if (present) shownAt.current = Date.now();
  }, [present]);
  return () => Date.now() - shownAt.current > time;
};
