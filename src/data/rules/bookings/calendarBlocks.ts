import { type Dayjs, dayjs, type ManipulateType } from '../dayjs';
import { convertTimeToNumber } from '../timesOfDay';
import type { Zone } from '../timeZone';
import { type DateValue, wallClockOf } from '../zonedDate';
import { reservationEndTime } from './visitTimes';

/** Minutes that a block of a whole day lasts: from 00:00:00 to 23:59:59. */
export const WHOLE_DAY = 1439;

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
