import { useEffect, useEffectEvent } from 'react';
import { catchBack } from '@/platform/back';
import { startWaits } from '@/platform/early-presses';

/** Of the layers that are present, the uppermost last. */
const closings: (() => void)[] = [];

/** For a page that has to show whatever lies over the one before. */
export const closeLayers = () => [...closings].reverse().forEach((close) => close());

/** Lets the browser's back button close a layer while it is present. A phone's reaches it by `onRequestClose`. */
export const useBack = (present: boolean, close: () => void) => {
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (!present) return;
    const closing = () => closeNow();
    closings.push(closing);
    const release = catchBack(closing);
    startWaits();
    return () => {
      closings.splice(closings.indexOf(closing), 1);
      release();
      startWaits();
    };
  }, [present]);
};
