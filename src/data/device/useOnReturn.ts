import { useEffect, useEffectEvent, useReducer } from 'react';
import { AppState } from 'react-native';

/**
 * Draws its component again when the app comes to the front, for words such as "Today", and runs what it is given.
 * Behind others a phone lets the app hear of nothing.
 */
export const useOnReturn = (onReturn?: () => void) => {
  const [, drawAgain] = useReducer((returns: number) => returns + 1, 0);
  const run = useEffectEvent(() => {
    drawAgain();
    onReturn?.();
  });
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'active') run();
    });
    return () => changes.remove();
  }, []);
};
