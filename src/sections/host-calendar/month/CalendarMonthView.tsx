/*
 * Lays out the month of the shared startDate in full weeks, a MonthCell for each date, with a
 * sheet of actions for the pressed day. Blocks are grouped by date here, while reservations arrive
 * grouped. In the sheet, adding a block goes up to the owner's openAddBlock, and viewing the
 * schedule goes to the shared calendar state through onDayChange.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Day, fullWeeksMonth, getWeekDay, isSameMonth, monthByWeeks, today } from '@/data/rules/days';
import { type CalendarBlock, groupBlocksByDate } from '../blockDays';
import { onDayChange, useCalendar } from '../calendarView';
import type { CalendarReservation } from '../documents';
import { AddBlockButton } from '../list/AddBlockButton';
import { DayActionsModal } from './DayActionsModal';
import { MonthCell } from './MonthCell';
import { WeekDaysTitle } from './WeekDaysTitle';

interface CalendarMonthViewProps {
  blocks: readonly CalendarBlock[];
  reservationsByDay: Record<Day, CalendarReservation[]>;
  /**
   * The button under the grid leaves the day out. It calls this through a function of its own, so
   * that nothing the button might pass can be taken for a day.
   */
  openAddBlock: (day?: Day) => void;
}

/** The full weeks of a month, with what each day holds. */
export const CalendarMonthView = ({ blocks, reservationsByDay, openAddBlock }: CalendarMonthViewProps) => {
  const startDate = useCalendar('startDate');
  const { bottom } = useSafeAreaInsets();
  // Grouped over the full weeks rather than the month, because the grid also draws dates of the
  // months next to it.
  const blocksByDay = useMemo(
    () => groupBlocksByDate(fullWeeksMonth(startDate), blocks),
    [startDate, blocks],
  );
  const now = today(useCalendar('zone'));
  // The sheet keeps its day while it goes away.
  const [day, setDay] = useState(now);
  // Apart from the day, which has a value even before the first press, so the sheet can stay
  // mounted while it is closed.
  const [opened, setOpened] = useState(false);
  const open = (pressed: Day) => {
    setDay(pressed);
    setOpened(true);
  };

  return (
    <>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 + bottom }}>
        <WeekDaysTitle selectedWeekDay={isSameMonth(startDate, now) ? getWeekDay(now) : undefined} />
        {monthByWeeks(startDate).map((week) => (
          <View key={week[0]} style={styles.week}>
            {week.map((date) => (
              <MonthCell
                key={date}
                day={date}
                today={now}
                startDate={startDate}
                blocks={blocksByDay[date] ?? []}
                reservationCount={reservationsByDay[date]?.length ?? 0}
                onPress={open}
              />
            ))}
          </View>
        ))}
        <AddBlockButton onPress={() => openAddBlock()} style={styles.add} />
      </ScrollView>
      <DayActionsModal
        day={day}
        today={now}
        present={opened}
        onClose={() => setOpened(false)}
        onBlockPress={openAddBlock}
        onSchedulePress={onDayChange}
      />
    </>
  );
};

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  add: { margin: 16 },
});
