/*
 * Draws one pill of a group of choices and keeps no state: the parent says whether it is selected,
 * and a press hands back either the pill's value or null.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Palette } from '@/palette';
import { RegularP } from '@/ui/text/variants';

interface RoundButtonProps<Value> {
  title: string;
  value: Value;
  selected: boolean;
  /** Gets nothing when the selected one is pressed. */
  onPress: (value: Value | null) => void;
}

/**
 * The comma in `<Value,>` is needed in a TSX file, where a bare `<Value>` would be read as the
 * start of a JSX element.
 */
export const RoundButton = <Value,>({ title, value, selected, onPress }: RoundButtonProps<Value>) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    hitSlop={4}
    onPress={() => onPress(selected ? null : value)}
    style={[styles.pill, selected && styles.selected]}
  >
    <RegularP color={selected ? 'primaryGreen500' : 'deepGray'}>{title}</RegularP>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Palette.softGray,
  },
  selected: { borderColor: Palette.primaryGreen500 },
});
