import { dayWord, getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import type { Zone } from '@/data/rules/timeZone';
import { type DateValue, inZone } from '@/data/rules/zonedDate';

interface Visit {
  date: string;
  length: number;
  spot?: { timezone?: string | null } | null;
}

/** The day on which an instant falls in that zone, or else on this device. */
export const chatDateFormatter = (date: DateValue, timezone?: Zone, short = false) =>
  dayWord({ date, spot: { timezone } }, short ? 'MMM D' : 'dddd, MMMM D');

/** From when to when, as the clocks at the spot show it. */
export const chatReservationTimeFormatter = (visit: Visit) =>
  [visit.date, getReservationEndTime(visit)]
    .map((time) => inZone(time, visit.spot?.timezone).format('h:mm a'))
    .join(' - ');

export const chatReservationDateTimeFormatter = (visit: Visit, short?: boolean) =>
  `${chatDateFormatter(visit.date, visit.spot?.timezone, short)}, ${chatReservationTimeFormatter(visit)}`;
