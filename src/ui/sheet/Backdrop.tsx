import { BlurView } from 'expo-blur';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface BackdropProps {
  present: boolean;
  blurred?: boolean;
  onPress?: () => void;
}

const takeTouch = () => true;

/** Covers the screen behind a sheet. It is no button: the keyboard and screen readers use the sheet's own controls. */
export const Backdrop = ({ present, blurred, onPress }: BackdropProps) => {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.value = withTiming(present ? 1 : 0, { duration: present ? 300 : 10 });
  }, [present, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));

  return (
    <Animated.View
      testID="backdrop"
      aria-hidden
      onStartShouldSetResponder={takeTouch}
      onResponderGrant={blurred ? onPress : undefined}
      onResponderRelease={blurred ? undefined : onPress}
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
