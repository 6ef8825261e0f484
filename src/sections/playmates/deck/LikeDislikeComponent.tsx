/*
 * Draws the pass and like buttons over a card and lets them follow the finger. The card owns the
 * shared `dragged` value; each button reads it in animated styles, so a drag changes size, margin
 * and opacity without rendering React anew. `buttonLook` holds the measures, and the sign in
 * `direction` lets both buttons use the same function. Presses go straight to the card's two
 * handlers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { pressedInARow } from '@/platform/early-presses';
import { MediumS1 } from '@/ui/text/variants';
import { AnimatedCloseIcon, AnimatedLikeIcon } from './AnimatedIcons';
import { buttonLook } from './swipe';

interface Side {
  title: string;
  color: string;
  Icon: typeof AnimatedLikeIcon;
  /** 1 when a drag to the right leads to it. */
  direction: 1 | -1;
}

/**
 * The signs must agree with the card, where a drag to the left gives negative values and passes.
 */
const PASS: Side = { title: 'Not a fit', color: '#000', Icon: AnimatedCloseIcon, direction: -1 };
const LIKE: Side = { title: 'Like', color: '#F74440', Icon: AnimatedLikeIcon, direction: 1 };

interface ChoiceProps extends Side {
  dragged: SharedValue<number>;
  onPress: () => void;
}

const Choice = ({ title, color, Icon, direction, dragged, onPress }: ChoiceProps) => {
  const circle = useAnimatedStyle(() => {
    // The product is positive for the button that the drag leads to. A drag of -80 gives 80 for
    // the pass button and -80 for the like button.
    const { width, margin, opacity } = buttonLook(dragged.value * direction);
    // The like button stands in the right half, so a margin on its right pushes it to the middle;
    // for the pass button it is the left one.
    const towardsMiddle = direction > 0 ? { marginRight: margin } : { marginLeft: margin };
    return { width, height: width, borderRadius: width / 2, opacity, ...towardsMiddle };
  });
  const icon = useAnimatedStyle(() => {
    const { iconSize } = buttonLook(dragged.value * direction);
    return { width: iconSize, height: iconSize };
  });
  // Both labels go as soon as the card is off its place by any distance, and come back at exactly
  // 0.
  const label = useAnimatedStyle(() => ({ opacity: dragged.value ? 0 : 1 }));

  return (
    <View style={styles.half}>
      <TouchableOpacity
        ref={pressedInARow}
        accessibilityRole="button"
        aria-label={title}
        onPress={onPress}
        style={styles.choice}
      >
        <Animated.View style={[styles.circle, { backgroundColor: color }, circle]}>
          <Icon size={icon} />
        </Animated.View>
        <Animated.View style={label}>
          <MediumS1 style={{ color }}>{title}</MediumS1>
        </Animated.View>
      </TouchableOpacity>
    </View>
  );
};

interface LikeDislikeProps {
  swipeLeft: () => void;
  swipeRight: () => void;
  /** How far the card is being dragged. */
  dragged: SharedValue<number>;
}

/** The two answers, over the lower edge of a card. */
export const LikeDislikeComponent = ({ swipeLeft, swipeRight, ...card }: LikeDislikeProps) => (
  <View style={styles.bar}>
    <LinearGradient colors={SHADE} locations={SHADE_STOPS} style={styles.shade} />
    <Choice {...PASS} {...card} onPress={swipeLeft} />
    <Choice {...LIKE} {...card} onPress={swipeRight} />
  </View>
);

const SHADE = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 1)'] as const;
/**
 * The white is full from the middle down: in a bar 227 high, the upper 113 or so fade and the rest
 * hides the card's content behind the buttons.
 */
const SHADE_STOPS = [0, 0.5, 1] as const;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    width: '100%',
    height: 227,
    paddingBottom: 16,
    pointerEvents: 'box-none',
  },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // Each has its own half, so that the hidden one doesn't move the other.
  half: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
  choice: { alignItems: 'center', gap: 8 },
  circle: { alignItems: 'center', justifyContent: 'center' },
});
