import type { Review, Visit } from '@/data/operations/records';
import type { CreatedFromReview } from '@/data/schema/createdFrom';
import type { Params } from './params';

export type GuestReviewParams = {
  Review: Params<{ reservation: Visit; rating?: number; src?: CreatedFromReview }>;
  /** A link may bring a source that the app doesn't know. */
  ReviewLoader: Params<{ reservation: Visit; src?: string }>;
  CompletedReview: Params;
  ShareReview: Params<{ reservation: Visit; review: Review }>;
};
