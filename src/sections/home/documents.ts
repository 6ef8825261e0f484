/*
 * Asks in one query for the reservations that the guest may review and for the first five active
 * or upcoming ones, soonest first. The hook turns the nullable answer into two plain lists, so its
 * callers need no null checks.
 */
import { useQuery } from '@/data/client/graphqlClient';
import { graphql, type ResultOf } from '@/data/schema/graphql';

const HOME_RESERVATION_FRAGMENT = graphql(`
  fragment HomeReservation on Reservation {
    id date time length
    spot {
      id title thumbPhoto fullAddress timezone fresh live guestBanned hasBookedBefore enclosureType size
      host { id nameAndInitial avatar }
    }
    reviews {
      id
      providedBy { id }
      stars submittedAt
    }
  }
`);

export const HOME_RESERVATIONS_REVIEW = graphql(
  `
    query reservationsForHome {
      me {
        id
        reservationsForReview { ...HomeReservation }
      }
      reservationsPaged(
        limit: 5, page: 1, asHost: false, sortOrder: ASC, sortBy: DATE, status: ["active", "upcoming"]
      ) {
        metadata { currentPage }
        collection { ...HomeReservation }
      }
    }
  `,
  [HOME_RESERVATION_FRAGMENT],
);

type Answer = ResultOf<typeof HOME_RESERVATIONS_REVIEW>;
/**
 * Both lists spread the same fragment, so this one type fits the items of either.
 */
export type HomeReservation = NonNullable<NonNullable<Answer['me']>['reservationsForReview']>[number];

/**
 * One shared array keeps its identity between renders, so effects and memos that depend on an
 * empty list don't run again.
 */
const NONE: readonly HomeReservation[] = [];
const POLL_INTERVAL = 5 * 60_000;

/** The guest's next visits, and those that wait for a review, anew each time they show. */
export const useHomeReviewReservation = () => {
  const { data, loading, error, refetch } = useQuery(HOME_RESERVATIONS_REVIEW, {
    fetchPolicy: 'cache-and-network',
    pollInterval: POLL_INTERVAL,
  });
  // With data at hand loading stays false, even while a poll or refetch runs.
  return {
    homeReviews: data?.me?.reservationsForReview ?? NONE,
    homeReservations: data?.reservationsPaged?.collection ?? NONE,
    loading: loading && !data,
    error,
    refetch,
  };
};
