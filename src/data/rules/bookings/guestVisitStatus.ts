import { ReservationStatus } from '@/data/schema/enumerations';
import { type Dayjs, dayjs } from '../dayjs';
import { patternDate } from '../days';
import { getReservationEndTime, reservationEndTime } from './reservationStatus';
import { type DateValue, inZone } from '../zonedDate';

/** How a guest's own screens tell a visit. The texts are shown too, with a capital. */
export const GuestVisitStatus = {
  Past: 'past',
  Active: 'active',
  Upcoming: 'upcoming',
  Future: 'future',
  Cancelled: 'canceled visit',
  Pending: 'pending',
  Failed: 'failed',
  Waiting: 'waiting',
  CancelledByHost: 'canceled by host',
} as const;
export type GuestVisitStatus = (typeof GuestVisitStatus)[keyof typeof GuestVisitStatus];

interface Visit {
  date: DateValue;
  /** Hours. */
  length: number;
  spot?: { timezone?: string | null } | null;
}

/** Those that no clock changes. */
const settled = new Map<string | null | undefined, GuestVisitStatus>([
  [ReservationStatus.CancelledByAdmin, GuestVisitStatus.Cancelled],
  [ReservationStatus.CancelledByGuest, GuestVisitStatus.Cancelled],
  [ReservationStatus.CancelledByTimeout, GuestVisitStatus.Cancelled],
  [ReservationStatus.CancelledByHost, GuestVisitStatus.CancelledByHost],
  [ReservationStatus.Failed, GuestVisitStatus.Failed],
  [ReservationStatus.Waiting, GuestVisitStatus.Waiting],
]);

const statusByClock = (visit: Visit, now: Dayjs): GuestVisitStatus => {
  const end = getReservationEndTime(visit);
  if (now.isAfter(visit.date) && now.isBefore(end)) return GuestVisitStatus.Active;
  if (now.isAfter(end)) return GuestVisitStatus.Past;
  return dayjs(visit.date).diff(now, 'minute') <= 120 ? GuestVisitStatus.Upcoming : GuestVisitStatus.Future;
};

export const guestVisitStatus = (
  reservation: Visit & { status?: string | null },
  now = dayjs(),
): GuestVisitStatus => settled.get(reservation.status) ?? statusByClock(reservation, now);

// The texts below tell times of the spot's clock.

const startOf = ({ date, spot }: Visit) => inZone(date, spot?.timezone);

/** The spot's date against that of the device, and another text for days farther away. */
const dayWord = (start: Dayjs, pattern: string, now: Dayjs): string => {
  const isOn = (day: Dayjs) => patternDate(start) === patternDate(day);
  if (isOn(now)) return 'Today';
  if (isOn(now.add(1, 'day'))) return 'Tomorrow';
  return isOn(now.subtract(1, 'day')) ? 'Yesterday' : start.format(pattern);
};

/** "Friday" and "March 8". */
export const reservationDateObject = (reservation: Visit, now = dayjs()) => {
  const start = startOf(reservation);
  return { prefix: dayWord(start, 'dddd', now), date: start.format('MMMM D') };
};

/** "Friday, March 8", or in short "Mar 8". */
export const reservationDateFormatted = (reservation: Visit, short = false, now = dayjs()): string => {
  if (short) return dayWord(startOf(reservation), 'MMM D', now);
  const { prefix, date } = reservationDateObject(reservation, now);
  return `${prefix}, ${date}`;
};

/** "9:00 am - 10:30 am". */
export const reservationTimeFormatted = (reservation: Visit): string =>
  [startOf(reservation), reservationEndTime(reservation)].map((time) => time.format('h:mm a')).join(' - ');

/** "March 8, 9:00 am - 10:30 am", or with "Today" and the like for the date. */
export const reservationDayAndTimeFormatted = (reservation: Visit, now = dayjs()): string =>
  `${dayWord(startOf(reservation), 'MMMM D', now)}, ${reservationTimeFormatted(reservation)}`;

/** "PST". */
export const reservationTZFormatted = ({ date, spot }: Visit): string => {
  const timeZone = spot?.timezone ?? undefined;
  const time = dayjs(date).toDate().toLocaleTimeString('en-US', { timeZone, timeZoneName: 'short' });
  return time.slice(time.lastIndexOf(' ') + 1);
};
