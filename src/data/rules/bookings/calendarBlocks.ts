import { type Dayjs, dayjs, type ManipulateType } from '../dayjs';
import { fromWallClock, type Zone } from '../timeZone';
import { type DateValue, inZone, wallClockOf } from '../zonedDate';
import { reservationEndTime } from './visitTimes';

/** Minutes that a block of a whole day lasts: from 00:00:00 to 23:59:59. */
export const WHOLE_DAY = 1439;

/** The day on which the app was started, also when it stays open past midnight. */
export const TODAY = dayjs().startOf('day').toDate();

/** Both in the spot's zone. */
interface ZonedBlock {
  starts: Dayjs;
  ends: Dayjs;
}

/**
 * What the clock moves on by during the block: a day on which the clocks change is as long as any other.
 * A block over several days counts as one minute less than a day, whatever the unit.
 */
export const blockDurationIn = (block: ZonedBlock, unit: ManipulateType = 'm'): number => {
  const starts = wallClockOf(block.starts);
  const ends = wallClockOf(block.ends);
  return ends.isSame(starts, 'day') ? ends.diff(starts, unit) : WHOLE_DAY - 1;
};

export const isWholeDayBlocked = (block: ZonedBlock): boolean => blockDurationIn(block) >= WHOLE_DAY;

/** An end one minute before a half or full hour moves onto it. */
export function roundEndTime(time: Dayjs): Dayjs;
export function roundEndTime(time: string | number | Date): Date;
export function roundEndTime(time: string | number | Date | Dayjs): Date | Dayjs {
  const end = dayjs(time);
  const rounded = end.minute() % 30 === 29 ? end.add(1, 'minute') : end;
  return dayjs.isDayjs(time) ? rounded : rounded.toDate();
}

/** The hour with its minutes as a fraction, as the value shows it itself. */
export const convert12to24 = (time: Dayjs | Date): number => {
  const clock = dayjs(time);
  return clock.hour() + clock.minute() / 60;
};

export const convertTimeToNumber = (time: DateValue, tz: Zone): number => convert12to24(inZone(time, tz));

/** By clock time alone. Midnight starts a day as the start and ends it as the end. */
export const startTimeBeforeEnd = (start?: Dayjs | Date | null, end?: Dayjs | Date | null): boolean => {
  if (!start || !end) return false;
  const from = convert12to24(start);
  const to = convert12to24(end);
  return from !== to && (from === 0 || to === 0 || from < to);
};

export const timeInsideBlock = (time: DateValue, block: { starts: DateValue; ends: DateValue }): boolean =>
  dayjs(block.starts).isBefore(time) && dayjs(block.ends).isAfter(time);

/** Whether a block and a reservation overlap by clock time, whatever their dates. */
export const reservationInsideTimeBoundary = (
  block: { starts: DateValue; ends: DateValue },
  reservation: Parameters<typeof reservationEndTime>[0],
  tz: Zone,
): boolean => {
  const blockStart = convertTimeToNumber(block.starts, tz);
  const blockEnd = convertTimeToNumber(block.ends, tz);
  const start = convertTimeToNumber(reservation.date, tz);
  const end = convertTimeToNumber(reservationEndTime(reservation, tz), tz);
  return (blockStart <= start && start < blockEnd) || (blockStart < end && end <= blockEnd);
};

/** The calendar date that the device shows for `date`, as a wall clock. */
const deviceDate = (date: DateValue) => wallClockOf(dayjs(date).local());

/** The instant at which the device's date for `date` begins in the zone. */
export const toStartOfLocalDate = (date: DateValue, tz: Zone): Date =>
  fromWallClock(deviceDate(date).startOf('day').toDate(), tz);

export const toEndOfLocalDate = (date: DateValue, tz: Zone): Date =>
  fromWallClock(deviceDate(date).endOf('day').toDate(), tz);

/** The `stops` of a block that repeats until `day`. */
export const repeatUntilDay = (day: DateValue, tz: Zone): string =>
  fromWallClock(wallClockOf(inZone(day, tz)).endOf('day').toDate(), tz).toISOString();

/** A key of `WEEK_DAYS`. */
export const getWeekDay = (date: DateValue): string => String(dayjs(date).local().day());
