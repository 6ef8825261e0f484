import type { Review, Visit } from '@/data/operations/records';
import type { ReviewAnswers } from '@/data/operations/reviews/guestReviews';
import type { ReviewPhoto } from './reviewDraft';

/** What the steps of the wizard write: the answers as the server takes them, and what belongs to the screens. */
export interface ReviewState extends Omit<ReviewAnswers, 'stars' | 'photos'> {
  rating?: number | null;
  photos: readonly ReviewPhoto[];
}

type WrittenReview = NonNullable<Visit['reviews']>[number];

/** What a review says already. */
export const answersOf = (review: WrittenReview | undefined): ReviewAnswers =>
  review
    ? {
        comment: review.comment,
        note: review.privateComment,
        fence: review.fencingSecureEnough,
        clean: review.cleanAsExpected,
        dogs: review.dogsPresent,
        people: review.peoplePresent,
        animals: review.domesticAnimalsPresent,
      }
    : {};

/** One answer is enough. */
export const isQuestionnaireFull = ({
  fence,
  clean,
  dogs,
  people,
  animals,
}: Partial<ReviewState> | ReviewAnswers) => [fence, clean, dogs, people, animals].some(Boolean);

/** Whether the guest left five stars for the spot before: then the stars alone will do. */
export const userLeftReview = (reviews: readonly Pick<Review, 'stars' | 'submittedAt'>[] = []) =>
  reviews.some(({ stars, submittedAt }) => Number(stars) === 5 && submittedAt);

const stepsDone = (state: ReviewState) => [
  !!state.comment,
  isQuestionnaireFull(state),
  state.photos.length > 0,
  !!state.note,
];

/** Whether more than the stars would be handed in. */
export const isBegun = (state: ReviewState) => stepsDone(state).includes(true);

/** The first step that is still open. */
export const getInitialStep = (state: ReviewState, shortFlow: boolean) => {
  const afterRating = state.rating ? 1 : 0;
  if (shortFlow) return afterRating;
  const done = stepsDone(state);
  const open = done.indexOf(false);
  return afterRating + (open < 0 ? done.length : open);
};

/** The page that takes the place of the wizard after the stars alone were handed in. */
export const thankfulReviewScreen = (
  stars: number | null | undefined,
  spot?: { live?: boolean | null; guestBanned?: boolean | null } | null,
) => (stars === 5 && spot?.live && !spot.guestBanned ? 'ShareReview' : 'CompletedReview');
