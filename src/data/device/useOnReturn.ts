import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs when the app comes to the front again. Behind others a phone lets it hear of nothing. */
export const useOnReturn = (onReturn: () => void) => {
  const run = useEffectEvent(onReturn);
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'active') run();
    });
    return () => changes.remove();
  }, []);
};
