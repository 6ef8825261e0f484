import { type Dayjs, dayjs, type ManipulateType } from './dayjs';
import { fromWallClock, type Zone } from './timeZone';
import { inZone } from './zonedDate';

/** A day of the calendar as "2027-05-03", which belongs to no time zone. Such texts sort like the days. */
export type Day = string;

/** Both are there or neither is. */
export interface DayRange {
  from: Day | null;
  to: Day | null;
}

export const ANY_DAY: DayRange = { from: null, to: null };

/** The date that a value shows. */
export const patternDate = (value: Dayjs): Day => value.format('YYYY-MM-DD');

/** Which day it is in that zone, or else on the device. */
export const today = (zone?: Zone): Day => patternDate(inZone(new Date(), zone));

// Days are counted in UTC, where each has its 24 hours.

const shift = (day: Day, count: number, unit: ManipulateType) => patternDate(dayjs.utc(day).add(count, unit));

export const addDays = (day: Day, count: number) => shift(day, count, 'day');

/** The same day of another month, or the last one of a shorter month. */
export const addMonths = (day: Day, count: number) => shift(day, count, 'month');

export const startOfMonth = (day: Day): Day => `${day.slice(0, 7)}-01`;
export const endOfMonth = (day: Day): Day => patternDate(dayjs.utc(day).endOf('month'));

export const isSameMonth = (one: Day, other: Day) => one.slice(0, 7) === other.slice(0, 7);
export const isSameYear = (one: Day, other: Day) => one.slice(0, 4) === other.slice(0, 4);

export const latest = (one: Day, other: Day) => (one > other ? one : other);
export const earliest = (one: Day, other: Day) => (one < other ? one : other);

/** Without an end it has no limit. */
export const dayInRange = (day: Day, start: Day, end?: Day | null) => day >= start && (!end || day <= end);

export const isDayUnavailable = (day: Day, unavailableDays: readonly Day[]) => unavailableDays.includes(day);

/** From "0" for Sunday: a key of `WEEK_DAYS`. */
export const getWeekDay = (day: Day): string => String(dayjs.utc(day).day());

export const isWeekend = (day: Day) => ['0', '6'].includes(getWeekDay(day));

export const startEndDaysPeriod = (start: Day, end: Day): Day[] => {
  const days: Day[] = [];
  for (let day = start; day <= end; day = addDays(day, 1)) days.push(day);
  return days;
};

/** That many days from `start` on. */
export const daysPeriodAmount = (start: Day, count = 7): Day[] =>
  Array.from({ length: count }, (_, index) => addDays(start, index));

export const generateFourDays = (day: Day) => daysPeriodAmount(day, 4);
export const generateFourWeeks = (day: Day) => daysPeriodAmount(day, 28);

const startOfWeek = (day: Day) => addDays(day, -Number(getWeekDay(day)));

/** The week of that day, Sunday first. */
export const generateWeek = (day: Day) => daysPeriodAmount(startOfWeek(day));

export const monthByWeeks = (day: Day): Day[][] => {
  const weeks: Day[][] = [];
  let sunday = startOfWeek(startOfMonth(day));
  for (; sunday <= endOfMonth(day); sunday = addDays(sunday, 7)) weeks.push(generateWeek(sunday));
  return weeks;
};

/** The full weeks, Sunday first, that cover the month of that day. */
export const fullWeeksMonth = (day: Day): Day[] => monthByWeeks(day).flat();

/** The instant at which clocks in the zone show that time of the day, in minutes after midnight. */
export const unitDateAndTime = (day: Day, minutes: number, zone: Zone): Date =>
  fromWallClock(dayjs.utc(day).add(minutes, 'minute').toDate(), zone);

export const toStartOfLocalDate = (day: Day, zone: Zone): Date => unitDateAndTime(day, 0, zone);
export const toEndOfLocalDate = (day: Day, zone: Zone): Date =>
  fromWallClock(dayjs.utc(day).endOf('day').toDate(), zone);

/** The `stops` of a block that repeats until `day`. */
export const repeatUntilDay = (day: Day, zone: Zone): string => toEndOfLocalDate(day, zone).toISOString();
