import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { useRefetchingMutation } from '@/data/client/refetch';
import { REVIEW_FRAGMENT } from '@/data/schema/fragments';
import { graphql } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';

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

export const useUpdateHostReview = () => {
  const [updateHostReview, { loading, error }] = useRefetchingMutation(
    UPDATE_REVIEW_BY_HOST,
    READ_AGAIN.reviewOfGuest,
  );
  return { updateHostReview, loading, error: graphqlErrorString(error) };
};

export const useSubmitHostReview = () => {
  const [submitHostReview, { loading, error }] = useRefetchingMutation(
    SUBMIT_REVIEW_BY_HOST,
    READ_AGAIN.reviewOfGuest,
  );
  return { submitHostReview, loading, error: graphqlErrorString(error) };
};

export const useSaveReply = () => {
  const [saveReply, { loading, error }] = useMutation(CREATE_REPLY);
  return { saveReply, loading, error: graphqlErrorString(error) };
};

export const useDeleteReply = () => {
  const [deleteReply, { loading, error }] = useMutation(REMOVE_REPLY);
  return { deleteReply, loading, error: graphqlErrorString(error) };
};

/** Marks reviews as seen by the host. */
export const useMarkAsReceived = () => {
  const [reviewMark, { loading, error }] = useRefetchingMutation(MARK_AS_RECEIVED, READ_AGAIN.reviewsSeen);
  return { reviewMark, loading, error: graphqlErrorString(error) };
};
