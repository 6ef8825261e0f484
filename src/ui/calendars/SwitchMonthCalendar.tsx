/*
 * Wraps `MonthCalendar` for choosing a single day, with swiping turned off so that the arrows are
 * the way to change months. It keeps the visible month and the chosen day itself: the month
 * decides whether the left arrow works, and the day is marked at once on a tap, before the owner
 * answers.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { CalendarProps } from 'react-native-calendars/src/calendar';
import { type Day, today } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { pressedInARow } from '@/platform/early-presses';
import { calendarTheme } from '../styles/calendarTheme';
import { MonthCalendar } from './MonthCalendar';

interface SwitchMonthCalendarProps {
  date?: Day | null;
  /** Today, where the day is meant. */
  minDate?: Day;
  /** Null when the tapped day is `date` itself. */
  onDatePress: (day: Day | null) => void;
}

const theme = calendarTheme({ shadowEnabled: false, todayText: 'deepGray', todayBackground: 'white' });

/** "2027-03" */
const monthOf = (day: Day) => day.slice(0, 7);

/** One month with a chosen day. The month changes by its arrows, back to that of today and no further. */
export const SwitchMonthCalendar = ({ date, minDate = today(), onDatePress }: SwitchMonthCalendarProps) => {
  // Opens on the month of the chosen day, or on that of the earliest day if there is none.
  const first = date ?? minDate;
  const [month, setMonth] = useState(monthOf(first));
  // Starts from `date` and then follows the taps alone. If it equals `minDate`, its mark replaces
  // the dot, as both have the same key and it is spread later.
  const [chosen, setChosen] = useState(date ?? null);
  // With a `minDate` of 2027-03-15 this holds for all of "2027-03", which greys and disables the
  // left arrow.
  const isCurrentMonth = month === monthOf(minDate);

  const renderArrow: CalendarProps['renderArrow'] = (direction) => {
    const color = direction === 'left' && isCurrentMonth ? Palette.fogGray : Palette.primaryGreen500;
    return (
      <View
        ref={pressedInARow}
        role="img"
        aria-label={direction === 'left' ? 'Previous month' : 'Next month'}
      >
        {direction === 'left' ? (
          <Icons.ChevronLeftIcon color={color} />
        ) : (
          <Icons.ChevronRightIcon color={color} />
        )}
      </View>
    );
  };

  return (
    <MonthCalendar
      current={first}
      minDate={minDate}
      hideExtraDays
      enableSwipeMonths={false}
      disableArrowLeft={isCurrentMonth}
      renderArrow={renderArrow}
      onMonthChange={({ dateString }) => setMonth(monthOf(dateString))}
      markedDates={{
        [minDate]: { marked: true, dotColor: Palette.primaryGreen500 },
        ...(chosen && { [chosen]: { selected: true } }),
      }}
      onDayPress={({ dateString }) => {
        // Compared with the owner's `date`, not with the last tap: if that is 2027-03-10, tapping
        // the 10th gives null and tapping the 12th gives "2027-03-12".
        const day = dateString === date ? null : dateString;
        setChosen(day);
        onDatePress(day);
      }}
      theme={theme}
    />
  );
};
