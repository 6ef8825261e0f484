/*
 * Draws one row of a single-choice list as a radio button. It keeps no state: the owner passes in
 * whether the row is selected and changes that in answer to the press.
 */
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP } from '../text/variants';

interface PickerModalListItemProps {
  selected: boolean;
  text: string;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
  /**
   * The value is itself the key of a style below, so a new scheme needs a style of the same name.
   * It shows only while the row is selected.
   */
  colorScheme?: 'green' | 'grey';
  style?: StyleProp<ViewStyle>;
}

export const PickerModalListItem = ({
  selected,
  text,
  textStyle,
  onPress,
  colorScheme = 'green',
  style,
}: PickerModalListItemProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.row, selected && styles[colorScheme], style]}
  >
    <RegularP flex={1} align="center" style={textStyle}>
      {text}
    </RegularP>
    {/* An unselected row keeps the mark's room. */}
    <Icons.CheckIcon size={24} color={selected ? Palette.deepGray : Palette.white} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 8, marginBottom: 16, borderRadius: 8 },
  green: { backgroundColor: Palette.primaryGreen100 },
  grey: { backgroundColor: Palette.showWhite },
});
