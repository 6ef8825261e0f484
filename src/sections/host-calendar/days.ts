import { type ManipulateType, dayjs } from '@/data/rules/dayjs';
import { patternDate } from '@/data/rules/days';
import type { Day } from '@/ui/calendars/dayRange';

// Calendar dates, which belong to no time zone.

const shift = (day: Day, count: number, unit: ManipulateType) => patternDate(dayjs(day).add(count, unit));

export const addDays = (day: Day, count: number) => shift(day, count, 'day');

/** The same day of another month, or the last one of a shorter month. */
export const addMonths = (day: Day, count: number) => shift(day, count, 'month');

export const startOfMonth = (day: Day): Day => patternDate(dayjs(day).startOf('month'));
export const endOfMonth = (day: Day): Day => patternDate(dayjs(day).endOf('month'));

export const isSameMonth = (one: Day, other: Day) => one.slice(0, 7) === other.slice(0, 7);

export const latest = (one: Day, other: Day) => (one > other ? one : other);
export const earliest = (one: Day, other: Day) => (one < other ? one : other);

/** Without an end it has no limit. */
export const dayInRange = (day: Day, start: Day, end?: Day | null) => day >= start && (!end || day <= end);

export const startEndDaysPeriod = (start: Day, end: Day): Day[] => {
  const days: Day[] = [];
  for (let day = start; day <= end; day = addDays(day, 1)) days.push(day);
  return days;
};

/** The full weeks, Sunday first, that cover the month of that day. */
export const fullWeeksMonth = (day: Day): Day[] =>
  startEndDaysPeriod(
    patternDate(dayjs(startOfMonth(day)).startOf('week')),
    patternDate(dayjs(endOfMonth(day)).endOf('week')),
  );

export const monthByWeeks = (day: Day): Day[][] => {
  const days = fullWeeksMonth(day);
  return Array.from({ length: days.length / 7 }, (_, week) => days.slice(week * 7, week * 7 + 7));
};
