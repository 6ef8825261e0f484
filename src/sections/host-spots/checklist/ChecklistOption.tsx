/*
 * Draws one row of the checklist as a button whose look and behaviour both follow from checked.
 * While unchecked it shows a chevron and passes presses to onPress; once checked it is disabled,
 * strikes its title through and adds a word of praise, so a finished step can't be opened again
 * from here.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { MediumP, RegularS1 } from '@/ui/text/variants';
import { Check } from './Check';

interface ChecklistOptionProps {
  checked: boolean;
  title: string;
  onPress: () => void;
}

/** A step, which leads to where it can be done. */
export const ChecklistOption = ({ checked, title, onPress }: ChecklistOptionProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-checked={checked}
    disabled={checked}
    onPress={onPress}
    style={styles.row}
  >
    <Check checked={checked} />
    <View style={styles.texts}>
      <MediumP style={checked && styles.done}>{title}</MediumP>
      {checked && <RegularS1 color="primaryGreen500">Well done!</RegularS1>}
    </View>
    {!checked && <Icons.ChevronRightIcon color={Palette.lightGray} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  texts: { flex: 1 },
  done: { textDecorationLine: 'line-through' },
});
