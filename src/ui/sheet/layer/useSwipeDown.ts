import { Gesture, PointerType } from 'react-native-gesture-handler';
import { measure, scrollTo, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSheetBody } from './sheetBody';

const FAR_ENOUGH = 100;
const FAST_ENOUGH = 800;

/**
 * The drag that pulls a sheet down. One that starts on the sheet's scrolling body belongs to the body, unless that
 * stands at its top. A mouse doesn't drag, it selects text.
 */
export const useSwipeDown = (onSwipe: (() => void) | undefined) => {
  const distance = useSharedValue(0);
  const body = useSheetBody();
  const { scrollView, offset, scroll } = body;

  const swipe = Gesture.Pan()
    .enabled(!!onSwipe)
    .activeOffsetY(10)
    .failOffsetY(-10)
    .failOffsetX([-20, 20])
    .simultaneousWithExternalGesture(scroll)
    .onTouchesDown(({ pointerType, allTouches: [touch] }, state) => {
      const area = offset.value > 0 ? measure(scrollView) : null;
      const isOnBody =
        touch && area && touch.absoluteY > area.pageY && touch.absoluteY < area.pageY + area.height;
      if (isOnBody || pointerType === PointerType.MOUSE) state.fail();
    })
    .onUpdate(({ translationY }) => {
      distance.value = Math.max(translationY, 0);
      if (distance.value > 0 && offset.value > 0) scrollTo(scrollView, 0, 0, false);
    })
    .onEnd(({ translationY, velocityY }) => {
      if (onSwipe && (translationY > FAR_ENOUGH || velocityY > FAST_ENOUGH)) scheduleOnRN(onSwipe);
    })
    // Also after a swipe that closes: the owner may keep the sheet.
    .onFinalize(() => {
      distance.value = withTiming(0);
    });

  return { swipe, distance, body };
};
