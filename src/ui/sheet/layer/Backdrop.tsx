import { BlurView } from 'expo-blur';
import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface BackdropProps {
  present: boolean;
  blurred?: boolean;
  onPress?: () => void;
}

const takeTouch = () => true;

/** A finger that moves as far as this, in points, doesn't tap. */
const SWIPE = 20;

/** Covers the screen behind a sheet. It is no button: the keyboard and screen readers use the sheet's own controls. */
export const Backdrop = ({ present, blurred, onPress }: BackdropProps) => {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.value = withTiming(present ? 1 : 0, { duration: present ? 300 : 10 });
  }, [present, opacity]);
  const touch = useRef({ x: 0, y: 0, isTap: true });
  const beginTouch = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    touch.current = { x, y, isTap: true };
    if (blurred) onPress?.();
  };
  const followTouch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { x, y } = touch.current;
    if (Math.hypot(pageX - x, pageY - y) > SWIPE) touch.current.isTap = false;
  };

  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));

  return (
    <Animated.View
      testID="backdrop"
      aria-hidden
      onStartShouldSetResponder={takeTouch}
      onResponderGrant={beginTouch}
      onResponderMove={followTouch}
      onResponderRelease={() => {
        if (!blurred && touch.current.isTap) onPress?.();
      }}
      // A blur inside a half transparent view isn't drawn, so that one comes and goes at once.
      style={[StyleSheet.absoluteFill, !blurred && [styles.dim, fading]]}
    >
      {blurred && present && <BlurView tint="dark" intensity={50} style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
