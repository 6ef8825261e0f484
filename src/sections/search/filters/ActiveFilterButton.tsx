import { StyleSheet, TouchableOpacity } from 'react-native';
import { Palette } from '@/palette';
import { RegularS1 } from '@/ui/text/variants';
import { CloseForFilterIcon, PlusForFilterIcon } from './filterMarks';

interface ActiveFilterButtonProps {
  title: string;
  selected: boolean;
  onPress: () => void;
}

/** A filter that is on, to be kept or taken off. */
export const ActiveFilterButton = ({ title, selected, onPress }: ActiveFilterButtonProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    aria-label={title}
    aria-checked={selected}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={[styles.chip, selected && styles.selected]}
  >
    <RegularS1 color={selected ? 'primaryGreen500' : 'darkGray'}>{title}</RegularS1>
    {selected ? <CloseForFilterIcon /> : <PlusForFilterIcon />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 36,
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  selected: { borderColor: Palette.primaryGreen500 },
});
