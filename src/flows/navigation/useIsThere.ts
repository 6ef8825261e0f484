import { useCallback, useEffect, useRef } from 'react';

/** For late answers: tells whether this component is still there. */
export const useIsThere = () => {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return useCallback(() => isThere.current, []);
};
