/*
 * Turns a reservation's stored status and the current time into the words a guest reads, in one
 * vocabulary for the visit's page and another for lists. The page looks for a settled status first
 * and leaves the rest to the clock, so an unknown status still gets a word. Lists work the other
 * way round: only a confirmed visit is measured by the clock, and an unknown status gives
 * undefined. The last two functions compare against the list words, so a change to "Write review"
 * or "Past" has to reach them too.
 */
import { ReservationStatus } from '@/data/schema/enumerations';
import { CANCEL_HOURS, MAX_DAYS_FOR_REVIEW_EXTENDED_IN_MINS } from '../constants';
import { type Dayjs, dayjs } from '../dayjs';
import { getReservationEndTime, type Timed } from './visitTimes';

type Visit = Timed & { status?: string | null };

/** How a guest reads a visit on its page. The texts are shown too, with a capital. */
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

/** Those that no clock changes. */
const settled = new Map<string | null | undefined, GuestVisitStatus>([
  [ReservationStatus.CancelledByAdmin, GuestVisitStatus.Cancelled],
  [ReservationStatus.CancelledByGuest, GuestVisitStatus.Cancelled],
  [ReservationStatus.CancelledByTimeout, GuestVisitStatus.Cancelled],
  [ReservationStatus.CancelledByHost, GuestVisitStatus.CancelledByHost],
  [ReservationStatus.Failed, GuestVisitStatus.Failed],
  [ReservationStatus.Waiting, GuestVisitStatus.Waiting],
]);

/** As if the host had said yes. */
export const statusByClock = (visit: Timed, now = dayjs()): GuestVisitStatus => {
  const end = getReservationEndTime(visit);
  // Neither bound counts as between. A visit starting this very moment therefore falls through to
  // a difference of 0 minutes and reads as upcoming.
  if (now.isBetween(visit.date, end)) return GuestVisitStatus.Active;
  if (now.isAfter(end)) return GuestVisitStatus.Past;
  // Part minutes are dropped: with a limit of 120, a start 120 minutes and 59 seconds away is
  // still upcoming.
  const minutes = dayjs(visit.date).diff(now, 'minute');
  return minutes <= CANCEL_HOURS * 60 ? GuestVisitStatus.Upcoming : GuestVisitStatus.Future;
};

export const guestVisitStatus = (reservation: Visit, now = dayjs()): GuestVisitStatus =>
  settled.get(reservation.status) ?? statusByClock(reservation, now);

/** How a guest reads a visit in lists. */
export type DisplayStatus =
  'Upcoming' | 'Active' | 'Write review' | 'Past' | 'Pending' | 'Canceled' | 'Canceled by admin' | 'Expired';

const confirmedStatus = (visit: Timed, extended: boolean, now: Dayjs): DisplayStatus | undefined => {
  const end = getReservationEndTime(visit);
  if (now.isAfter(end)) {
    // Counted in whole minutes, so the last minute of the review period lasts until its final
    // second. With `extended` false the visit is "Past" as soon as it ends.
    const reviewable = extended && now.diff(end, 'minute') <= MAX_DAYS_FOR_REVIEW_EXTENDED_IN_MINS;
    return reviewable ? 'Write review' : 'Past';
  }
  if (now.isBefore(visit.date)) return 'Upcoming';
  return now.isAfter(visit.date) ? 'Active' : undefined;
};

/** Only the guest who booked may review: for an invited one `extended` is false. */
export const getReservationStatusInfo = (
  reservation: Visit | null | undefined,
  extended = true,
  now = dayjs(),
): DisplayStatus | null | undefined => {
  // Null means there is no reservation; undefined, further down, means there is one whose status
  // has no word in lists.
  if (!reservation) return null;
  switch (reservation.status) {
    case ReservationStatus.Confirmed:
      return confirmedStatus(reservation, extended, now);
    case ReservationStatus.CancelledByAdmin:
      return 'Canceled by admin';
    case ReservationStatus.CancelledByHost:
    case ReservationStatus.CancelledByGuest:
      return 'Canceled';
    case ReservationStatus.CancelledByTimeout:
      return 'Expired';
    case ReservationStatus.Waiting:
      return 'Pending';
    default:
      return undefined;
  }
};

/**
 * The list status takes no account of reviews and stays "Write review" after one is sent, so both
 * words must lead on to the search for stars.
 */
export const writeReviewStatus = (status: string | null | undefined): boolean =>
  status === 'Write review' || status === 'Past';

/** What a visit card shows: the stars of the guest's review, or else the status. */
export const statusOrRating = <Status extends string | null | undefined>(
  status: Status,
  reservation: { reviews?: { stars?: number | null; submittedAt?: string | null }[] | null },
): { rating?: number; status?: Status } => {
  const review = writeReviewStatus(status) && reservation.reviews?.find(({ submittedAt }) => submittedAt);
  // A submitted review with null or 0 stars falls back to the status.
  return review && review.stars ? { rating: review.stars } : { status };
};
