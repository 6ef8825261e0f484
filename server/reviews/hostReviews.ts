/*
 * Lets hosts review their guests, and reply to and acknowledge what guests wrote about their
 * spots. Either way the spot goes through `ownSpot` before a record changes. A host's review has
 * no separate creation: the first update makes it, and submitting runs that update before it sets
 * the time.
 */
import { findReservation, ownSpot } from '../bookings/access';
import { stateOf } from '../bookings/states';
import type { Context } from '../context';
import { RefusedError } from '../refusal';
import { newReview } from './newReview';
import type { ReviewRecord } from './records';
import { submittedReview } from './summaries';

interface HostReviewInput {
  reservationId: string;
  stars?: number | null;
  comment?: string | null;
}

/** A host's review of a guest begins with whatever is said first. */
export const updateReviewByHost = (
  _: unknown,
  { reservationId, ...answers }: HostReviewInput,
  context: Context,
): ReviewRecord => {
  const { marketplace } = context;
  const reservation = findReservation(context, reservationId);
  // The review is written in the name of the spot's host, and the same id finds it again at the
  // next update.
  const { hostId } = ownSpot(context, reservation.spotId);
  const written = marketplace.reviews.find(
    (review) => review.reservationId === reservation.id && review.providedById === hostId,
  );
  // Only fields that the request sent are in `answers`, so `stars: 4` alone leaves an earlier
  // comment in place.
  if (written) return Object.assign(written, answers);
  if (stateOf(reservation, marketplace.now()) !== 'past') {
    throw new RefusedError('You can review a guest after the visit.');
  }
  const review = newReview({
    id: marketplace.newId(),
    reservationId: reservation.id,
    providedById: hostId,
    guestId: reservation.userId,
    createdAt: marketplace.now().toISOString(),
    ...answers,
  });
  marketplace.reviews.push(review);
  return review;
};

/**
 * Stars or a comment sent along are saved first; the time is set once and kept by later calls.
 */
export const submitReviewByHost = (_: unknown, input: HostReviewInput, context: Context) => {
  const review = updateReviewByHost(null, input, context);
  review.submittedAt ??= context.marketplace.now().toISOString();
  return review;
};

/** The review, for the host of the spot that it is about. */
const reviewOfOwnSpot = (context: Context, id: string) => {
  // Looks for submitted reviews only, so a draft counts as not found even for the host it
  // concerns.
  const review = submittedReview(context.marketplace, id);
  ownSpot(context, review.spotId ?? '');
  return review;
};

export const createReply = (
  _: unknown,
  { reviewId, text }: { reviewId: string; text: string },
  context: Context,
) => {
  const { marketplace } = context;
  const review = reviewOfOwnSpot(context, reviewId);
  // A review holds one reply: a second takes the place of the first, under a new id.
  review.reply = { id: marketplace.newId(), text, createdAt: marketplace.now().toISOString() };
  return review.reply;
};

export const removeReply = (_: unknown, { id }: { id: string }, context: Context) => {
  // Replies have no list of their own, so the way to one leads through the review that holds it.
  const review = context.marketplace.reviews.find(({ reply }) => reply?.id === id);
  if (!review) throw new RefusedError('Reply not found');
  ownSpot(context, review.spotId ?? '');
  // Kept before the field is cleared, so that the removed reply can still be returned.
  const { reply } = review;
  review.reply = null;
  return reply;
};

/**
 * Throws at the first id that isn't a submitted review of the viewer's own spot. Marking a review
 * twice changes nothing, and a marked one leaves `newReviewsCount`.
 */
export const receiveReview = (_: unknown, { ids }: { ids: string[] }, context: Context) =>
  ids.map((id) => Object.assign(reviewOfOwnSpot(context, id), { received: true }));
