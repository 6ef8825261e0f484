/*
 * Shows the seven days around the chosen one in a row and reports a press on a day to the caller,
 * who holds the choice. A new selectedDay from another week brings up that week.
 */
import { StyleSheet, View } from 'react-native';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { generateWeek, isDayUnavailable, patternDate } from '@/data/rules/days';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { WeekDay } from './WeekDay';

interface CalendarWeekProps {
  selectedDay: Dayjs;
  onDayPress: (day: Dayjs) => void;
  /** As "YYYY-MM-DD". */
  unavailableDays: readonly string[];
}

/** The week of the chosen day. */
export const CalendarWeek = ({ selectedDay, onDayPress, unavailableDays }: CalendarWeekProps) => {
  const today = dayjs();
  return (
    <View style={styles.week}>
      <Row self="stretch" items="stretch">
        {generateWeek(selectedDay).map((day) => {
          // Compared by whole days, so today isn't past, whatever the hour. A past day is both
          // marked and disabled; one from unavailableDays is marked but not disabled here.
          const isPast = day.isBefore(today, 'day');
          return (
            <WeekDay
              key={patternDate(day)}
              day={day}
              isSelected={day.isSame(selectedDay, 'day')}
              isUnavailable={isPast || isDayUnavailable(day, unavailableDays)}
              isToday={day.isSame(today, 'day')}
              disabled={isPast}
              onPress={() => onDayPress(day)}
            />
          );
        })}
      </Row>
    </View>
  );
};

const styles = StyleSheet.create({
  week: { marginTop: 12, borderBottomWidth: 1, borderBottomColor: Palette.fogGray },
});
