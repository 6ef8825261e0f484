import { ReservationStatus } from '@/data/schema/enumerations';
import { CANCEL_HOURS, MINUTES_TO_EXTEND } from '../constants';
import { dayjs } from '../dayjs';
import { getReservationEndTime, type Timed } from './visitTimes';

type Visit = Timed & { status?: string | null };

/** Where a visit to be changed stands in time; for about a minute before and after its end nowhere. */
export const reservationStatus = (visit: Visit, now = dayjs()) => {
  const sinceStart = now.diff(visit.date, 'minute');
  const sinceEnd = now.diff(getReservationEndTime(visit), 'minute');
  const state = () => {
    if (visit.status === ReservationStatus.CancelledByGuest) return 'pass';
    if (sinceStart < -CANCEL_HOURS * 60) return 'upcoming';
    if (sinceStart < 0) return 'aboutStarted';
    if (sinceEnd < 0) return 'active';
    if (sinceEnd > MINUTES_TO_EXTEND) return 'notEditable';
    return sinceEnd > 0 ? 'pass' : undefined;
  };
  const current = state();
  return {
    pass: current === 'pass',
    upcoming: current === 'upcoming',
    active: current === 'active',
    aboutStarted: current === 'aboutStarted',
    notEditable: current === 'notEditable',
  };
};

/** What a guest may still do with a booked visit. */
export const allowedChanges = (visit: Visit, now = dayjs()) => {
  const { upcoming, aboutStarted, active, notEditable } = reservationStatus(visit, now);
  return {
    any: !notEditable,
    move: upcoming,
    /** It can't become shorter, nor lose an extra. */
    onlyAdd: aboutStarted || active,
  };
};
