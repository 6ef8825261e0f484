/*
 * Draws the title as a pill, formatted by `formatRecommendation`, or a plain dash without the pill
 * when the title is null, undefined or empty.
 */
import { StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { formatRecommendation } from '@/ui/text/capitals';
import { RegularP } from '@/ui/text/variants';

/** A guest's answer to a question of the review. */
export const ReviewTag = ({ title }: { title?: string | null }) =>
  title ? <RegularP style={styles.pill}>{formatRecommendation(title)}</RegularP> : <RegularP>-</RegularP>;

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 12, borderRadius: 100, overflow: 'hidden', backgroundColor: Palette.showWhite },
});
