import { answerOrFind, filled } from '@/data/client/lostAnswers';
import { READ_AGAIN } from '@/data/operations/readAgain';
import type { ReviewAnswers } from '@/data/operations/reviews/guestReviews';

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

type Answer = Promise<SavedReview | null | undefined>;

interface Requests {
  /** The review of the visit as the server has it now. */
  find: () => Answer;
  create: (stars: number) => Answer;
  update: (answers: ReviewAnswers) => Answer;
  submit: () => Answer;
}

type ReviewTexts = Pick<ReviewAnswers, 'comment' | 'note'>;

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
    const review = await filled(requests.update(answers));
    Object.assign(saved, answers);
    return review;
  };

  /** Sends those that have changed. Until the answer is there, nobody knows which ones the server has. */
  const sendTexts = async (texts: ReviewTexts) => {
    const names = (['comment', 'note'] as const).filter(
      (name) => name in texts && texts[name] !== saved[name],
    );
    if (!names.length) return;
    names.forEach((name) => delete saved[name]);
    await update(Object.fromEntries(names.map((name) => [name, texts[name]])));
  };

  /** Goes on with a review that this phone didn't know of, if the visit has one. */
  const adopt = async (stars: number) => {
    const review = await requests.find();
    if (review?.submittedAt) throw new Error('You have already left the review');
    reviewId = review?.id;
    return reviewId ? update({ stars }) : undefined;
  };

  const start = async (stars: number) => {
    const traces = { look: () => adopt(stars), readAgain: READ_AGAIN.reviewStart };
    const review = (await adopt(stars)) ?? (await answerOrFind(requests.create(stars), traces));
    reviewId = review.id;
  };

  const findSubmitted = async () => {
    const review = await requests.find();
    return review?.submittedAt ? review : undefined;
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
    saveTexts: (texts: ReviewTexts) => inTurn(() => sendTexts(texts)),
    /** Hands the review in, with these texts. */
    submit: (texts: ReviewTexts = {}) =>
      inTurn(async () => {
        await sendTexts(texts);
        const traces = { look: findSubmitted, readAgain: READ_AGAIN.reviewSubmission };
        return answerOrFind(requests.submit(), traces);
      }),
  };
};

export type ReviewDraft = ReturnType<typeof createReviewDraft>;
