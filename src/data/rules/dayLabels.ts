import { dayjs } from './dayjs';
import { type Day, isSameYear, today } from './days';
import type { Zone } from './timeZone';
import { type DateValue, formatDateWithTZ, parseStringInTZ } from './zonedDate';

// How days read.

export const selectedDayFormatted = (day: Day, now = today()) => {
  if (day === now) return dayjs(day).format('[Today], MMMM D');
  return dayjs(day).format(isSameYear(day, now) ? 'dddd, MMMM D' : 'MMMM D, YYYY');
};

/** The date that a zoned value shows itself, and that of anything else in the device's zone. */
export const monthDayYearDashes = (value?: DateValue | null): string =>
  value ? dayjs(value).format('YYYY-MM-DD') : '';

/** Heads a day, without a date today. Any `withYear` adds the year to a date of this year too. */
export const listTitleDateFormatter = (
  date?: DateValue | null,
  dayPattern = 'EEE, ',
  withYear = '',
  now = today(),
): string => {
  const day = monthDayYearDashes(date) || now;
  const head = day === now ? 'Today, ' : formatDateWithTZ(day, dayPattern);
  return head + formatDateWithTZ(day, isSameYear(day, now) && !withYear ? 'MMMM d' : 'MMMM d, yyyy');
};

export const repeatUntilFormatter = (stops: DateValue | null | undefined, tz: Zone): string =>
  parseStringInTZ(stops, tz)?.format('MMMM D, YYYY') ?? 'Indefinitely';

export const getDateType = ([first, second]: [DateValue, DateValue]): 'simple' | 'period' =>
  dayjs(first).isSame(second, 'day') ? 'simple' : 'period';

export const daysFormatter = (dateOrPair: DateValue | [DateValue, DateValue], now = today()): string => {
  const [first, second] = Array.isArray(dateOrPair) ? dateOrPair : [dateOrPair, dateOrPair];
  if (getDateType([first, second]) === 'simple') return listTitleDateFormatter(first, 'EEEE, ', 'yyyy', now);
  const sameMonth = dayjs(first).isSame(second, 'month');
  return sameMonth
    ? `${formatDateWithTZ(first, 'MMMM d')} - ${formatDateWithTZ(second, 'd, yyyy')}`
    : `${formatDateWithTZ(first, 'MMM d')} - ${formatDateWithTZ(second, 'MMM d, yyyy')}`;
};

/** Without a value it is the current month. */
export const joinedDateFormat = (value?: DateValue | null): string =>
  `Joined ${dayjs(value ?? undefined).format('MMMM YYYY')}`;

export const monthDayYearDashesWithTz = (value: DateValue | null | undefined, zone: Zone): string =>
  parseStringInTZ(value, zone)?.format('YYYY-MM-DD') ?? '';

export const monthDayYearSlashes = (value?: string | null, placeholder = true): string => {
  if (value) return dayjs(value).format('M / D / YYYY');
  return placeholder ? 'MM / DD / YYYY' : '';
};
