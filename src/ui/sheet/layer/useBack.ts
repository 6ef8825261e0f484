import { useEffect, useEffectEvent } from 'react';
import { catchBack } from '@/platform/back';
import { startWaits } from '@/platform/early-presses';
import { type Hide, useLayer } from '@/platform/layers';

/**
 * Lets the browser's back button close a layer while it is open, and a page that has to show while it is there. A
 * phone's button reaches it by `onRequestClose`.
 */
export const useBack = (isOpen: boolean, close: () => void, isThere = isOpen, hide?: Hide) => {
  useLayer(isThere, close, hide);
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const release = catchBack(() => closeNow());
    startWaits();
    return () => {
      release();
      startWaits();
    };
  }, [isOpen]);
};
