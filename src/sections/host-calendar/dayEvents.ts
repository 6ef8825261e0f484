import { isWholeDayBlocked } from '@/data/rules/bookings/calendarBlocks';
import type { Day } from '@/data/rules/days';
import { minutesOf } from '@/data/rules/timesOfDay';
import type { Zone } from '@/data/rules/timeZone';
import { inZone } from '@/data/rules/zonedDate';
import { type CalendarBlock, fillsDay, partOfDay } from './blockDays';
import type { CalendarReservation } from './documents';

type DayEvent =
  | { type: 'reservation'; item: CalendarReservation; startMinutes: number }
  | { type: 'block'; item: CalendarBlock; startMinutes: number };

/** None of the day is left to block. */
export const isBlockedDay = (blocks: readonly CalendarBlock[], day: Day) =>
  blocks.some((block) => fillsDay(block, day));

/** What lies on a day, by clock time. A block of a whole day stands for all others. */
export const getSortedEvents = (
  day: Day,
  blocks: readonly CalendarBlock[],
  reservations: readonly CalendarReservation[],
  zone: Zone,
): DayEvent[] => {
  const wholeDay = blocks.find(isWholeDayBlocked);
  const shownBlocks = wholeDay ? [wholeDay] : blocks;
  return [
    ...reservations.map((item) => ({
      type: 'reservation' as const,
      item,
      startMinutes: minutesOf(inZone(item.date, zone)),
    })),
    ...shownBlocks.map((item) => ({ type: 'block' as const, item, startMinutes: partOfDay(item, day).from })),
  ].sort((one, other) => one.startMinutes - other.startMinutes);
};
