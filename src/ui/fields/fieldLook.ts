/*
 * Holds the style table of text fields and turns it into a combiner that merges the base with the
 * states a field is in.
 */
import { StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { createStyleCombiner } from '../styles/createStyleCombiner';
import { Fonts } from '../text/fonts';

/**
 * The order of the keys matters: error stands last, so its border beats that of success. Android
 * gets no fixed height but comes to the same 48: a line of 24, twice 11 of padding and twice 1 of
 * border.
 */
const styles = StyleSheet.create({
  base: {
    width: '100%',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.softGray,
    color: Palette.darkGray,
    fontFamily: Fonts.Regular,
    fontSize: 16,
    ...(os === 'android' ? { paddingVertical: 11, lineHeight: 24 } : { height: 48 }),
  },
  besideIcon: { paddingRight: 44 },
  inactive: { borderColor: Palette.fogGray, color: Palette.lightGray },
  focused: { borderColor: Palette.primaryGreen300 },
  disabled: {
    borderColor: Palette.softGray,
    backgroundColor: Palette.showWhite,
    color: Palette.deepGray,
  },
  multilineInput: {
    height: 120,
    paddingVertical: 12,
    color: Palette.darkGray,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  success: { borderColor: Palette.alertSuccess500 },
  warning: { borderColor: Palette.alertWarning500 },
  error: { borderColor: Palette.alertError500 },
});

/** The look of a text field. Its states win over each other in the order of the table above. */
export const fieldLook = createStyleCombiner(styles);
