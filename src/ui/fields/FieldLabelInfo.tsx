/*
 * Puts a label and an info button in one row; the button has no text, so its aria-label names it.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '../buttons/IconButton';
import { MediumP } from '../text/variants';

interface FieldLabelInfoProps {
  children: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/** A label with a button that explains the field. */
export const FieldLabelInfo = ({ children, onPress, style }: FieldLabelInfoProps) => (
  <View style={[styles.row, style]}>
    <MediumP style={styles.label}>{children}</MediumP>
    <IconButton aria-label="More information" hitSlop={15} onPress={onPress}>
      <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
    </IconButton>
  </View>
);

/**
 * The label may shrink but doesn't grow: a long one wraps and leaves room for the button, and
 * after a short one the button follows directly.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  label: { flexShrink: 1, marginRight: 8 },
});
