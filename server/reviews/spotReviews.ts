/*
 * Answers what a spot shows of its reviews: the reviews themselves, sorted and cut to a part, and
 * single comments by topic. Both begin with `reviewsOfSpot` and build on its order by date.
 */
import type { Context } from '../context';
import { type PageRequest, pageOf } from '../page';
import type { SpotRecord } from '../spots/records';
import type { ReviewRecord } from './records';
import { reviewsOfSpot } from './summaries';

/** Beyond the date, by which they are sorted already. */
const SORT_KEYS: Record<string, (review: ReviewRecord) => number> = {
  // A review without stars is sorted as if it had 0.
  RATING: ({ stars }) => stars ?? 0,
  WITH_COMMENTS: ({ comment }) => (comment ? 1 : 0),
};

interface ReviewsRequest {
  first?: number | null;
  skip?: number | null;
  sortBy?: string | null;
  sortOrder?: string | null;
}

export const reviews = (
  { id }: SpotRecord,
  { first, skip, sortBy, sortOrder }: ReviewsRequest,
  { marketplace }: Context,
) => {
  // Sorted and reversed in place below, so this has to be a list of its own.
  const sorted = reviewsOfSpot(marketplace, id);
  const key = SORT_KEYS[sortBy ?? ''];
  // Swaps the operands instead of reversing the result: `sort` is stable, and a reversal would
  // turn round the dates among equal ratings.
  const isAscending = sortOrder === 'ASC';
  // Of equal ones the latest comes first either way.
  if (key) sorted.sort((one, other) => (isAscending ? key(one) - key(other) : key(other) - key(one)));
  else if (isAscending) sorted.reverse();
  // `slice` would count a negative start from the end. Skip 10 and first 5 give the indexes 10 to
  // 14.
  const from = Math.max(0, skip ?? 0);
  return sorted.slice(from, from + (first ?? sorted.length));
};

/**
 * Written out because the names don't follow from each other: `DOGS_ENCOUNTER_COMMENT` belongs to
 * `dogsEncountersComment`.
 */
const TOPICS = {
  DOGS_PRESENT_COMMENT: 'dogsPresentComment',
  DOGS_ENCOUNTER_COMMENT: 'dogsEncountersComment',
  PEOPLE_PRESENT_COMMENT: 'peoplePresentComment',
  PEOPLE_ENCOUNTER_COMMENT: 'peopleEncountersComment',
  DOMESTIC_ANIMALS_PRESENT_COMMENT: 'domesticAnimalsPresentComment',
} as const;

interface CommentsRequest extends PageRequest {
  type?: keyof typeof TOPICS | null;
}

/** What guests wrote about one topic, or about any. */
export const reviewComments = (
  spot: SpotRecord,
  { type, ...page }: CommentsRequest,
  { marketplace }: Context,
) => {
  const topics = Object.entries(TOPICS).filter(([commentType]) => !type || commentType === type);
  // One review yields a comment for each topic it has words on, so the id needs both parts, as in
  // `12 DOGS_PRESENT_COMMENT`.
  const comments = reviewsOfSpot(marketplace, spot.id).flatMap((review) =>
    topics.flatMap(([commentType, field]) =>
      review[field]
        ? {
            id: `${review.id} ${commentType}`,
            comment: review[field],
            commentType,
            submittedAt: review.submittedAt,
            spot,
            providedBy: marketplace.people.find(({ id }) => id === review.providedById),
          }
        : [],
    ),
  );
  // Paging comes last, so that a page counts comments and not reviews.
  return pageOf(comments, page);
};
