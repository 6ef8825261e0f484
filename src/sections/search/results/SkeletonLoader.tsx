/*
 * Draws a shimmer with the size of a real card's picture, and under it four shimmering lines that
 * shorten from 80% to 35% of the card's width.
 */
import { StyleSheet, View } from 'react-native';
import { Shimmer } from '@/ui/feedback/Shimmer';
import { CARD_PICTURE } from './SearchListItem';

/** A spot's card that is still to come. */
export const SkeletonLoader = () => (
  <View style={styles.card}>
    <Shimmer style={CARD_PICTURE} />
    {(['80%', '65%', '50%', '35%'] as const).map((width) => (
      <Shimmer key={width} style={[styles.line, { width }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 32 },
  line: { height: 16 },
});
