import type { ReviewAnswers } from '@/data/operations/reviews/guestReviews';

/** An answer that takes longer counts as lost. */
export const ANSWER_LIMIT = 30_000;

export interface ReviewPhoto {
  id: string;
  imageAws?: string | null;
  ordinal?: number | null;
  /** Taken out by the guest, which the server doesn't know yet. */
  _destroy?: boolean;
}

/** A review as the server answers it. */
interface SavedReview {
  id: string;
  stars?: number | null;
  submittedAt?: string | null;
  photos?: readonly ReviewPhoto[] | null;
}

interface Requests {
  /** The review of the visit as the server has it now. */
  find: () => Promise<SavedReview | undefined>;
  create: (stars: number) => Promise<SavedReview>;
  update: (answers: ReviewAnswers) => Promise<SavedReview>;
  submit: () => Promise<SavedReview>;
}

/** The texts that the preview shows. */
export type ReviewTexts = Pick<ReviewAnswers, 'comment' | 'note'>;

/** Those that the server doesn't have; an empty text is as good as none. */
const changedTexts = (texts: ReviewTexts, saved: ReviewAnswers): ReviewTexts => ({
  ...((texts.comment || '') !== (saved.comment || '') && { comment: texts.comment }),
  ...((texts.note || '') !== (saved.note || '') && { note: texts.note }),
});

/**
 * The review of one visit on its way to the server. Its requests go out one after another, so that none overtakes
 * an earlier one, and a visit never gets a second review.
 */
export const createReviewDraft = (requests: Requests, knownId?: string, knownAnswers: ReviewAnswers = {}) => {
  let reviewId = knownId;
  const saved = { ...knownAnswers };
  let lastRequest: Promise<unknown> = Promise.resolve();

  const inTurn = <Result>(request: () => Promise<Result>) => {
    const result = lastRequest.then(request);
    lastRequest = result.catch(() => undefined);
    return result;
  };

  const update = async (answers: ReviewAnswers) => {
    const review = await requests.update(answers);
    Object.assign(saved, answers);
    return review;
  };

  /** Whether the visit has a review that this phone didn't know of. */
  const adopt = async () => {
    const review = await requests.find();
    if (review?.submittedAt) throw new Error('You have already left the review');
    reviewId = review?.id;
    return !!reviewId;
  };

  const start = async (stars: number) => {
    if (!(await adopt())) {
      try {
        reviewId = (await requests.create(stars)).id;
        return;
      } catch (error) {
        // Only its answer may have got lost.
        if (!(await adopt().catch(() => false))) throw error;
      }
    }
    await update({ stars });
  };

  const sendTexts = async (texts: ReviewTexts) => {
    const changed = changedTexts(texts, saved);
    if (Object.keys(changed).length) await update(changed);
  };

  return {
    /** What the server has, as far as this phone knows. */
    saved: saved as Readonly<ReviewAnswers>,
    /** None before the first rating. */
    getReviewId: () => reviewId,
    rate: (stars: number) =>
      inTurn(async () => {
        if (reviewId) await update({ stars });
        else await start(stars);
      }),
    update: (answers: ReviewAnswers) => inTurn(() => update(answers)),
    /** The photos that the review has by now. */
    findPhotos: async () => (await requests.find())?.photos ?? [],
    /** Sends those that have changed. */
    saveTexts: (texts: ReviewTexts) => inTurn(() => sendTexts(texts)),
    /** Hands the review in, with these texts. */
    submit: (texts: ReviewTexts = saved) =>
      inTurn(async () => {
        await sendTexts(texts);
        try {
          return await requests.submit();
        } catch (error) {
          const review = await requests.find().catch(() => undefined);
          if (!review?.submittedAt) throw error;
          return review;
        }
      }),
  };
};

export type ReviewDraft = ReturnType<typeof createReviewDraft>;
