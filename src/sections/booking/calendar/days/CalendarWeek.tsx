/*
 * Draws the week around the chosen day as a row of `WeekDay` cells. A press goes up through
 * `onDayPress` and comes back as `selectedDay`, which also decides which week is shown.
 */
import { StyleSheet, View } from 'react-native';
import { type Day, generateWeek, isDayUnavailable } from '@/data/rules/days';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { WeekDay } from './WeekDay';

interface CalendarWeekProps {
  selectedDay: Day;
  today: Day;
  onDayPress: (day: Day) => void;
  unavailableDays: readonly Day[];
}

/** The week of the chosen day. */
export const CalendarWeek = ({ selectedDay, today, onDayPress, unavailableDays }: CalendarWeekProps) => (
  <View style={styles.week}>
    <Row self="stretch" items="stretch">
      {generateWeek(selectedDay).map((day) => {
        // Compares text, which follows the calendar for days written like 2027-03-10. A past day
        // can't be pressed; a later one without times looks unavailable but can.
        const isPast = day < today;
        return (
          <WeekDay
            key={day}
            day={day}
            isSelected={day === selectedDay}
            isUnavailable={isPast || isDayUnavailable(day, unavailableDays)}
            isToday={day === today}
            disabled={isPast}
            onPress={() => onDayPress(day)}
          />
        );
      })}
    </Row>
  </View>
);

const styles = StyleSheet.create({
  week: { marginTop: 12, borderBottomWidth: 1, borderBottomColor: Palette.fogGray },
});
