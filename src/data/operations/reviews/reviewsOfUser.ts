/*
 * Reads reviews by the people involved: those a user received as a host or as a guest, those the
 * signed-in user wrote, and how many are new. The two received lists share `useReviewPages`, which
 * pages by offset and differs only in the query and the path to its list. The other two hooks are
 * plain queries on `me`.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@/data/client/graphqlClient';
import { useLoadMoreQuery } from '@/data/client/paging/useLoadMoreQuery';
import { ReviewFor } from '@/data/schema/enumerations';
import { REVIEW_FRAGMENT } from '@/data/schema/fragments';
import { type FragmentOf, graphql, type VariablesOf } from '@/data/schema/graphql';

const USER_FROM_GUEST = graphql(
  `
    query userFromGuest($id: ID!, $offset: Int, $limit: Int) {
      user(id: $id) {
        id
        reviewsFromGuests(limit: $limit, offset: $offset) { ...Review }
      }
    }
  `,
  [REVIEW_FRAGMENT],
);

const USER = graphql(
  `
    query user($id: ID!, $limit: Int, $offset: Int) {
      user(id: $id) {
        id
        reviews(limit: $limit, offset: $offset) { ...Review }
      }
    }
  `,
  [REVIEW_FRAGMENT],
);

export const USER_REVIEWS = graphql(`
  query userReviews($id: ID!, $type: ReviewFor) {
    me {
      id
      writtenReviews(id: $id, type: $type) {
        id submittedAt stars
        spot { id }
      }
    }
  }
`);

export const NEW_REVIEWS_COUNT = graphql(`
  query newReviewsCount {
    me { id newReviewsCount }
  }
`);

/**
 * One shared array, so that a list without data keeps its identity from render to render and
 * doesn't set off effects that depend on it.
 */
const NO_REVIEWS: FragmentOf<typeof REVIEW_FRAGMENT>[] = [];

type Page = VariablesOf<typeof USER>;

/**
 * `dataPath` is the dotted place of the list in the query's result and must agree with the query:
 * `USER` puts it at `user.reviews`, `USER_FROM_GUEST` at `user.reviewsFromGuests`.
 */
const useReviewPages = <Data>(query: TypedDocumentNode<Data, Page>, variables: Page, dataPath: string) => {
  const { data, loading, error, refetch, loadNextPage, fetchingMore } = useLoadMoreQuery(
    query,
    variables,
    dataPath,
    [],
    'offset',
    { fetchPolicy: 'cache-first' },
  );
  // The data stays apart from the paging state because each caller picks its own list from it and
  // passes the rest on unchanged.
  return [data, { loading, error, refetch, loadNextPage, fetchingMore }] as const;
};

/** What guests wrote about a user as a host. */
export const useReviewsFromGuests = (variables: Page) => {
  const [data, pages] = useReviewPages(USER_FROM_GUEST, variables, 'user.reviewsFromGuests');
  return { reviews: data?.user?.reviewsFromGuests ?? NO_REVIEWS, ...pages };
};

/** What hosts wrote about a user as a guest. */
export const useReviewsFromHosts = (variables: Page) => {
  const [data, pages] = useReviewPages(USER, variables, 'user.reviews');
  return { reviews: data?.user?.reviews ?? NO_REVIEWS, ...pages };
};

/** What the signed-in user wrote about a spot. */
export const useUserReviews = (id: string) => {
  // Cached reviews are returned while the server is asked again. A missing or null list becomes
  // undefined, so a caller can tell that apart from an empty list, which means nothing was
  // written.
  const { data, loading, error, refetch } = useQuery(USER_REVIEWS, {
    variables: { id, type: ReviewFor.Spot },
    fetchPolicy: 'cache-and-network',
  });
  // Loading until the server has answered: what follows from these reviews must not change afterwards.
  return { reviews: data?.me?.writtenReviews ?? undefined, loading, error, refetch };
};

/**
 * In milliseconds: 5 × 60 × 1000.
 */
const FIVE_MINUTES = 300000;

/**
 * Asks again for as long as the component is mounted. The count is 0 until the first answer too,
 * so only `loading` and `error` tell an unknown count from none.
 */
export const useNewReviewsCount = () => {
  const { data, loading, error, refetch } = useQuery(NEW_REVIEWS_COUNT, { pollInterval: FIVE_MINUTES });
  return { newReviewsCount: data?.me?.newReviewsCount ?? 0, loading, error, refetch };
};
