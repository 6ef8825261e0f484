/*
 * Lets a host review the guest of a reservation, reply to reviews and mark them as received. Both
 * review mutations go through `useTracedMutation` with `isSaved`, which can tell from the server's
 * current reservation whether what was sent has arrived. Replies use a plain mutation, and marking
 * as received names what is to be read again.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { isAsSent } from '@/data/client/lostAnswers';
import { useRefetchingMutation } from '@/data/client/refetch';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { REVIEW_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { readHostReservation } from '../bookings/hostReservations';
import { READ_AGAIN } from '../readAgain';

/**
 * Besides the text and stars it asks for `submittedAt`, because an update that carries a comment
 * also submits the review.
 */
const UPDATE_REVIEW_BY_HOST = graphql(`
  mutation updateReviewByHost($comment: String, $reservationId: ID!, $stars: Int) {
    updateReviewByHost(comment: $comment, stars: $stars, reservationId: $reservationId) {
      id stars comment createdAt submittedAt
    }
  }
`);

const SUBMIT_REVIEW_BY_HOST = graphql(`
  mutation submitReviewByHost($comment: String, $reservationId: ID!, $stars: Int) {
    submitReviewByHost(comment: $comment, stars: $stars, reservationId: $reservationId) {
      id stars comment createdAt submittedAt
    }
  }
`);

const CREATE_REPLY = graphql(`
  mutation createReply($reviewId: ID!, $text: String!) {
    createReply(reviewId: $reviewId, text: $text) { id text createdAt }
  }
`);

const REMOVE_REPLY = graphql(`
  mutation removeReply($id: ID!) {
    removeReply(id: $id) { id text createdAt }
  }
`);

/**
 * Takes many ids in one call and returns the full reviews, so the cached ones are brought up to
 * date by id.
 */
const MARK_AS_RECEIVED = graphql(
  `
    mutation markAsReceived($ids: [ID!]!) {
      receiveReview(ids: $ids) { ...Review }
    }
  `,
  [REVIEW_FRAGMENT],
);

export const VIEW_PENDING_REVIEWS = graphql(`
  mutation viewPendingReviews {
    viewPendingReviews
  }
`);

/** A comment hands the review in. */
const isSaved = async ({ reservationId, ...sent }: VariablesOf<typeof UPDATE_REVIEW_BY_HOST>) => {
  // The reservation id only serves to find the review and is kept out of the comparison. A
  // reservation without reviews counts as not saved.
  const review = (await readHostReservation(reservationId)).reviews?.[0];
  // With `{ stars: 4 }` matching stars are enough. With a comment the review must also have
  // `submittedAt`, so a stored comment on an unsubmitted review is not yet saved. A null comment
  // counts as sent, since only undefined is exempt.
  return !!review && isAsSent(review, sent) && (sent.comment === undefined || !!review.submittedAt);
};

export const useUpdateHostReview = () => {
  const [updateHostReview, { loading, error }] = useTracedMutation(
    UPDATE_REVIEW_BY_HOST,
    READ_AGAIN.reviewOfGuest,
    isSaved,
  );
  return { updateHostReview, loading, error: graphqlErrorString(error) };
};

export const useSubmitHostReview = () => {
  const [submitHostReview, { loading, error }] = useTracedMutation(
    SUBMIT_REVIEW_BY_HOST,
    READ_AGAIN.reviewOfGuest,
    isSaved,
  );
  return { submitHostReview, loading, error: graphqlErrorString(error) };
};

/**
 * The new reply isn't put into its review here, nor is a READ_AGAIN entry named: the cache gets
 * the reply's own fields and no link to it.
 */
export const useSaveReply = () => {
  const [saveReply, { loading, error }] = useMutation(CREATE_REPLY);
  return { saveReply, loading, error: graphqlErrorString(error) };
};

/**
 * Takes the id of the reply, whereas saving one takes the id of the review.
 */
export const useDeleteReply = () => {
  const [deleteReply, { loading, error }] = useMutation(REMOVE_REPLY);
  return { deleteReply, loading, error: graphqlErrorString(error) };
};

/** Marks reviews as seen by the host. */
export const useMarkAsReceived = () => {
  // The count of new reviews isn't part of the answer, so it can only fall once it is read again.
  const [reviewMark, { loading, error }] = useRefetchingMutation(MARK_AS_RECEIVED, READ_AGAIN.reviewsSeen);
  return { reviewMark, loading, error: graphqlErrorString(error) };
};
