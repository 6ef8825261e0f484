/*
 * Turns single days, pairs of days and the end of a repetition into English labels.
 * `daysFormatter` hands a pair that falls on one day to `listTitleDateFormatter` and writes other
 * pairs as a range. Both accept `now`, so a caller can fix which day is today.
 */
import { formatDateWithTZ, parseStringInTZ } from './dates';
import { dayjs } from './dayjs';
import type { Zone } from './timeZone';
import type { DateValue } from './zonedDate';

/** Without a value it is now. */
export const transformAnyDateToDate = <Value extends object>(
  value?: string | Value | null,
  now = new Date(),
): Date | Value => {
  if (!value) return now;
  // A text without a time of day becomes midnight on the device, and an object comes back as the
  // same instance.
  return typeof value === 'string' ? dayjs(value).toDate() : value;
};

/** The heading of a day, in the device's zone. Any `withYear` adds the year to a date of this year too. */
export const listTitleDateFormatter = (
  date?: DateValue | null,
  dayPattern = 'EEE, ',
  withYear = '',
  now = dayjs(),
): string => {
  const day = transformAnyDateToDate(date, now.toDate());
  const head = now.isSame(day, 'day') ? 'Today, ' : formatDateWithTZ(day, dayPattern);
  return head + formatDateWithTZ(day, now.isSame(day, 'year') && !withYear ? 'MMMM d' : 'MMMM d, yyyy');
};

export const repeatUntilFormatter = (stops: DateValue | null | undefined, tz: Zone): string =>
  parseStringInTZ(stops, tz)?.format('MMMM D, YYYY') ?? 'Indefinitely';

export const getDateType = ([first, second]: [DateValue, DateValue]): 'simple' | 'period' =>
  dayjs(first).isSame(second, 'day') ? 'simple' : 'period';

export const daysFormatter = (dateOrPair: DateValue | [DateValue, DateValue], now = dayjs()): string => {
  const [first, second] = Array.isArray(dateOrPair) ? dateOrPair : [dateOrPair, dateOrPair];
  // Here 'yyyy' is no pattern: `withYear` is only tested for being filled, and so the year shows.
  if (getDateType([first, second]) === 'simple') return listTitleDateFormatter(first, 'EEEE, ', 'yyyy', now);
  // Compares the year too, so March 2023 and March 2024 count as different months.
  const sameMonth = dayjs(first).isSame(second, 'month');
  return sameMonth
    ? `${formatDateWithTZ(first, 'MMMM d')} - ${formatDateWithTZ(second, 'd, yyyy')}`
    : `${formatDateWithTZ(first, 'MMM d')} - ${formatDateWithTZ(second, 'MMM d, yyyy')}`;
};
