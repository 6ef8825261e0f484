import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getWeekDay } from '@/data/rules/bookings/calendarBlocks';
import { type Day, today } from '@/ui/calendars/dayRange';
import { type CalendarBlock, groupBlocksByDate } from '../blockDays';
import { onDayChange, useCalendar } from '../calendarView';
import { fullWeeksMonth, isSameMonth, monthByWeeks } from '../days';
import type { CalendarReservation } from '../documents';
import { AddBlockButton } from '../list/AddBlockButton';
import { DayActionsModal } from './DayActionsModal';
import { MonthCell } from './MonthCell';
import { WeekDaysTitle } from './WeekDaysTitle';

interface CalendarMonthViewProps {
  blocks: readonly CalendarBlock[];
  reservationsByDay: Record<Day, CalendarReservation[]>;
  openAddBlock: (day?: Day) => void;
}

/** The full weeks of a month, with what each day holds. */
export const CalendarMonthView = ({ blocks, reservationsByDay, openAddBlock }: CalendarMonthViewProps) => {
  const startDate = useCalendar('startDate');
  const { bottom } = useSafeAreaInsets();
  const blocksByDay = useMemo(
    () => groupBlocksByDate(fullWeeksMonth(startDate), blocks),
    [startDate, blocks],
  );
  // The sheet keeps its day while it goes away.
  const [day, setDay] = useState(today);
  const [opened, setOpened] = useState(false);
  const open = (pressed: Day) => {
    setDay(pressed);
    setOpened(true);
  };

  return (
    <>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 + bottom }}>
        <WeekDaysTitle selectedWeekDay={isSameMonth(startDate, today) ? getWeekDay(today) : undefined} />
        {monthByWeeks(startDate).map((week) => (
          <View key={week[0]} style={styles.week}>
            {week.map((date) => (
              <MonthCell
                key={date}
                day={date}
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
