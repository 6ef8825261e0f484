/*
 * Measures the bar first and only then mounts the gleam, which needs the width to know how far to
 * travel. The gleam's place is a shared value, so it moves without rendering React again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Palette } from '@/palette';

const Gleam = ({ width }: { width: number }) => {
  /** From -1, left of the bar, to 1, right of it. */
  const place = useSharedValue(-1);

  useEffect(() => {
    // -1 repeats without end, and each run starts again from the left, as it isn't reversed.
    place.value = withRepeat(withTiming(1, { duration: 1200, easing: Easing.linear }), -1);
    // An endless animation has to be stopped when the gleam is unmounted.
    return () => cancelAnimation(place);
  }, [place]);

  // With a width of 200 the gleam goes from -200 to 200, out of sight at both ends.
  const move = useAnimatedStyle(() => ({ transform: [{ translateX: place.value * width }] }));

  return (
    <Animated.View style={[StyleSheet.absoluteFill, move]}>
      <LinearGradient colors={GLEAM} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
};

/** A grey bar with a gleam that runs over it, in the place of something that loads. */
export const Shimmer = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [width, setWidth] = useState(0);
  return (
    <View style={[styles.bar, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && <Gleam width={width} />}
    </View>
  );
};

/**
 * Both ends have the bar's own colour, so the gleam's edges don't show.
 */
const GLEAM = [Palette.fogGray, Palette.showWhite, Palette.fogGray] as const;
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
  bar: { overflow: 'hidden', borderRadius: 8, backgroundColor: Palette.fogGray },
});
