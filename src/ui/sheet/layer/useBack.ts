import { useEffect, useEffectEvent } from 'react';
import { catchBack } from '@/platform/back';
import { startWaits } from '@/platform/early-presses';
import { closeForPages } from '@/platform/layers';

/** Lets the browser's back button close a layer while it is open. A phone's reaches it by `onRequestClose`. */
export const useBack = (isOpen: boolean, close: () => void, canHide = false) => {
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const releases = [closeForPages(() => closeNow(), canHide), catchBack(() => closeNow())];
    startWaits();
    return () => {
      releases.forEach((release) => release());
      startWaits();
    };
  }, [isOpen, canHide]);
};
