/*
 * Works out from a visit's status and times what a guest may do and how the page words it. Both
 * permissions need the owner and hold the whole minutes since the end against a limit. Their now
 * is a parameter, so status and minutes within one call are judged at the same moment.
 */
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import { MAX_DAYS_FOR_REVIEW_EXTENDED_IN_MINS, MINUTES_TO_EXTEND } from '@/data/rules/constants';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import type { Zone } from '@/data/rules/timeZone';
import { type DateValue, inZone } from '@/data/rules/zonedDate';
import type { Visit } from '@/sections/booking/visit';

type Timed = Pick<Visit, 'date' | 'length' | 'status'>;

/** Below 0 until the visit ends. */
const minutesSinceEnd = (visit: Timed, now: Dayjs) => now.diff(getReservationEndTime(visit), 'minute');

/** The visit lies ahead or is under way. */
export const isToCome = (status: GuestVisitStatus) =>
  status === GuestVisitStatus.Upcoming ||
  status === GuestVisitStatus.Active ||
  status === GuestVisitStatus.Future;

export const isPastCancelReservation = (status: GuestVisitStatus) =>
  status === GuestVisitStatus.Past ||
  status === GuestVisitStatus.Cancelled ||
  status === GuestVisitStatus.CancelledByHost;

/** Whether the card on top of the page reaches far into the spot's picture. */
export const hasTallCard = (status: GuestVisitStatus) =>
  status === GuestVisitStatus.Upcoming || status === GuestVisitStatus.Future;

/** Whether the guest may still change the booking. */
export const guestCanModify = (visit: Timed, isOwner = true, now = dayjs()) =>
  isOwner &&
  guestVisitStatus(visit, now) !== GuestVisitStatus.Cancelled &&
  minutesSinceEnd(visit, now) <= MINUTES_TO_EXTEND;

/**
 * An entry without submittedAt doesn't count, and missing reviews give false.
 */
export const isReviewed = ({ reviews }: Pick<Visit, 'reviews'>) =>
  !!reviews?.some(({ submittedAt }) => submittedAt);

/**
 * Unlike guestCanModify this asks for Past itself, so a cancelled visit can't be reviewed, whoever
 * called it off.
 */
export const guestCanReview = (visit: Timed & Pick<Visit, 'reviews'>, isOwner = true, now = dayjs()) =>
  isOwner &&
  guestVisitStatus(visit, now) === GuestVisitStatus.Past &&
  !isReviewed(visit) &&
  minutesSinceEnd(visit, now) <= MAX_DAYS_FOR_REVIEW_EXTENDED_IN_MINS;

/** How long it is until the start: "In 3 days", "In 1hr 20min". */
export const reservationInTime = (start: DateValue, zone: Zone, at: DateValue = new Date()): string => {
  // Both moments go into the same zone so that days follow its clock: noon to noon over a 23-hour
  // night is 1 day.
  const [now, begins] = [inZone(at, zone), inZone(start, zone)];
  const minutes = begins.diff(now, 'minute');
  // Above two hours whole units are enough: 179 minutes give "In 2 hours". Exactly 120 goes on
  // below and gives the same text.
  if (minutes > 120) {
    const days = begins.diff(now, 'day');
    if (days > 0) return `In ${days} ${days === 1 ? 'day' : 'days'}`;
    return `In ${begins.diff(now, 'hour')} hours`;
  }
  const hours = Math.floor(minutes / 60);
  // Cut down to full tens: 119 minutes leave 59, so 50; 69 leave 9, so 0, and the minutes are
  // dropped.
  const tens = Math.floor((minutes % 60) / 10) * 10;
  // The fixed 1 holds because 2 hours get here at exactly 120 minutes, where tens is 0.
  if (hours > 0) return tens ? `In 1hr ${tens}min` : `In ${hours} ${hours === 1 ? 'hour' : 'hours'}`;
  // Below ten minutes tens is 0 and the exact number shows: 9 stays 9, while 19 becomes 10.
  return `In ${tens || minutes} minutes`;
};
