import { type Dayjs, dayjs } from './dayjs';

// The days that a guest chooses from, in the device's time zone. A day may have any time of day.

/** "2027-05-03" */
export const patternDate = (day: Dayjs) => day.format('YYYY-MM-DD');

export const isDayUnavailable = (day: Dayjs, unavailableDays: readonly string[]) =>
  unavailableDays.includes(patternDate(day));

export const isWeekend = (day: Dayjs) => day.day() === 0 || day.day() === 6;

const daysFrom = (first: Dayjs, count: number) =>
  Array.from({ length: count }, (_, index) => first.add(index, 'day'));

/** The week of that day, Sunday first. */
export const generateWeek = (day: Dayjs) => daysFrom(day.subtract(day.day(), 'day'), 7);
export const generateFourWeeks = (day: Dayjs) => daysFrom(day, 28);
export const generateFourDays = (day: Dayjs) => daysFrom(day, 4);

export const selectedDayFormatted = (day: Dayjs, today = dayjs()) => {
  if (day.isSame(today, 'day')) return day.format('[Today], MMMM D');
  return day.format(day.isSame(today, 'year') ? 'dddd, MMMM D' : 'MMMM D, YYYY');
};
