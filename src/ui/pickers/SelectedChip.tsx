/*
 * Draws a chosen value as a chip that is one button as a whole: the cross is only a picture, and a
 * press anywhere on the chip counts. The chip stays until its owner stops rendering it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP } from '../text/variants';

interface SelectedChipProps {
  onRemove: () => void;
  /**
   * Stops the press without changing the look.
   */
  disabled?: boolean;
  children: ReactNode;
}

/** A chosen value; a press removes it. */
export const SelectedChip = ({ onRemove, disabled, children }: SelectedChipProps) => (
  <TouchableOpacity accessibilityRole="button" disabled={disabled} onPress={onRemove} style={styles.chip}>
    <RegularP style={styles.label}>{children}</RegularP>
    <View style={styles.cross}>
      <Icons.CloseIcon size={10} color={Palette.lightGray} />
    </View>
  </TouchableOpacity>
);

/**
 * The label may shrink within the chip's full width, so a long text wraps and leaves the cross its
 * room.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    margin: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Palette.showWhite,
  },
  label: { flexShrink: 1 },
  cross: { marginTop: 2, marginLeft: 4 },
});
