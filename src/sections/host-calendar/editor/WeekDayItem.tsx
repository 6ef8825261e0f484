/*
 * Shows one week day with a switch that reports presses but keeps no state, so it moves only when
 * `selected` changes.
 */
import { StyleSheet, View } from 'react-native';
import { WEEK_DAYS } from '@/data/rules/bookings/calendarBlockOptions';
import { Palette } from '@/palette';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { RegularP } from '@/ui/text/variants';

interface WeekDayItemProps {
  /** A key of `WEEK_DAYS`. */
  value: string;
  selected: boolean;
  disabled: boolean;
  /**
   * Gets the key of the day, not the new position of the switch; the owner works out whether that
   * adds or removes it.
   */
  onPress: (value: string) => void;
}

/**
 * The row with key '6' goes without a line below it.
 */
export const WeekDayItem = ({ value, selected, disabled, onPress }: WeekDayItemProps) => (
  <View style={[styles.row, value !== '6' && styles.separated]}>
    <RegularP>{WEEK_DAYS[value]}</RegularP>
    <ColoredSwitch
      aria-label={WEEK_DAYS[value]}
      value={selected}
      disabled={disabled}
      onChange={() => onPress(value)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  separated: { borderBottomWidth: 1, borderColor: Palette.fogGray },
});
