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
  comment?: string | null;
  privateComment?: string | null;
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

/** What the preview shows. */
interface ShownReview extends ReviewTexts {
  photos: readonly ReviewPhoto[];
}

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
  let isHandedIn = false;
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

  /** Lost answers and other devices may have left something on the server that isn't shown here. */
  const bringInLine = async ({ photos, ...texts }: ShownReview) => {
    const { comment, privateComment: note, ...review } = await filled(requests.find());
    const unseen = review.photos?.filter(({ id }) => photos.every((photo) => photo.id !== id));
    const changes = {
      ...changedTexts(texts, { comment, note }),
      ...(unseen?.length && { photos: unseen.map(({ id }) => ({ id, _destroy: true })) }),
    };
    if (!review.submittedAt && Object.keys(changes).length) await update(changes);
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
    /** Makes an uploaded photo part of the review, unless that was handed in without it meanwhile. */
    addPhoto: <Photo>(create: () => Promise<Photo>) =>
      inTurn(async () => (isHandedIn ? undefined : create())),
    /** Sends those that have changed. */
    saveTexts: (texts: ReviewTexts) =>
      inTurn(async () => {
        const changed = changedTexts(texts, saved);
        if (Object.keys(changed).length) await update(changed);
      }),
    /** Hands the review in, as it is shown. */
    submit: (shown?: ShownReview) =>
      inTurn(async () => {
        if (shown) await bringInLine(shown);
        const traces = { look: findSubmitted, readAgain: READ_AGAIN.reviewSubmission };
        const review = await answerOrFind(requests.submit(), traces);
        isHandedIn = true;
        return review;
      }),
  };
};

export type ReviewDraft = ReturnType<typeof createReviewDraft>;
