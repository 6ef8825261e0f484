import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTurn } from '@/platform/layers';
import { afterDelay } from '../afterDelay';

/**
 * Whether something is to be drawn: from when it is present, and its turn has come, until its closing animation has
 * ended. `onHide` runs once after each hide, however soon after the opening it came.
 */
export const useOnScreen = (present: boolean, closingTime = 0, onHide?: () => void) => {
  const [onScreen, setOnScreen] = useState(false);
  const isGone = !present && !onScreen;
  useTurn(!isGone, () => setOnScreen(present));

  const isLeaving = onScreen && !present;
  // A timer rather than the animation's own end, which is reported neither when it is off nor when it is cut short.
  useEffect(
    () => (isLeaving ? afterDelay(closingTime, () => setOnScreen(false)) : undefined),
    [isLeaving, closingTime],
  );

  const hide = useEffectEvent(() => onHide?.());
  const wasGone = useRef(true);
  useEffect(() => {
    if (isGone && !wasGone.current) hide();
    wasGone.current = isGone;
  }, [isGone]);

  return onScreen;
};
