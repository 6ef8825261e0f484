/*
 * Draws a grey track and lays a coloured part over it, as wide as the share of steps reached,
 * counting the current one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';

interface ProgressBarProps {
  /** The current step, from 0. */
  index: number;
  stepsCount: number;
  barStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default style as a whole, so it has to bring its own height and colour.
   */
  progressStyle?: StyleProp<ViewStyle>;
}

export const ProgressBar = ({
  index,
  stepsCount,
  barStyle,
  progressStyle = styles.progress,
}: ProgressBarProps) => {
  // The track takes the height of the coloured part, so the two cover each other.
  const { height } = StyleSheet.flatten(progressStyle);
  // The first of 4 steps (index 0) gives 25%, the last (index 3) 100%.
  const width = `${Math.round(((index + 1) / stepsCount) * 100)}%` as const;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={stepsCount}
      aria-valuenow={index + 1}
      style={styles.box}
    >
      <View style={[styles.track, { height }, barStyle]} />
      <View style={[styles.over, progressStyle, { width }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: Palette.white },
  track: { width: '100%', backgroundColor: Palette.fogGray },
  progress: { height: 4, backgroundColor: Palette.primaryGreen500 },
  over: { position: 'absolute', top: 0, left: 0 },
});
