import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { MAX_DAYS_FOR_REVIEW_EXTENDED, MAX_MIN_FOR_COMMENT, RESERVATION_STATUS } from '../constants';
import { dayjs } from '../dayjs';
import { getReservationEndTime } from './visitTimes';

interface Visit {
  /** The start. */
  date: string;
  /** Hours. */
  length: number;
  status?: string | null;
}

/** How a host reads a visit. Guests read other words. */
export type HostVisitStatus = 'Confirmed' | 'Active' | 'Past' | 'Canceled';

const { CONFIRMED, WAITING, CANCELLED_BY } = RESERVATION_STATUS;
const CANCELED: readonly (string | null | undefined)[] = [...Object.values(CANCELLED_BY), WAITING];

export const reservationStatus = (
  reservation: Visit | null | undefined,
  now = dayjs(),
): HostVisitStatus | undefined => {
  if (!reservation) return 'Past';
  const { date, status } = reservation;
  if (CANCELED.includes(status)) return 'Canceled';
  if (status !== CONFIRMED) return undefined;
  if (now.isAfter(getReservationEndTime(reservation))) return 'Past';
  return now.isAfter(date) ? 'Active' : 'Confirmed';
};

/** Whether the host may still review the guest. */
export const hostCanAddReview = (reservation?: Pick<Visit, 'date'> | null, now = new Date()) =>
  !!reservation?.date && differenceInDays(now, reservation.date) < MAX_DAYS_FOR_REVIEW_EXTENDED;

/** Whether the host may still change the review just written. */
export const hostCanEditReview = (review?: { createdAt?: string | null } | null, now = new Date()) =>
  !!review?.createdAt && differenceInMinutes(now, review.createdAt) < MAX_MIN_FOR_COMMENT;
