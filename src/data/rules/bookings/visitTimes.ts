import { type Dayjs, dayjs } from '../dayjs';
import { patternDate } from '../days';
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
