/*
 * Lets the user mark a period in a month calendar. Each tap goes through `newRange` together with
 * the owner's current ends; the result is drawn as marks here and handed to the owner through its
 * two setters.
 */
import { useState } from 'react';
import { type Day, today } from '@/data/rules/days';
import { calendarTheme } from '../styles/calendarTheme';
import { newRange, setupMarkedDates } from './dayRange';
import { MonthCalendar } from './MonthCalendar';

interface DateRangeCalendarProps {
  startDate: Day | null;
  endDate: Day | null;
  setStartDate: (day: Day | null) => void;
  setEndDate: (day: Day | null) => void;
}

const theme = calendarTheme({ todayText: 'deepGray' });

/** Chooses a range of days. What it shows follows its own taps, not what its owner makes of them. */
export const DateRangeCalendar = ({
  startDate,
  endDate,
  setStartDate,
  setEndDate,
}: DateRangeCalendarProps) => {
  // Worked out from the props on the first render only; later marks come from `choose`.
  const [marks, setMarks] = useState(() => setupMarkedDates(startDate, endDate));
  const choose = (day: Day) => {
    // The next range builds on the props, so the owner has to pass the new ends back in before the
    // following tap.
    const { newStartDate, newEndDate } = newRange(startDate, endDate, day);
    setMarks(setupMarkedDates(newStartDate, newEndDate));
    setStartDate(newStartDate);
    setEndDate(newEndDate);
  };
  return (
    <MonthCalendar
      current={today()}
      markingType="period"
      markedDates={marks}
      onDayPress={({ dateString }) => choose(dateString)}
      theme={theme}
    />
  );
};
