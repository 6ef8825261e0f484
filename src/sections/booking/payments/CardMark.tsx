/*
 * Draws a small coloured box with the short name of a card brand or of Link. It is hidden from
 * screen readers, so whoever shows it must name the method in text.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { BoldP } from '@/ui/text/variants';

const MARKS: Record<string, { text: string; color: string }> = {
  visa: { text: 'VISA', color: Palette.secondaryBlue700 },
  mastercard: { text: 'MC', color: Palette.alertError500 },
  amex: { text: 'AMEX', color: Palette.secondaryBlue500 },
  link: { text: 'link', color: Palette.primaryGreen500 },
};

/** Tells cards apart at a glance. Other brands have no mark. */
export const CardMark = ({ name }: { name?: string | null }) => {
  // The keys are lower case and matched exactly. An unlisted name leaves an uncoloured, textless
  // box of the same 48 by 32.
  const mark = MARKS[name ?? ''];
  return (
    <View aria-hidden style={[styles.mark, mark && { backgroundColor: mark.color }]}>
      <BoldP align="center" color="white" style={styles.text}>
        {mark?.text}
      </BoldP>
    </View>
  );
};

const styles = StyleSheet.create({
  mark: { justifyContent: 'center', width: 48, height: 32, borderRadius: 4 },
  text: { fontSize: 12, lineHeight: 16 },
});
