import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { afterDelay } from '../afterDelay';

let closing = 0;
const waiting = new Set<() => void>();

const startClosing = () => {
  closing += 1;
  return () => {
    closing -= 1;
    if (!closing) waiting.forEach((open) => open());
  };
};

/** An iPhone never shows a layer that opens while another one is still closing. */
const whenNoneCloses = (open: () => void) => {
  if (closing) waiting.add(open);
  else open();
  return () => void waiting.delete(open);
};

/**
 * Whether something is to be drawn: from when it is present until its closing animation has ended. `onHide` runs
 * once after each hide, however soon after the opening it came.
 */
export const useOnScreen = (present: boolean, closingTime: number, onHide?: () => void) => {
  const [onScreen, setOnScreen] = useState(false);

  const isOpening = present && !onScreen;
  useEffect(() => (isOpening ? whenNoneCloses(() => setOnScreen(true)) : undefined), [isOpening]);

  const isLeaving = onScreen && !present;
  // Counted before the effect above asks, also when one layer takes the place of another at once.
  useLayoutEffect(() => (isLeaving ? startClosing() : undefined), [isLeaving]);
  // A timer rather than the animation's own end, which is reported neither when it is off nor when it is cut short.
  useEffect(
    () => (isLeaving ? afterDelay(closingTime, () => setOnScreen(false)) : undefined),
    [isLeaving, closingTime],
  );

  const hide = useEffectEvent(() => onHide?.());
  const isGone = !present && !onScreen;
  const wasGone = useRef(true);
  useEffect(() => {
    if (isGone && !wasGone.current) hide();
    wasGone.current = isGone;
  }, [isGone]);

  return onScreen;
};
