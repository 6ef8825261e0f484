/*
 * Joins the review mutations to the schema and answers the fields that reviews, spots,
 * reservations and people show of them. Records resolve their plain fields by themselves, so the
 * field resolvers here look up, count, reshape or withhold. Counts and ratings aren't stored but
 * worked out from the records at each request. Two flags carry state from a mutation to a later
 * count: `received` on a review and `reviewReminderSeen` on a reservation.
 */
import type { ReservationRecord } from '../bookings/records';
import { isHostOf } from '../bookings/states';
import { type Context, signedIn } from '../context';
import type { PersonRecord } from '../people/records';
import { find } from '../refusal';
import { createReviewByGuest, submitReviewByGuest, updateReviewByGuest } from './guestReviews';
import {
  createReply,
  receiveReview,
  removeReply,
  submitReviewByHost,
  updateReviewByHost,
} from './hostReviews';
import type { ReviewRecord } from './records';
import { guestsToReview, visitsToReview } from './reminders';
import { reviewComments, reviews } from './spotReviews';
import { ratingOf, reviewsOfGuest, reviewsOfHost, submittedReview } from './summaries';

interface ListRequest {
  limit?: number | null;
  offset?: number | null;
}

/**
 * Offset 10 and limit 5 give the items from index 10 to 14. Without a limit the end may lie beyond
 * the list, which `slice` allows, so the whole rest is returned.
 */
const part = (list: ReviewRecord[], { limit, offset }: ListRequest) =>
  list.slice(offset ?? 0, (offset ?? 0) + (limit ?? list.length));

/**
 * Works as a switch: one call adds the viewer's vote, the next takes it back.
 */
const upvote = (_: unknown, { id }: { id: string }, context: Context) => {
  const { id: viewerId } = signedIn(context);
  const review = submittedReview(context.marketplace, id);
  const others = review.upvotedByIds.filter((voterId) => voterId !== viewerId);
  // Equal lengths mean that the viewer wasn't among the voters. From `['1', '2']`, viewer 2 makes
  // `['1']` and viewer 3 makes `['1', '2', '3']`, so nobody is counted twice.
  review.upvotedByIds = others.length === review.upvotedByIds.length ? [...others, viewerId] : others;
  return review;
};

export const reviewResolvers = {
  Query: {
    // The id alone would do for the address; the lookup is there so that a draft gets no link.
    facebookLink: (_: unknown, { reviewId }: { reviewId: string }, { marketplace }: Context) =>
      `${marketplace.site}/reviews/${submittedReview(marketplace, reviewId).id}`,
  },
  Mutation: {
    createReviewByGuest,
    updateReviewByGuest,
    submitReviewByGuest,
    updateReviewByHost,
    submitReviewByHost,
    createReply,
    removeReply,
    receiveReview,
    upvote,
    // Brings `pendingReviewsCount` to 0 without taking the visits off the host's list. The flag
    // belongs to the single reservation, so a visit that ends later is counted again.
    viewPendingReviews: (_: unknown, __: unknown, context: Context) => {
      for (const reservation of guestsToReview(context.marketplace, signedIn(context).id)) {
        reservation.reviewReminderSeen = true;
      }
      return true;
    },
  },

  Review: {
    providedBy: ({ providedById }: ReviewRecord, _: unknown, { marketplace }: Context) =>
      find(marketplace.people, providedById),
    // A host's review of a guest has no spot; the null is passed on, where `find` would throw.
    spot: ({ spotId }: ReviewRecord, _: unknown, { marketplace }: Context) =>
      spotId && find(marketplace.spots, spotId),
    /** A note to the host. */
    privateComment: (review: ReviewRecord, _: unknown, { marketplace, viewer }: Context) =>
      review.providedById === viewer?.id || isHostOf(marketplace, viewer?.id, review)
        ? review.privateComment
        : null,
    // The order of the list is the only record of a photo's place, so the ordinal is counted
    // afresh from 0.
    photos: ({ photos }: ReviewRecord) =>
      photos.map((photo, ordinal) => ({ ...photo, imageAws: photo.image, ordinal })),
    upvote: ({ upvotedByIds }: ReviewRecord, _: unknown, { viewer }: Context) =>
      upvotedByIds.includes(viewer?.id ?? ''),
    upvotesCount: ({ upvotedByIds }: ReviewRecord) => upvotedByIds.length,
  },
  Spot: { reviews, reviewComments },
  Reservation: {
    /** The viewer's own: of the spot for the guest who booked, of the guest for the host. */
    reviews: ({ id }: ReservationRecord, _: unknown, { marketplace, viewer }: Context) =>
      marketplace.reviews.filter(
        ({ reservationId, providedById }) => reservationId === id && providedById === viewer?.id,
      ),
  },
  User: {
    reviews: ({ id }: PersonRecord, request: ListRequest, { marketplace }: Context) =>
      part(reviewsOfGuest(marketplace, id), request),
    // Counts the whole list, whatever limit and offset `reviews` was asked with, so a client can
    // tell whether more follow.
    reviewsCount: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      reviewsOfGuest(marketplace, id).length,
    rating: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      ratingOf(reviewsOfGuest(marketplace, id)),
    reviewsFromGuests: ({ id }: PersonRecord, request: ListRequest, { marketplace }: Context) =>
      part(reviewsOfHost(marketplace, id), request),
    reviewsFromGuestsCount: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      reviewsOfHost(marketplace, id).length,
    ratingFromGuests: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      ratingOf(reviewsOfHost(marketplace, id)),
    // Goes down as the host acknowledges reviews through `receiveReview`.
    newReviewsCount: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      reviewsOfHost(marketplace, id).filter(({ received }) => !received).length,
    pendingReviewsCount: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      guestsToReview(marketplace, id).filter(({ reviewReminderSeen }) => !reviewReminderSeen).length,
    // Here the person is the guest, whereas `pendingReviewsCount` sees them as host. A visit with
    // a mere draft stays on the list, as only a submitted review removes it.
    reservationsForReview: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      visitsToReview(marketplace, id),
    // The id means a guest if the type is `USER` and a spot otherwise, so `writtenReviews(id:
    // 101)` finds reviews of spot 101. Drafts are included, which is why this field must stay out
    // of the open profile fields in `keepPrivate`.
    writtenReviews: (
      person: PersonRecord,
      { id, type }: { id: string; type?: string | null },
      { marketplace }: Context,
    ) =>
      marketplace.reviews.filter(
        ({ providedById, spotId, guestId }) =>
          providedById === person.id && (type === 'USER' ? guestId : spotId) === id,
      ),
  },
};
