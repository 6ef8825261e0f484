import { NavigationContext } from '@react-navigation/native';
import {
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { useTurn } from '@/platform/layers';
import { afterDelay } from '../afterDelay';

/** What opens on a page beneath another one waits for it: an iPhone would never show it, and let nothing follow. */
const useIsPageInFront = () => {
  const navigation = useContext(NavigationContext);
  const follow = useCallback(
    (tell: () => void) => {
      const stops = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
};

/**
 * Whether something is to be drawn: from when it is present on the page in front, and its turn has come, until its
 * closing animation has ended.
 */
export const useOnScreen = (present: boolean, closingTime = 0) => {
  const [onScreen, setOnScreen] = useState(false);
  const isPageInFront = useIsPageInFront();
  const mayOpen = present && isPageInFront;
  const hasTurn = useTurn(onScreen || mayOpen);
  // Also when it opens again in the moment in which its closing ends, and keeps its turn.
  if (hasTurn && mayOpen && !onScreen) setOnScreen(true);

  const isLeaving = onScreen && !present;
  // A timer rather than the animation's own end, which is reported neither when it is off nor when it is cut short.
  useEffect(
    () => (isLeaving ? afterDelay(closingTime, () => setOnScreen(false)) : undefined),
    [isLeaving, closingTime],
  );
  return onScreen;
};

/** Runs `onHide` once each time that something has gone, however soon after its opening. */
export const useHideReport = (isGone: boolean, onHide?: () => void) => {
  const hide = useEffectEvent(() => onHide?.());
  const wasGone = useRef(true);
  useEffect(() => {
    if (isGone && !wasGone.current) hide();
    wasGone.current = isGone;
  }, [isGone]);
};
