/*
 * Reads reservations from the host's side: the paged list with its totals, the visits going on
 * now, one reservation with its money, and two counts. Lists and counts that change with time are
 * partly polled, while a single reservation goes to the server on each opening. `VISITS_NOW` and
 * `VISITS_COUNT` keep a query together with its variables, and the hooks here read with exactly
 * these, so that others who use the same pair mean the same cached answer.
 */
import { useEffect } from 'react';
import { customTrace } from '@/data/analytics/track';
import { useQuery } from '@/data/client/graphqlClient';
import { useLoadMoreQuery } from '@/data/client/paging/useLoadMoreQuery';
import { readNow } from '@/data/client/readNow';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

/**
 * The order is by date in any case; the caller chooses only its direction. `metadata` speaks of
 * the whole list and not of the page, which is why `VISITS_COUNT` can ask for a single visit and
 * still learn the total.
 */
const PAGED_RESERVATIONS = graphql(`
  query hostReservations(
    $page: Int, $asHost: Boolean, $limit: Int, $spots: [ID!], $status: [String!],
    $from: ISO8601DateTime, $to: ISO8601DateTime, $sortOrder: SortOrder
  ) {
    reservationsPaged(
      page: $page, spots: $spots, asHost: $asHost, limit: $limit, status: $status, from: $from,
      to: $to, sortOrder: $sortOrder, sortBy: DATE
    ) {
      collection {
        id
        user {
          id nameAndInitial avatar rating reviewsCount createdAt about activeRoamcard testGroups
          memberships { active roamcardType }
        }
        guests { id nameAndInitial avatar }
        spot { id timezone price title }
        date length ends quantity status note guestNote
        reviews { id stars comment createdAt submittedAt }
        netToHost
      }
      metadata { totalCount totalEarnings totalPages currentPage }
    }
  }
`);

/**
 * Moves by `offset` and returns a bare list, unlike the paged query with its `page` and
 * `metadata`. It also has `previuosVisitsFromGuest`, which the paged one lacks.
 */
const HOST_ACTIVE_RESERVATION = graphql(`
  query hostActiveReservation(
    $offset: Int, $asHost: Boolean, $limit: Int, $spots: [ID!], $status: [String!],
    $from: ISO8601DateTime, $to: ISO8601DateTime
  ) {
    reservations(
      offset: $offset, spots: $spots, asHost: $asHost, limit: $limit, status: $status, from: $from,
      to: $to
    ) {
      id
      user {
        id firstname nameAndInitial avatar rating reviewsCount createdAt about emailVerified
        phoneNumberVerified stripeVerified
      }
      spot { id title timezone }
      date length ends quantity status previuosVisitsFromGuest
    }
  }
`);

/** A visit that goes on right now. */
export type ActiveReservation = NonNullable<ResultOf<typeof HOST_ACTIVE_RESERVATION>['reservations']>[number];

/** The host's visits of this moment. */
export const VISITS_NOW = {
  query: HOST_ACTIVE_RESERVATION,
  variables: { offset: 0, limit: 5, status: ['active'], asHost: true },
};

/** How many visits the host has had, has and will have. */
export const VISITS_COUNT = {
  query: PAGED_RESERVATIONS,
  variables: { page: 1, limit: 1, status: ['upcoming', 'active', 'past'], asHost: true },
};

export const UPCOMING_RESERVATIONS_COUNT = graphql(`
  query upcomingReservationsCount {
    upcomingReservationsCount
  }
`);

/**
 * The money follows the state of the reservation: in the tests `netToHost` goes from 9.24 to 0
 * once `fullRefund` is set. An old copy would therefore show a wrong sum.
 */
const HOST_RESERVATION = graphql(`
  query hostReservation($code: String!) {
    reservation(code: $code) {
      id
      user {
        id firstname emailVerified phoneNumberVerified stripeVerified nameAndInitial avatar rating
        reviewsCount createdAt about testGroups
      }
      spot {
        id timezone price title
        host { id }
        extras { id }
      }
      date length discountDue
      discount { code amount }
      creditsDue price ends guestNote hostNote note previuosVisitsFromGuest quantity spotId starts
      status fullRefund cancelReason totalDue updatedAt netToHost roamcardType roamcardCreditsDue
      roamcardDiscount roamcardHostDiscount fennockFee stripeFee
      reviews { id stars comment createdAt submittedAt }
      extras { title id price }
      guests { id nameAndInitial avatar }
    }
  }
`);

/**
 * The type without null; the hook below can still give undefined or the caller's fallback.
 */
export type HostReservation = NonNullable<ResultOf<typeof HOST_RESERVATION>['reservation']>;

/**
 * Milliseconds, as Apollo's `pollInterval` expects: 5 × 60 × 1000.
 */
const FIVE_MINUTES = 300_000;
const FIFTEEN_MINUTES = 900_000;

/**
 * Both the page and its `collection` may be null, so each has to be taken off before `[number]`
 * can reach one entry.
 */
export type ListedReservation = NonNullable<
  NonNullable<ResultOf<typeof PAGED_RESERVATIONS>['reservationsPaged']>['collection']
>[number];

/** The reservations of the host's spots, with their totals. */
export const useGetHostVisits = (variables: VariablesOf<typeof PAGED_RESERVATIONS>) => {
  // Counts how often the list is opened; it doesn't wait for the data.
  useEffect(() => {
    // The empty dependency list makes this once per mount, so neither polls nor new variables
    // start another trace.
    void customTrace('reservations_loading_trace').then((trace) => trace.stop());
  }, []);
  // `reservationsPaged` and `page` must match the names in the query. The list is polled while its
  // pages are kept: a host who has loaded 12 and then 9 visits still has 21 after the next poll.
  const { data, ...list } = useLoadMoreQuery(
    PAGED_RESERVATIONS,
    variables,
    'reservationsPaged',
    [variables.status, variables.from, variables.to],
    'page',
    { pollInterval: FIVE_MINUTES },
  );
  // The empty object lets this work before the first answer and when the server gives null.
  // `visits` and `metadata` are undefined then, which is not the same as an empty list.
  const { collection: visits, metadata } = data?.reservationsPaged ?? {};
  return { visits, metadata, ...list };
};

/**
 * Visits begin and end by the clock, without anything done in the app, so the list is polled. It
 * asks for five at the most, as `VISITS_NOW` sets; other variables here would make another entry
 * in the cache.
 */
export const useHostActiveReservation = () => {
  const { data, loading, error, refetch } = useQuery(VISITS_NOW.query, {
    variables: VISITS_NOW.variables,
    pollInterval: FIFTEEN_MINUTES,
  });
  return { activeReservations: data?.reservations, loading, error, refetch };
};

/**
 * One reservation with its money, read from the server on each opening; the fallback, what the caller knows of it
 * already, stands in until then. A later read that fails leaves what was loaded, and says so with `error`.
 */
export const useHostReservation = <Fallback = undefined>(
  variables: VariablesOf<typeof HOST_RESERVATION>,
  fallback?: Fallback,
) => {
  // `network-only` skips the cache when reading but still writes the answer to it, so later
  // changes to the cached reservation reach this hook too.
  const { data, previousData, loading, error, refetch } = useQuery(HOST_RESERVATION, {
    variables,
    fetchPolicy: 'network-only',
  });
  // After a failed read `data` can be empty while `previousData` still has what was loaded. It is
  // used only together with `error`: during plain loading, say after `code` has changed, the
  // fallback shows and not the reservation from before.
  const loaded = data?.reservation ?? (error && previousData?.reservation);
  return { reservation: loaded ?? fallback, loading, error, refetch };
};

/** The reservation as the server has it now; the screens that show it follow. */
export const readHostReservation = (code: string) => readNow(HOST_RESERVATION, { code });

/**
 * Shares `VISITS_COUNT`, whose limit of 1 keeps the answer small, since only the total is wanted.
 */
export const useTotalCountReservations = () => {
  const { variables } = VISITS_COUNT;
  const { data, loading, error, refetch } = useQuery(VISITS_COUNT.query, { variables });
  // 0 stands for no visits and also for no answer yet; `loading` and `error` tell which.
  return { totalCount: data?.reservationsPaged?.metadata.totalCount ?? 0, loading, error, refetch };
};

export const useUpcomingReservationsCount = () => {
  const { data, loading, error, refetch } = useQuery(UPCOMING_RESERVATIONS_COUNT, {
    pollInterval: FIVE_MINUTES,
  });
  // Here too 0 may only mean that nothing has been read, so a screen that treats 0 as none has to
  // look at `loading` first.
  return { upcomingCount: data?.upcomingReservationsCount ?? 0, loading, error, refetch };
};
