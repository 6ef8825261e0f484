import type { MarkedDates } from 'react-native-calendars/src/types';
import { type Day, startOfMonth } from '@/data/rules/days';
import { Palette } from '@/palette';
import { MonthCalendar } from '@/ui/calendars/MonthCalendar';
import { calendarTheme } from '@/ui/styles/calendarTheme';
import { periodAfter, periodBefore } from './periods';

interface CalendarViewProps {
  currentDay: Day;
  today: Day;
  setDay: (day: Day) => void;
  unavailableDays: readonly Day[];
}

const theme = calendarTheme({ shadowEnabled: false, todayText: 'deepGray', todayBackground: 'white' });

// The library's own labels speak of "entries".
const TODAY = { marked: true, dotColor: Palette.primaryGreen500, accessibilityLabel: ' ' };
const CHOSEN = { selected: true, accessibilityLabel: 'selected' };
const WITHOUT_TIMES = {
  disabled: true,
  accessibilityLabel: 'without available times',
  customStyles: { text: { textDecorationLine: 'line-through' } },
} as const;

/** A later mark takes the place of an earlier one. */
const marksOf = (today: Day, chosen: Day, unavailableDays: readonly Day[]): MarkedDates => ({
  [today]: TODAY,
  [chosen]: CHOSEN,
  ...Object.fromEntries(unavailableDays.map((day) => [day, WITHOUT_TIMES])),
});

/** The month of the chosen day. Turning to another month chooses a day there, so there is one month to know of. */
export const CalendarView = ({ currentDay, today, setDay, unavailableDays }: CalendarViewProps) => (
  <MonthCalendar
    initialDate={startOfMonth(currentDay)}
    minDate={today}
    hideExtraDays
    markingType="custom"
    markedDates={marksOf(today, currentDay, unavailableDays)}
    onDayPress={({ dateString }) => setDay(dateString)}
    onPressArrowLeft={() => setDay(periodBefore(currentDay, 'month', today))}
    onPressArrowRight={() => setDay(periodAfter(currentDay, 'month'))}
    theme={theme}
  />
);
