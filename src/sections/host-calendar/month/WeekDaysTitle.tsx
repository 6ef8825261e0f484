/*
 * Draws the short names of the weekdays in equal columns above the month's cells and tints the one
 * whose key is selectedWeekDay. The order is that of the entries in SHORTCUT_DAYS, so changing it
 * there would part the names from their columns. Without a selected day all names stay gray.
 */
import { StyleSheet, View } from 'react-native';
import { SHORTCUT_DAYS } from '@/data/rules/bookings/calendarBlockOptions';
import { Palette } from '@/palette';
import { MediumS2 } from '@/ui/text/variants';

/** The days of the week, Sunday first. */
export const WeekDaysTitle = ({ selectedWeekDay }: { selectedWeekDay?: string }) => (
  <View style={styles.week}>
    {Object.entries(SHORTCUT_DAYS).map(([weekDay, name]) => (
      <MediumS2
        key={weekDay}
        flex={1}
        align="center"
        color={weekDay === selectedWeekDay ? 'primaryGreen500' : 'mediumGray'}
      >
        {name}
      </MediumS2>
    ))}
  </View>
);

const styles = StyleSheet.create({
  week: {
    flexDirection: 'row',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Palette.softGray,
  },
});
