import { StyleSheet } from 'react-native';
import Animated, { Easing, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ReservationScrollHeader } from './ReservationScrollHeader';

interface FadingHeaderProps {
  /** How far the page is scrolled. */
  offset: SharedValue<number>;
  onClosePress: () => void;
}

/** Appears over the page as it scrolls. At its top nothing lies over the picture. */
export const FadingHeader = ({ offset, onClosePress }: FadingHeaderProps) => {
  const fading = useAnimatedStyle(() => ({
    display: offset.value > 0 ? 'flex' : 'none',
    opacity: Easing.ease(Math.min(Math.max(offset.value, 0) / 200, 1)),
  }));
  return (
    <Animated.View style={[styles.header, fading]}>
      <ReservationScrollHeader onClosePress={onClosePress} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
