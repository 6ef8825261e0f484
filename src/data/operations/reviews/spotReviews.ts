/*
 * Reads a spot's reviews and its comments by topic, and handles the sharing link and upvotes of a
 * single review. Both lists go through `useLoadMoreQuery`: reviews page by `skip` and are polled,
 * comments page by number and always start from the server. An upvote can be sent from a hook that
 * reports its state or from a plain function that reports nothing.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { useLoadMoreQuery } from '@/data/client/paging/useLoadMoreQuery';
import { REVIEW_COMMENT_FRAGMENT, REVIEW_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

export const GET_SPOT_REVIEWS = graphql(
  `
    query getSpot($id: ID!, $first: Int, $skip: Int, $sortBy: SortBy, $sortOrder: SortOrder) {
      spot(id: $id) {
        id
        reviews(first: $first, skip: $skip, sortBy: $sortBy, sortOrder: $sortOrder) {
          ...Review
          photos { id imageAws }
        }
      }
    }
  `,
  [REVIEW_FRAGMENT],
);

/**
 * Derived from the query, so a field added there appears in the type as well. Both NonNullable
 * steps are needed, as the spot and its list can each be null.
 */
export type SpotReview = NonNullable<
  NonNullable<ResultOf<typeof GET_SPOT_REVIEWS>['spot']>['reviews']
>[number];

export const GET_SPOT_COMMENTS = graphql(
  `
    query reviewComments($id: ID!, $type: ReviewCommentEnum, $page: Int, $limit: Int) {
      spot(id: $id) {
        id
        reviewComments(type: $type, page: $page, limit: $limit) {
          collection { ...ReviewComment }
          metadata { currentPage totalCount totalPages }
        }
      }
    }
  `,
  [REVIEW_COMMENT_FRAGMENT],
);

const FACEBOOK_LINK = graphql(`
  query facebookLink($reviewId: ID!) {
    facebookLink(reviewId: $reviewId)
  }
`);

/**
 * Returns the review's id with its new state and count, which lets the cache update that review
 * wherever it is shown.
 */
const UPVOTE_REVIEW = graphql(`
  mutation upvoteReview($id: ID!) {
    upvote(id: $id) { id upvote upvotesCount }
  }
`);

/**
 * In milliseconds: 15 × 60 × 1000.
 */
const FIFTEEN_MINUTES = 900_000;
/**
 * An array of never fits a list of any item type, so reviews and comments can share it. Being a
 * constant, it is the same array on every render.
 */
const NONE: never[] = [];

/**
 * The path `spot.reviews` has to follow the shape of the query. `skip` in the variables is the
 * start of the first page.
 */
export const useSpotReview = (variables: VariablesOf<typeof GET_SPOT_REVIEWS>) => {
  const { data, ...list } = useLoadMoreQuery(
    GET_SPOT_REVIEWS,
    variables,
    'spot.reviews',
    [variables.sortBy, variables.first, variables.id],
    'skip',
    { pollInterval: FIFTEEN_MINUTES },
  );
  return { reviews: data?.spot?.reviews ?? NONE, ...list };
};

/** What guests wrote about one topic of the spot. */
export const useSpotComments = (variables: VariablesOf<typeof GET_SPOT_COMMENTS>) => {
  const { data, ...list } = useLoadMoreQuery(
    GET_SPOT_COMMENTS,
    variables,
    'spot.reviewComments',
    [variables.type, variables.page, variables.id],
    'page',
    { fetchPolicy: 'network-only' },
  );
  // The empty record lets the destructuring work while there is no data; the list then falls back
  // to empty and the total to 0.
  const { collection, metadata } = data?.spot?.reviewComments ?? {};
  return { comments: collection ?? NONE, totalComments: metadata?.totalCount ?? 0, ...list };
};

/** The address under which a review is shared. */
export const useFacebookLink = (reviewId: string) => {
  // The link is undefined while loading and after a failure, so check it before sharing.
  const { data, loading, error } = useQuery(FACEBOOK_LINK, { variables: { reviewId } });
  return { link: data?.facebookLink, loading, error };
};

export const useReviewUpvote = () => {
  const [upvote, { loading, error }] = useMutation(UPVOTE_REVIEW);
  return { upvote, loading, error: graphqlErrorString(error) };
};

/** Sends the upvote and forgets about it. */
export const upvoteReviewMutation = (id: string) => {
  // The catch keeps a failed upvote from becoming an unhandled rejection. Nothing is returned, so
  // a caller can neither wait for the upvote nor learn that it failed.
  graphqlClient.mutate({ mutation: UPVOTE_REVIEW, variables: { id } }).catch(() => undefined);
};
