import { format } from 'date-fns/format';
import { type Dayjs, dayjs } from './dayjs';
import { fromWallClock, type Zone } from './timeZone';
import { type DateValue, inZone, wallClockOf } from './zonedDate';

/** The value in that zone. A date without a time of day is the midnight that starts it there. */
export const parseStringInTZ = (value: DateValue | null | undefined, zone: Zone): Dayjs | null =>
  value ? inZone(value, zone) : null;

/** Shows the Unicode formatter its UTC fields, which miss no hour when the device changes its clocks. */
class WallClock extends Date {
  override getFullYear = () => this.getUTCFullYear();
  override getMonth = () => this.getUTCMonth();
  override getDate = () => this.getUTCDate();
  override getDay = () => this.getUTCDay();
  override getHours = () => this.getUTCHours();
  override getMinutes = () => this.getUTCMinutes();
  override getSeconds = () => this.getUTCSeconds();
  override getMilliseconds = () => this.getUTCMilliseconds();
}

/** `pattern` is in Unicode's letters ("yyyy-MM-dd"), not in those of the date library. */
export const formatDateWithTZ = (value: DateValue, pattern: string, zone?: Zone): string =>
  format(new WallClock(wallClockOf(inZone(value, zone)).valueOf()), pattern);

/** Without a value it is the current month. */
export const joinedDateFormat = (value?: DateValue | null): string =>
  `Joined ${dayjs(value ?? undefined).format('MMMM YYYY')}`;

/** The date that a zoned value shows itself, and that of anything else in the device's zone. */
export const monthDayYearDashes = (value?: DateValue | null): string =>
  value ? dayjs(value).format('YYYY-MM-DD') : '';

export const monthDayYearDashesWithTz = (value: DateValue | null | undefined, zone: Zone): string =>
  parseStringInTZ(value, zone)?.format('YYYY-MM-DD') ?? '';

export const monthDayYearSlashes = (value?: string | null, placeholder = true): string => {
  if (value) return dayjs(value).format('M / D / YYYY');
  return placeholder ? 'MM / DD / YYYY' : '';
};

/** That many days from `start` on, each at the same time of day on the device. */
export const daysPeriodAmount = (start: Date, count = 7): Date[] =>
  Array.from({ length: count }, (_, days) => dayjs(start).add(days, 'day').toDate());

/** The instant of a date at the hour and minute that `time` shows, in the zone. */
export const unitDateAndTime = (date: DateValue, time: Dayjs | Date, zone: Zone): Date => {
  const clock = dayjs(time);
  const midnight = wallClockOf(inZone(date, zone)).startOf('day');
  return fromWallClock(midnight.add(clock.hour() * 60 + clock.minute(), 'minute').toDate(), zone);
};
