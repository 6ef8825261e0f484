/*
 * Carries a guest's review of a visit from its first star to its submission. Each mutation looks
 * up the viewer's reservation, then the review that its guest wrote of it, and changes that record
 * in place. Creating has to come first, as updating and submitting refuse while there is no
 * review. `submittedAt` tells a draft from a finished review.
 */
import { arranged, type ListItem } from '../arranged';
import { ownReservation } from '../bookings/access';
import { endOf, stateOf } from '../bookings/states';
import type { Context } from '../context';
import { RefusedError } from '../refusal';
import { DAY } from '../time';
import { newReview } from './newReview';
import type { ReviewAnswers, ReviewRecord } from './records';

const REVIEW_WINDOW = 20 * DAY;

/** The viewer's review of a visit that they booked. */
const ownReview = (context: Context, reservationId: string) => {
  const reservation = ownReservation(context, reservationId);
  // The host's review of the guest has the same reservation id, so the writer must match too.
  const review = context.marketplace.reviews.find(
    ({ reservationId: id, providedById }) => id === reservation.id && providedById === reservation.userId,
  );
  return { reservation, review };
};

const startedReview = (context: Context, reservationId: string) => {
  const { review } = ownReview(context, reservationId);
  if (!review) throw new RefusedError('Please rate the visit first.');
  return review;
};

export const createReviewByGuest = (
  _: unknown,
  { reservationId, stars }: { reservationId: string; stars?: number | null },
  context: Context,
): ReviewRecord => {
  const { marketplace } = context;
  const { reservation, review } = ownReview(context, reservationId);
  const now = marketplace.now();
  if (review?.submittedAt) throw new RefusedError('You have already reviewed this visit.');
  // A draft begun earlier is taken up again, and a rating that is missing or null keeps its stars.
  if (review) return Object.assign(review, { stars: stars ?? review.stars });
  // The window limits only the beginning of a review: after a visit that ended on 1 May at noon,
  // it closes on 21 May at noon.
  if (stateOf(reservation, now) !== 'past' || now.getTime() > endOf(reservation).getTime() + REVIEW_WINDOW) {
    throw new RefusedError('This visit can’t be reviewed now.');
  }
  const created = newReview({
    id: marketplace.newId(),
    reservationId: reservation.id,
    providedById: reservation.userId,
    spotId: reservation.spotId,
    stars,
    createdAt: now.toISOString(),
  });
  marketplace.reviews.push(created);
  return created;
};

/** An answer that the request leaves out stays as it was. */
export const updateReviewByGuest = (
  _: unknown,
  {
    reservationId,
    photos,
    ...answers
  }: ReviewAnswers & { reservationId: string; photos?: ListItem[] | null },
  context: Context,
) => {
  const review = startedReview(context, reservationId);
  // `Object.assign` passes over a source that is null or undefined, so the photos stay if none are
  // sent. An answer sent as null does replace the old one.
  return Object.assign(review, answers, photos && { photos: arranged(review.photos, photos) });
};

export const submitReviewByGuest = (
  _: unknown,
  { reservationId }: { reservationId: string },
  context: Context,
) => {
  const review = startedReview(context, reservationId);
  // Submitting again keeps the time of the first submission.
  review.submittedAt ??= context.marketplace.now().toISOString();
  return review;
};
