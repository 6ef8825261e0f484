/*
 * Animates a pin and its shadow from one shared value, `height`, so the two cannot get out of
 * step. The effect starts an endless rise and fall when the pin appears and cancels it when it
 * goes. Two animated styles turn the value into the pin's lift and the shadow's size and opacity.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Ellipse } from 'react-native-svg';
import { PinColoredIcon } from './PinColoredIcon';

const HALF_CYCLE = 500;

/** A pin that jumps over its shadow as long as it is shown. */
export const BouncingPin = () => {
  /** 0 on the ground, 1 at the top. */
  const height = useSharedValue(0);

  useEffect(() => {
    // The rise slows down towards the top and the fall speeds up towards the ground, as with a
    // thing really thrown.
    const rise = withTiming(1, { duration: HALF_CYCLE, easing: Easing.out(Easing.quad) });
    const fall = withTiming(0, { duration: HALF_CYCLE, easing: Easing.in(Easing.quad) });
    // -1 repeats without end. Each round ends at 0, where the next begins, so there is no jump
    // between them.
    height.value = withRepeat(withSequence(rise, fall), -1);
    return () => cancelAnimation(height);
  }, [height]);

  const pin = useAnimatedStyle(() => ({ transform: [{ translateY: -70 * height.value }] }));
  // The higher the pin, the smaller and fainter the shadow: at the top it is 25 wide instead of
  // 50, 13 high instead of 19, and its opacity is 0.2.
  const shadow = useAnimatedStyle(() => ({
    opacity: interpolate(height.value, [0, 1], [0.7, 0.2]),
    transform: [
      { scaleX: interpolate(height.value, [0, 1], [1, 25 / 50]) },
      { scaleY: interpolate(height.value, [0, 1], [1, 13 / 19]) },
    ],
  }));

  return (
    <View style={styles.area}>
      <Animated.View style={pin}>
        <PinColoredIcon />
      </Animated.View>
      <Animated.View style={shadow}>
        <Svg width={50} height={19}>
          <Ellipse cx={25} cy={9.5} rx={25} ry={9.5} fill="black" />
        </Svg>
      </Animated.View>
    </View>
  );
};

/**
 * Transforms take no part in the layout, so the jump does not move what stands around this area.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', height: 200 },
});
