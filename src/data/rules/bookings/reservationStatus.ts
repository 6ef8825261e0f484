/*
 * Works out when a visit ends and, from that and the stored status, which word lists show for it.
 * Only a confirmed visit is measured against the clock; the other known statuses map to a fixed
 * word and the rest to undefined. The word then decides in `statusOrRating` whether the reviews
 * are searched for stars, so the texts act as keys as well as labels.
 */
import { RESERVATION_STATUS } from '../constants';
import { type Dayjs, dayjs } from '../dayjs';
import type { Zone } from '../timeZone';
import { type DateValue, inZone } from '../zonedDate';

export const MAX_DAYS_FOR_REVIEW = 10;
export const MAX_DAYS_FOR_REVIEW_IN_MINS = MAX_DAYS_FOR_REVIEW * 1440;
export const MAX_DAYS_FOR_REVIEW_EXTENDED = 20;
/**
 * 20 * 1440 = 28,800, in the unit `confirmedStatus` uses for the time since the end.
 */
export const MAX_DAYS_FOR_REVIEW_EXTENDED_IN_MINS = MAX_DAYS_FOR_REVIEW_EXTENDED * 1440;

export type DisplayStatus =
  'Upcoming' | 'Active' | 'Write review' | 'Past' | 'Pending' | 'Canceled' | 'Canceled by admin' | 'Expired';

interface Visit {
  date: DateValue;
  /** Hours. */
  length: number;
}

/**
 * A length of 1.5 adds 90 minutes of elapsed time, so the end is one fixed moment in every zone,
 * even if the clocks change during the visit.
 */
export const getReservationEndTime = ({ date, length }: Visit): Date =>
  dayjs(date)
    .add(length * 60, 'minute')
    .toDate();

/** The same end on the spot's wall clock, else on that of `tz`, else on the device's. */
export const reservationEndTime = (
  reservation: Visit & { spot?: { timezone?: string | null } | null },
  tz?: Zone,
): Dayjs => inZone(getReservationEndTime(reservation), reservation.spot?.timezone || tz);

const confirmedStatus = (visit: Visit, extended: boolean, now: Dayjs): DisplayStatus | undefined => {
  const end = getReservationEndTime(visit);
  // This comes first so that the lines below deal only with a visit that isn't over.
  if (now.isAfter(end)) {
    // `diff` drops part minutes: 28,800 minutes and 59 seconds after the end still allow a review,
    // 28,801 minutes don't.
    const reviewable = extended && now.diff(end, 'minute') <= MAX_DAYS_FOR_REVIEW_EXTENDED_IN_MINS;
    return reviewable ? 'Write review' : 'Past';
  }
  if (now.isBefore(visit.date)) return 'Upcoming';
  // At the exact moment of the start neither comparison holds, and there is no word.
  return now.isAfter(visit.date) ? 'Active' : undefined;
};

/** Only the guest who booked may review: for an invited one `extended` is false. */
export const getReservationStatusInfo = (
  reservation: (Visit & { status?: string | null }) | null | undefined,
  extended = true,
  now = dayjs(),
): DisplayStatus | null | undefined => {
  if (!reservation) return null;
  switch (reservation.status) {
    case RESERVATION_STATUS.CONFIRMED:
      return confirmedStatus(reservation, extended, now);
    case RESERVATION_STATUS.CANCELLED_BY.ADMIN:
      return 'Canceled by admin';
    case RESERVATION_STATUS.CANCELLED_BY.HOST:
    case RESERVATION_STATUS.CANCELLED_BY.GUEST:
      return 'Canceled';
    case RESERVATION_STATUS.CANCELLED_BY.TIMEOUT:
      return 'Expired';
    case RESERVATION_STATUS.WAITING:
      return 'Pending';
    default:
      return undefined;
  }
};

export const writeReviewStatus = (status: string | null | undefined): boolean =>
  status === 'Write review' || status === 'Past';

/** What a visit card shows: the stars of the guest's review, or else the status. */
export const statusOrRating = <Status extends string | null | undefined>(
  status: Status,
  reservation: { reviews?: { stars?: number | null; submittedAt?: string | null }[] | null },
): { rating?: number; status?: Status } => {
  // Gives false when the status rules stars out, and undefined when no review was submitted; both
  // lead to the status below.
  const review = writeReviewStatus(status) && reservation.reviews?.find(({ submittedAt }) => submittedAt);
  return review && review.stars ? { rating: review.stars } : { status };
};
