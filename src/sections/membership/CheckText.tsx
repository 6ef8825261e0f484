/*
 * Puts a green check mark beside a text that takes the rest of the row, so long words wrap next to
 * the icon.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP } from '@/ui/text/variants';

interface CheckTextProps {
  text: ReactNode;
  /**
   * Applied after the row's own style, so it can override the bottom margin of 16.
   */
  style?: StyleProp<ViewStyle>;
}

/** One thing that a plan offers. */
export const CheckText = ({ text, style }: CheckTextProps) => (
  <View style={[styles.row, style]}>
    <Icons.CheckmarkOutlineIcon size={24} color={Palette.alertSuccess500} />
    <RegularP flex={1}>{text}</RegularP>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 16 },
});
