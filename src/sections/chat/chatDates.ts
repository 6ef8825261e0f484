import { getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import type { Zone } from '@/data/rules/timeZone';
import { type DateValue, inZone } from '@/data/rules/zonedDate';

interface Visit {
  date: string;
  length: number;
  spot?: { timezone?: string | null } | null;
}

/** The day on which an instant falls in that zone, told from the device's own today. */
export const chatDateFormatter = (date: DateValue, timeZone: Zone, short = false) => {
  const day = inZone(date, timeZone);
  if (day.isYesterday()) return 'Yesterday';
  if (day.isTomorrow()) return 'Tomorrow';
  if (day.isToday()) return 'Today';
  return day.format(short ? 'MMM D' : 'dddd, MMMM D');
};

/** From when to when, as the clocks at the spot show it. */
export const chatReservationTimeFormatter = (visit: Visit) =>
  [visit.date, getReservationEndTime(visit)]
    .map((time) => inZone(time, visit.spot?.timezone).format('h:mm a'))
    .join(' - ');

export const chatReservationDateTimeFormatter = (visit: Visit, short?: boolean) =>
  `${chatDateFormatter(visit.date, visit.spot?.timezone, short)}, ${chatReservationTimeFormatter(visit)}`;
