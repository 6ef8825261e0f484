import { type PropsWithChildren, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { TurnsContext } from '@/platform/layers';
import { SheetBodyContext } from './sheetBody';
import { useSwipeDown } from './useSwipeDown';

export interface MovingContentProps extends PropsWithChildren {
  present: boolean;
  /** In place of sliding up and down. */
  animationIn?: 'pulse';
  animationOut?: 'fadeOut';
  style?: StyleProp<ViewStyle>;
}

/** Brings its content onto the screen and away again, and lets the user pull it down. */
export const MovingContent = ({
  present,
  duration,
  onSwipe,
  animationIn,
  animationOut,
  style,
  children,
}: MovingContentProps & { duration: number; onSwipe?: () => void }) => {
  const { height } = useWindowDimensions();
  const { swipe, distance, body } = useSwipeDown(onSwipe);
  const [turns] = useState<(() => void)[]>(() => []);

  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(present ? 1 : 0, { duration, easing: Easing.inOut(Easing.quad) });
  }, [present, duration, shown]);

  const pulses = present && animationIn === 'pulse';
  const fades = !present && animationOut === 'fadeOut';
  const moving = useAnimatedStyle(() => ({
    opacity: fades ? shown.value : 1,
    transform: [
      { translateY: distance.value + (pulses || fades ? 0 : (1 - shown.value) * height) },
      { scale: pulses ? 1 + 0.05 * Math.sin(shown.value * Math.PI) : 1 },
    ],
  }));

  return (
    <GestureDetector gesture={swipe} userSelect="auto">
      <Animated.View
        // In a browser an animated style loses it, and the room around the sheet would take the backdrop's presses.
        pointerEvents="box-none"
        style={[styles.content, style, moving]}
      >
        <SheetBodyContext value={body}>
          <TurnsContext value={turns}>{children}</TurnsContext>
        </SheetBodyContext>
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'flex-end' },
});
