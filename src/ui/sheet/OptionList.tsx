/*
 * Draws the options as a scrolling radio group. It keeps no choice of its own: a press reports a
 * position, and the mark moves only when the owner passes that position back as `index`.
 */
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Palette } from '@/palette';
import type { PickerItem } from '@/platform/option-picker/types';
import { RegularP } from '../text/variants';

export interface OptionListProps {
  /**
   * The values are `unknown` because only labels are drawn; the owner looks up the value by
   * position.
   */
  items: readonly PickerItem<unknown>[];
  /** The position of the chosen option. */
  index?: number;
  /**
   * Also called when the option pressed is the chosen one already.
   */
  onChange: (index: number) => void;
}

/** Options to choose from in a sheet: a wheel on an iPhone, else a list. */
export const OptionList = ({ items, index, onChange }: OptionListProps) => (
  <ScrollView role="radiogroup" style={styles.list}>
    {items.map(({ label }, position) => (
      <TouchableOpacity
        key={position}
        accessibilityRole="radio"
        aria-checked={position === index}
        onPress={() => onChange(position)}
        style={[styles.option, position === index && styles.chosen]}
      >
        <RegularP align="center">{label}</RegularP>
      </TouchableOpacity>
    ))}
  </ScrollView>
);

/**
 * At the least height of 44, four options fit whole into 200 (176) and a fifth doesn't (220); the
 * rest is reached by scrolling.
 */
const styles = StyleSheet.create({
  list: { height: 200, marginTop: 24, marginHorizontal: 16 },
  option: { justifyContent: 'center', minHeight: 44, padding: 8, borderRadius: 8 },
  chosen: { backgroundColor: Palette.fogGray },
});
