/*
 * Draws one cell of the grid where it is told to and reports a long press and the drag after it.
 * It keeps no state: the owner answers those reports with `held`, which the cell follows directly,
 * or with a new `place`, to which it glides.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { placeOf } from './gridPlaces';

const HOLD_TIME = 250;

interface SortableCellProps {
  place: ReturnType<typeof placeOf>;
  /** Where the finger has it. */
  held?: { x: SharedValue<number>; y: SharedValue<number> };
  onTake: () => void;
  onMove: Parameters<PanGesture['onUpdate']>[0];
  onDrop: () => void;
  children: ReactNode;
}

export const SortableCell = ({ place, held, onTake, onMove, onDrop, children }: SortableCellProps) => {
  const { width, height } = place;
  // The transform alone moves a cell, for each lies at the top left. When `held` goes, the timing
  // starts from where the finger left the cell.
  const position = useAnimatedStyle(() => ({
    transform: held
      ? [{ translateX: held.x.value }, { translateY: held.y.value }, { scale: 1.04 }]
      : [{ translateX: withTiming(place.x) }, { translateY: withTiming(place.y) }, { scale: withTiming(1) }],
  }));
  // `onFinalize` also runs after a touch too short to start the drag, so `onDrop` can come without
  // `onTake`.
  const drag = Gesture.Pan()
    .activateAfterLongPress(HOLD_TIME)
    .runOnJS(true)
    .onStart(onTake)
    .onUpdate(onMove)
    .onFinalize(onDrop);

  return (
    <GestureDetector gesture={drag} userSelect="auto" touchAction="pan-y">
      <Animated.View style={[styles.cell, { width, height }, !!held && styles.held, position]}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  cell: { position: 'absolute', top: 0, left: 0 },
  held: { zIndex: 1, opacity: 0.9 },
});
