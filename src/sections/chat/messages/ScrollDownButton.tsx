/*
 * Shows a round button over the list once it is scrolled far enough, and reports the press; the
 * scrolling itself is left to the caller. The offset is a shared value, so the button follows it
 * without rendering again.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { cardShadowStyle } from '@/ui/styles/shadows';

interface ScrollDownButtonProps {
  /** How far the newest message is scrolled out of sight. */
  offset: SharedValue<number>;
  onPress: () => void;
}

/** Leads back to the newest message. It grows as the list is scrolled away from there. */
export const ScrollDownButton = ({ offset, onPress }: ScrollDownButtonProps) => {
  // Up to 80 the button isn't displayed, so it can't be pressed either. At 90 it has half its
  // size, from 100 on the full one; without 'clamp' an offset of 300 would scale it by 11.
  const growing = useAnimatedStyle(() => ({
    display: offset.value > 80 ? 'flex' : 'none',
    transform: [{ scale: interpolate(offset.value, [80, 100], [0, 1], 'clamp') }],
  }));
  return (
    <Animated.View style={[styles.place, growing]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="To the newest message"
        onPress={onPress}
        style={styles.button}
      >
        <Icons.KeyboardArrowDownIcon size={24} color={Palette.deepGray} />
      </TouchableOpacity>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 8, alignSelf: 'center' },
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    ...cardShadowStyle,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: Palette.showWhite,
    backgroundColor: Palette.white,
  },
});
