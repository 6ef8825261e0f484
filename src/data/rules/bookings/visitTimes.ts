import { type Dayjs, dayjs } from '../dayjs';
import { addDays, patternDate } from '../days';
import type { Zone } from '../timeZone';
import { type DateValue, inZone } from '../zonedDate';

export interface Timed {
  /** The start. */
  date: DateValue;
  /** Hours. */
  length: number;
}

interface Visit extends Timed {
  spot?: { timezone?: string | null } | null;
}

export const getReservationEndTime = ({ date, length }: Timed): Date =>
  dayjs(date)
    .add(length * 60, 'minute')
    .toDate();

/** The same end on the spot's wall clock, else on that of `tz`, else on the device's. */
export const reservationEndTime = (reservation: Visit, tz?: Zone): Dayjs =>
  inZone(getReservationEndTime(reservation), reservation.spot?.timezone || tz);

// The texts below tell times of the spot's clock and days of its calendar.

type Start = Pick<Visit, 'date' | 'spot'>;

const startOf = ({ date, spot }: Start) => inZone(date, spot?.timezone);

/** What people at the spot call the day, or its date when it lies farther away. */
export const dayWord = (visit: Start, pattern: string, now: DateValue = new Date()): string => {
  const start = startOf(visit);
  const day = patternDate(start);
  const today = patternDate(startOf({ ...visit, date: now }));
  if (day === today) return 'Today';
  if (day === addDays(today, 1)) return 'Tomorrow';
  return day === addDays(today, -1) ? 'Yesterday' : start.format(pattern);
};

/** "Friday" and "March 8". */
export const reservationDateObject = (reservation: Visit, now = dayjs()) => {
  const date = startOf(reservation).format('MMMM D');
  return { prefix: dayWord(reservation, 'dddd', now), date };
};

/** "Friday, March 8", or in short "Mar 8". */
export const reservationDateFormatted = (reservation: Visit, short = false, now = dayjs()): string => {
  if (short) return dayWord(reservation, 'MMM D', now);
  const { prefix, date } = reservationDateObject(reservation, now);
  return `${prefix}, ${date}`;
};

/** "9:00 am - 10:30 am". */
export const reservationTimeFormatted = (reservation: Visit): string =>
  [startOf(reservation), reservationEndTime(reservation)].map((time) => time.format('h:mm a')).join(' - ');

/** "March 8, 9:00 am - 10:30 am", or with "Today" and the like for the date. */
export const reservationDayAndTimeFormatted = (reservation: Visit, now = dayjs()): string =>
  `${dayWord(reservation, 'MMMM D', now)}, ${reservationTimeFormatted(reservation)}`;

/** "PST". */
export const reservationTZFormatted = ({ date, spot }: Visit): string => {
  const timeZone = spot?.timezone ?? undefined;
  const time = dayjs(date).toDate().toLocaleTimeString('en-US', { timeZone, timeZoneName: 'short' });
  return time.slice(time.lastIndexOf(' ') + 1);
};
