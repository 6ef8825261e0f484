import { useCallback, useEffect, useRef } from 'react';

/** For late answers: tells whether this screen is still there, and nothing over it. */
export const useIsInFront = (navigation: { isFocused: () => boolean }) => {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return useCallback(() => isThere.current && navigation.isFocused(), [navigation]);
};
