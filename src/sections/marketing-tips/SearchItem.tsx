/*
 * Draws a pressable pill with a search icon and one line of text, and leaves what a press does to
 * the caller.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularS1 } from '@/ui/text/variants';

interface SearchItemProps {
  text: string;
  onPress: () => void;
  /**
   * Falls back to 12 when left out, while an explicit 0 is kept. With hitSlop 10, the 24 high pill
   * takes touches over a height of 44.
   */
  marginBottom?: number;
}

/** A search to start, as wide as its words. */
export const SearchItem = ({ text, onPress, marginBottom = 12 }: SearchItemProps) => (
  <Row hitSlop={10} onPress={onPress} style={[styles.pill, { marginBottom }]}>
    <Icons.SearchIcon size={16} color={Palette.deepGray} />
    <RegularS1 numberOfLines={1} style={styles.text}>
      {text}
    </RegularS1>
  </Row>
);

const styles = StyleSheet.create({
  pill: {
    gap: 6,
    maxWidth: '100%',
    height: 24,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: Palette.showWhite,
  },
  text: { flexShrink: 1 },
});
