import { useEffect, useEffectEvent } from 'react';
import { catchBack } from '@/platform/back';

/** Lets the browser's back button close a layer while it is present. A phone's reaches it by `onRequestClose`. */
export const useBack = (present: boolean, close: () => void) => {
  const closeNow = useEffectEvent(close);
  useEffect(() => (present ? catchBack(() => closeNow()) : undefined), [present]);
};
