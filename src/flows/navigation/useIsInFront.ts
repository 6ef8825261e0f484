import { useCallback } from 'react';
import { useIsThere } from './useIsThere';

/** For late answers: tells whether this screen is still there, and nothing over it. */
export const useIsInFront = (navigation: { isFocused: () => boolean }) => {
  const isThere = useIsThere();
  return useCallback(() => isThere() && navigation.isFocused(), [isThere, navigation]);
};
