import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsInFront } from '@/flows/navigation/useIsInFront';

interface Closable {
  isFocused: () => boolean;
  goBack: () => void;
}

/** Runs `onClose` once, whichever way the screen goes: by its button, its page, or the phone's own way back. */
export const useClosing = (navigation: Closable, onClose?: () => void) => {
  const isInFront = useIsInFront(navigation);
  const isClosed = useRef(false);
  const tell = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    onClose?.();
  };
  const leave = useEffectEvent(tell);
  useEffect(() => () => leave(), []);

  return () => {
    tell();
    if (isInFront()) navigation.goBack();
  };
};
