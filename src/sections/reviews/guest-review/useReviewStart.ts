import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { showError } from '@/data/client/useOneAtATime';
import type { Visit } from '@/data/operations/records';
import {
  findReview,
  useCreateReview,
  useSubmitReview,
  useUpdateReview,
} from '@/data/operations/reviews/guestReviews';
import { useUserReviews } from '@/data/operations/reviews/reviewsOfUser';
import { CreatedFromReview } from '@/data/schema/createdFrom';
import { createReviewDraft } from './reviewDraft';
import { answersOf } from './reviewState';

export interface ReviewStart {
  reservation: Visit;
  /** A star that was pressed before the wizard opened. */
  rating?: number;
  /** Where the review was started; a link can say anything. */
  src?: string;
}

const useReviewDraft = ({ reservation, src }: ReviewStart) => {
  const { id: reservationId, reviews } = reservation;
  const { createReview } = useCreateReview();
  const { updateReview } = useUpdateReview();
  const { submitReview } = useSubmitReview();
  const createdFrom = Object.values(CreatedFromReview).find((source) => source === src);

  const [draft] = useState(() =>
    createReviewDraft(
      {
        find: () => findReview(reservationId),
        create: async (stars) => {
          const { data } = await createReview({ variables: { reservationId, stars, createdFrom } });
          return data?.createReviewByGuest;
        },
        update: async (answers) => {
          const { data } = await updateReview({ variables: { reservationId, ...answers } });
          return data?.updateReviewByGuest;
        },
        submit: async () => (await submitReview({ variables: { reservationId } })).data?.submitReviewByGuest,
      },
      reviews?.[0]?.id,
      answersOf(reviews?.[0]),
    ),
  );
  return draft;
};

/** What the wizard has to know before its first step: the guest's other reviews, and that a star is saved. */
export const useReviewStart = (start: ReviewStart) => {
  const { reservation, rating, src } = start;
  const { id, spot } = reservation;
  const known = reservation.reviews?.[0];
  const draft = useReviewDraft(start);
  const { reviews, loading } = useUserReviews(spot?.id ?? '');

  useEffect(() => {
    crashlyticsLog({ screen: 'ReviewScreen', resId: id, spotId: spot?.id, src });
  }, [id, spot?.id, src]);

  const [outcome, setOutcome] = useState<{ rating: number; isSaved: boolean }>();
  const save = useEffectEvent(async (stars: number) => {
    try {
      await draft.rate(stars);
      setOutcome({ rating: stars, isSaved: true });
    } catch (error) {
      setOutcome({ rating: stars, isSaved: false });
      await showError(error);
    }
  });
  // Each star is sent once, also when effects run twice. A second one may be pressed while the wizard slides in.
  const sent = useRef<number>(undefined);
  useEffect(() => {
    if (!rating || sent.current === rating) return;
    sent.current = rating;
    void save(rating);
  }, [rating]);
  const hasFailed = outcome?.isSaved === false;

  return {
    draft,
    loading: loading || (!!rating && outcome?.rating !== rating),
    reviews,
    initialState: {
      ...answersOf(known),
      rating: (!hasFailed && rating) || known?.stars,
      photos: known?.photos ?? [],
    },
    /** The star that was pressed is lost. */
    mustRate: hasFailed,
  };
};
