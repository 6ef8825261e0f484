import { format } from 'date-fns/format';
import { type Dayjs, dayjs } from './dayjs';
import { fromWallClock, toWallClock, type Zone } from './timeZone';

/** A date text of the server or a picker, an instant, or a zoned value. */
export type DateValue = string | Date | Dayjs;

const MINUTE = 60_000;

const minutesBetween = (from: Date, to: Date) => (to.getTime() - from.getTime()) / MINUTE;

const atOffset = (wallClock: Date, offset: number): Dayjs => {
  const options = { utc: true, $offset: offset, x: { $localOffset: 0 } };
  return dayjs(wallClock, options);
};

/**
 * The value on the wall clock of a zone. A date without a time of day is the midnight that starts it there.
 * The offset is fixed from here on, whatever is added later; `fromWallClock` finds the true limits of a day.
 */
export const inZone = (value: DateValue, zone: Zone): Dayjs => {
  if (typeof value === 'string' && !value.includes('T')) {
    const wallClock = dayjs.utc(value);
    const midnight = wallClock.startOf('day').toDate();
    return atOffset(wallClock.toDate(), minutesBetween(fromWallClock(midnight, zone), midnight));
  }
  const instant = dayjs(value).toDate();
  const wallClock = toWallClock(instant, zone);
  return atOffset(wallClock, minutesBetween(instant, wallClock));
};

/** The fields of a value as the UTC fields of a date, which is what `fromWallClock` takes. */
export const wallClockOf = (value: Dayjs): Dayjs => value.utc(true);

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
