/*
 * Draws a dog's profile as a card that can be dragged sideways, with the two answer buttons over
 * it. A drag writes the shared values on the UI thread; a far enough drag and a button press both
 * end in `flyTo`, which marks the card as answered, moves it out and then reports to the deck. The
 * deck hears of an answer after the flight, so the card isn't removed while it still moves.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import type { Playmate } from '@/data/operations/dogs/playmates';
import { Palette } from '@/palette';
import { DogProfileInfo } from '../profile/DogProfileInfo';
import type { OwnerActions } from '../profile/OwnerSection';
import { LikeDislikeComponent } from './LikeDislikeComponent';
import { OUT, restingPlace } from './swipe';

interface PlaymatesDogItemProps extends OwnerActions {
  dog: Playmate;
  /** The others wait beneath and take no presses. */
  isTop: boolean;
  /** Each runs once the card is out of sight. */
  onSwipeLeft: (dog: Playmate) => void;
  onSwipeRight: (dog: Playmate) => void;
}

const FLIGHT = { duration: 300 };

/** One card of the deck. It is answered once, by a swipe or by one of its buttons. */
export const PlaymatesDogItem = memo(
  ({ dog, isTop, onSwipeLeft, onSwipeRight, ...actions }: PlaymatesDogItemProps) => {
    const translateX = useSharedValue(0);
    // Kept apart from `translateX`, so that a flight started by a button or the spring back
    // doesn't animate the buttons as a drag would.
    const dragged = useSharedValue(0);
    const isAnswered = useSharedValue(false);

    // The sign of the place carries the answer: right of the middle is a like, left a pass.
    const report = (place: number) => (place > 0 ? onSwipeRight(dog) : onSwipeLeft(dog));
    const flyTo = (place: number) => {
      'worklet';
      // A second press or a drag during the flight of 300 ms ends here, so the dog isn't reported
      // twice.
      if (isAnswered.value) return;
      isAnswered.value = true;
      // The callback runs on the UI thread, and the deck's handlers have to be called on the
      // JavaScript one.
      translateX.value = withTiming(place, FLIGHT, () => scheduleOnRN(report, place));
    };

    const pan = Gesture.Pan()
      .enabled(isTop)
      .activeOffsetX([-10, 10])
      .failOffsetY([-10, 10])
      .onUpdate(({ translationX }) => {
        if (isAnswered.value) return;
        translateX.value = translationX;
        dragged.value = translationX;
      })
      .onEnd(({ translationX }) => {
        // A place of 0 means that the drag was too short; the card stays unanswered, and
        // `onFinalize` brings it back.
        const place = restingPlace(translationX);
        if (place) flyTo(place);
      })
      // Also when the system takes the finger away.
      .onFinalize(() => {
        // Runs after `onEnd`. Without this check the spring would replace the flight that has just
        // begun.
        if (isAnswered.value) return;
        translateX.value = withSpring(0);
        dragged.value = 0;
      });

    // The card tilts with its way: 150 to the right gives 10 degrees, 300 gives 20.
    const card = useAnimatedStyle(() => ({
      transform: [
        { translateX: translateX.value },
        { rotate: `${interpolate(translateX.value, [-300, 0, 300], [-20, 0, 20])}deg` },
      ],
    }));

    return (
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View {...(!isTop && BENEATH)} style={[styles.card, !isTop && styles.beneath, card]}>
          <DogProfileInfo dog={dog} {...actions} />
          <LikeDislikeComponent
            swipeLeft={() => scheduleOnUI(flyTo, -OUT)}
            swipeRight={() => scheduleOnUI(flyTo, OUT)}
            dragged={dragged}
          />
        </Animated.View>
      </GestureDetector>
    );
  },
);
PlaymatesDogItem.displayName = 'PlaymatesDogItem';

/** Out of reach for the keyboard and screen readers. */
const BENEATH = { 'aria-hidden': true, inert: true };

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, backgroundColor: Palette.white },
  beneath: { pointerEvents: 'none' },
});
