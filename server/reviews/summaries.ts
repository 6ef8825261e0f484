import { isHostOf } from '../bookings/states';
import type { Records } from '../records';
import { find } from '../refusal';
import type { ReviewRecord } from './records';

const isSubmitted = ({ submittedAt }: ReviewRecord) => Boolean(submittedAt);

/** A review that its writer has handed in; nobody else knows of a draft. */
export const submittedReview = ({ reviews }: Records, id: string) =>
  find(reviews.filter(isSubmitted), id, 'Review');

const latestFirst = (one: ReviewRecord, other: ReviewRecord) =>
  (other.submittedAt ?? '').localeCompare(one.submittedAt ?? '');

export const reviewsOfSpot = ({ reviews }: Records, spotId: string) =>
  reviews.filter((review) => review.spotId === spotId && isSubmitted(review)).sort(latestFirst);

/** What guests said of all the spots of a host. */
export const reviewsOfHost = (marketplace: Records, hostId: string) =>
  marketplace.reviews
    .filter((review) => isSubmitted(review) && isHostOf(marketplace, hostId, review))
    .sort(latestFirst);

/** What hosts said of a guest. */
export const reviewsOfGuest = ({ reviews }: Records, guestId: string) =>
  reviews.filter((review) => review.guestId === guestId && isSubmitted(review)).sort(latestFirst);

/** The average of the stars; none without any. */
export const ratingOf = (reviews: ReviewRecord[]) => {
  const stars = reviews.flatMap((review) => review.stars ?? []);
  return stars.length ? stars.reduce((sum, count) => sum + count, 0) / stars.length : null;
};
