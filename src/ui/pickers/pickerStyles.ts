/*
 * Turns the state of a picker into flags that bear the names of the styles here, so that a
 * component can hand them to the combiner beside a base style.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Palette } from '@/palette';
import { createStyleCombiner } from '../styles/createStyleCombiner';

const styles = StyleSheet.create({
  selectDropdown: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.softGray,
  },
  disabled: { borderColor: Palette.softGray, backgroundColor: Palette.showWhite },
  inactive: { borderColor: Palette.fogGray },
  error: { borderColor: Palette.alertError500 },
  selectText: { flex: 1, color: Palette.darkGray },
  disabledText: { color: Palette.deepGray },
  placeholderText: { color: Palette.lightGray },
});

/** Picks the looks of a picker's field and of its text. */
export const cn = createStyleCombiner<Omit<TextStyle, 'cursor'>, keyof typeof styles>(styles);

/**
 * Only null and undefined are empty; 0, false and '' count as values. Disabled outranks empty for
 * field and text, but not for the chevron: (null, true) gives disabled without inactive, and a
 * light gray chevron. The error flag is passed on in either case.
 */
export const getPickerStyles = (value: unknown, disabled = false, error = false) => {
  const isEmpty = value === null || value === undefined;
  return {
    field: { disabled, inactive: !disabled && isEmpty, error },
    text: { disabledText: disabled, placeholderText: !disabled && isEmpty },
    chevronColor: isEmpty ? Palette.lightGray : Palette.mediumGray,
  };
};
