import { blockDurationIn, WHOLE_DAY } from '@/data/rules/bookings/calendarBlocks';
import { reservationEndTime } from '@/data/rules/bookings/visitTimes';
import { dayjs } from '@/data/rules/dayjs';
import { type Day, patternDate } from '@/data/rules/days';
import { clockText, minutesOf } from '@/data/rules/timesOfDay';
import type { Zone } from '@/data/rules/timeZone';
import { inZone } from '@/data/rules/zonedDate';
import { type CalendarBlock, fillsDay, partOfDay } from '../blockDays';

// The texts, heights and lines of a day's items, by the clock of the spot.

interface Reservation {
  date: string;
  /** Hours. */
  length: number;
}

export const heightBlock = (block: CalendarBlock) => {
  const minutes = blockDurationIn(block);
  if (minutes <= 30) return 40;
  if (minutes <= 60) return 56;
  return minutes < WHOLE_DAY ? 72 : 80;
};

const HEIGHTS: Record<number, number> = { 0.5: 40, 1: 56 };

export const heightReservation = ({ length }: Reservation) => HEIGHTS[length] ?? 72;

/** Where the line of the current time crosses an item, in points from its top; 0 outside its time. */
const offset = (minute: number, from: number, to: number, height: number) =>
  minute > from && minute < to ? Math.round(((minute - from) / (to - from)) * height) : 0;

export const offsetBlock = (block: CalendarBlock, day: Day, zone: Zone, now = new Date()) => {
  const time = inZone(now, zone);
  const { from, to } = partOfDay(block, day);
  return patternDate(time) === day ? offset(minutesOf(time), from, to, heightBlock(block)) : 0;
};

export const offsetReservation = (reservation: Reservation, now = new Date()) =>
  offset(
    dayjs(now).diff(reservation.date, 'minute'),
    0,
    reservation.length * 60,
    heightReservation(reservation),
  );

export const blockTimeFormatter = (block: CalendarBlock, day: Day) => {
  const { from, to } = partOfDay(block, day);
  return fillsDay(block, day) ? 'All day' : `${clockText(from)} - ${clockText(to)}`;
};

const NOON = 12 * 60;

/** The half of the day stands once where both times share it. */
export const reservationTimeFormatter = (reservation: Reservation, zone: Zone) => {
  const start = minutesOf(inZone(reservation.date, zone));
  const isMorning = start + reservation.length * 60 < NOON;
  const startText = isMorning || start === NOON ? clockText(start).slice(0, -3) : clockText(start);
  return `${startText} - ${reservationEndTime(reservation, zone).format('h:mm A')}`;
};
