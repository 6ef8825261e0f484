import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Visit } from '@/app/routes';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { showError } from '@/data/client/useOneAtATime';
import { within } from '@/data/client/within';
import {
  findReview,
  useCreateReview,
  useSubmitReview,
  useUpdateReview,
} from '@/data/operations/guestReviews';
import { useUserReviews } from '@/data/operations/reviewsOfUser';
import { CreatedFromReview } from '@/data/schema/createdFrom';
import { createReviewDraft } from './reviewDraft';
import { answersOf } from './reviewState';

/** An answer that takes longer counts as lost. */
const LIMIT = 30_000;

export interface ReviewStart {
  reservation: Visit;
  /** A star that was pressed before the wizard opened. */
  rating?: number;
  /** Where the review was started; a link can say anything. */
  src?: string;
}

const answered = async <Review>(request: Promise<Review | null | undefined>) => {
  const review = await within(LIMIT, request);
  if (!review) throw new Error('The answer is empty');
  return review;
};

const useReviewDraft = ({ reservation, src }: ReviewStart) => {
  const { id: reservationId, reviews } = reservation;
  const { createReview } = useCreateReview();
  const { updateReview } = useUpdateReview();
  const { submitReview } = useSubmitReview();
  const createdFrom = Object.values(CreatedFromReview).find((source) => source === src);

  const [draft] = useState(() =>
    createReviewDraft(
      {
        find: () => within(LIMIT, findReview(reservationId)),
        create: (stars) =>
          answered(
            createReview({ variables: { reservationId, stars, createdFrom } }).then(
              ({ data }) => data?.createReviewByGuest,
            ),
          ),
        update: (answers) =>
          answered(
            updateReview({ variables: { reservationId, ...answers } }).then(
              ({ data }) => data?.updateReviewByGuest,
            ),
          ),
        submit: () =>
          answered(
            submitReview({ variables: { reservationId } }).then(({ data }) => data?.submitReviewByGuest),
          ),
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
  const known = reservation.reviews?.[0];
  const draft = useReviewDraft(start);
  const { reviews, loading } = useUserReviews(reservation.spot?.id ?? '');
  const [saving, setSaving] = useState(!!rating);
  const [hasFailed, setHasFailed] = useState(false);

  const open = useEffectEvent(async () => {
    crashlyticsLog({
      screen: 'ReviewScreen',
      resId: reservation.id,
      spotId: reservation.spot?.id,
      src,
    });
    if (!rating) return;
    try {
      await draft.rate(rating);
    } catch (error) {
      setHasFailed(true);
      showError(error);
    }
    setSaving(false);
  });
  const isOpen = useRef(false);
  useEffect(() => {
    // A second review must not come of it when effects run twice.
    if (isOpen.current) return;
    isOpen.current = true;
    void open();
  }, []);

  return {
    draft,
    loading: loading || saving,
    reviews,
    initialState: {
      ...answersOf(known),
      rating: hasFailed ? known?.stars : (rating ?? known?.stars),
      photos: known?.photos ?? [],
    },
    /** The star that was pressed is lost. */
    mustRate: hasFailed,
  };
};
