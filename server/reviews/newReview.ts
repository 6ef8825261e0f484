import type { ReviewRecord } from './records';

/** A draft, unless it says otherwise. */
export const newReview = (
  review: Pick<ReviewRecord, 'id' | 'reservationId' | 'providedById' | 'createdAt'> & Partial<ReviewRecord>,
): ReviewRecord => ({
  spotId: null,
  guestId: null,
  submittedAt: null,
  received: false,
  photos: [],
  upvotedByIds: [],
  reply: null,
  ...review,
});
