/*
 * Gives the shared progress bar the look of a checklist: green, 8 points high and rounded. The
 * count is passed on as it comes, without any limit set here.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { ProgressBar } from './ProgressBar';

interface ChecklistProgressBarProps {
  /** The filled steps, without the one that is always done: publishing. */
  count: number;
  totalCount: number;
  backgroundColor?: string;
}

export const ChecklistProgressBar = ({
  count,
  totalCount,
  backgroundColor = Palette.fogGray,
}: ChecklistProgressBarProps) => (
  <View style={styles.bar}>
    <ProgressBar
      index={count}
      stepsCount={totalCount}
      barStyle={{ backgroundColor }}
      progressStyle={styles.progress}
    />
  </View>
);

/**
 * `overflow: 'hidden'` cuts the bar to the rounded corners of its frame.
 */
const styles = StyleSheet.create({
  bar: { marginLeft: 4, overflow: 'hidden', borderRadius: 4 },
  progress: { height: 8, borderRadius: 4, backgroundColor: Palette.alertSuccess500 },
});
