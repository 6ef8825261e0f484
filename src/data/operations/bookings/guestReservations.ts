/*
 * Reads visits from the guest's side: a list that grows by pages, one visit in full or in brief,
 * and a count of earlier visits to a spot. The hooks follow Apollo's cache and rename the query's
 * fields for the screens, while `readVisit` and `queryVisitBefore` serve code that needs one
 * answer outside of drawing. How each treats a missing answer differs: a visit may fall back on
 * what the caller knows, the others give undefined.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { useLoadMoreQuery } from '@/data/client/paging/useLoadMoreQuery';
import { readNow } from '@/data/client/readNow';
import {
  BASE_SPOT_FRAGMENT,
  EXTRA_FRAGMENT,
  RESERVATION_NO_SPOT_FRAGMENT,
  VISIT_REVIEW_FRAGMENT,
} from '@/data/schema/fragments';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

/**
 * The tests single out this operation by its name, `ReservationList`, so a new name has to be
 * given there too.
 */
export const RESERVATIONS_QUERY = graphql(
  `
    query ReservationList(
      $offset: Int, $asHost: Boolean, $limit: Int, $spots: [ID!], $status: [String!],
      $from: ISO8601DateTime, $to: ISO8601DateTime
    ) {
      reservations(
        offset: $offset, spots: $spots, asHost: $asHost, limit: $limit, status: $status, from: $from,
        to: $to
      ) {
        id
        user { id nameAndInitial }
        spot {
          id timezone live guestBanned price title thumbPhoto minimumLength enclosureType
          host { id nameAndInitial }
        }
        quantity date length time status fullRefund
        reviews { ...VisitReview }
      }
    }
  `,
  [VISIT_REVIEW_FRAGMENT],
);

/**
 * `extras` stands here twice, under the reservation and under its spot. Both use the same
 * fragment, so the types won't tell when one is taken for the other.
 */
export const RESERVATION_QUERY = graphql(
  `
    query reservation($code: String!) {
      reservation(code: $code) {
        ...ReservationNoSpot fullRefund
        extras { ...BaseExtra }
        guests { id nameAndInitial avatar }
        spot {
          ...BaseSpot notReviewed allPhotos
          host {
            id avatar firstname nameAndInitial createdAt about aboutHost emailVerified
            phoneNumberVerified stripeVerified
          }
          street city fresh country fullAddress minimumLength maximumDogsAllowed reservationDelayTime
          hostPresencePreference
          venueAmenities { name component }
          guestBanned rules
          spotPhotos { id image }
          accessPhotos {
            id image caption
            providedBy { nameAndInitial }
            createdAt
          }
          extras { ...BaseExtra }
        }
      }
    }
  `,
  [RESERVATION_NO_SPOT_FRAGMENT, EXTRA_FRAGMENT, BASE_SPOT_FRAGMENT],
);

/**
 * A brief form of `RESERVATION_QUERY` for places that need neither the host nor the address. A
 * field added there doesn't appear here.
 */
const BASE_RESERVATION = graphql(`
  query baseReservation($code: String!) {
    reservation(code: $code) {
      id
      spot { id timezone price title thumbPhoto minimumLength }
      quantity date length time
    }
  }
`);

/**
 * Asks for ids alone because the answer is only counted. The fixed limit caps that count: 25
 * visits would come back as 10.
 */
const HAS_SPOT_RESERVATION = graphql(`
  query hasSpotReservation($spots: [ID!], $from: ISO8601DateTime, $to: ISO8601DateTime) {
    reservations(spots: $spots, limit: 10, offset: 0, status: [], from: $from, to: $to) { id }
  }
`);

/**
 * Derived from the query, so it follows when fields are added or removed; null, for a visit that
 * isn't there, is taken off.
 */
export type GuestReservation = NonNullable<ResultOf<typeof RESERVATION_QUERY>['reservation']>;

/** The visits that the signed-in user booked or was invited to. */
export const useGetVisits = (variables: VariablesOf<typeof RESERVATIONS_QUERY>) => {
  // `reservations` names the field with the list and `offset` the variable that moves it on, so
  // both must match the query. Status and the two times are passed once more by themselves; the
  // tests switch the status and find the earlier list kept.
  const { data, ...list } = useLoadMoreQuery(
    RESERVATIONS_QUERY,
    variables,
    'reservations',
    [variables.status, variables.from, variables.to],
    'offset',
  );
  return { visits: data?.reservations, ...list };
};

/** One visit by its code or id. The fallback, what the caller knows of it already, stands in until it is there. */
export const useGetReservation = <Fallback = undefined>(
  code: string,
  fallback?: Fallback,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) => {
  // With `cache-first` a visit that the cache holds in full costs no request. A caller that needs
  // the server's present state has to pass another policy.
  const { data, loading, error, refetch } = useQuery(RESERVATION_QUERY, { variables: { code }, fetchPolicy });
  // `??` also replaces null, so the fallback stays when the server knows no such visit or the
  // request fails. `loading` and `error` tell these cases apart.
  return { reservation: data?.reservation ?? fallback, loading, error, refetch };
};

/** The visit as the server has it now; the screens that show it follow. */
export const readVisit = (code: string) => readNow(RESERVATION_QUERY, { code });

/**
 * There is no fallback here: `reservation` is undefined until the answer is there, and null when
 * the server gives none.
 */
export const useBaseReservation = (code: string) => {
  const { data, loading, error } = useQuery(BASE_RESERVATION, { variables: { code } });
  return { reservation: data?.reservation, loading, error };
};

/**
 * The same question as `useVisitBefore` for code that isn't a component. It resolves to Apollo's
 * whole result, not to a count, and a bound that is left out is sent as null.
 */
export const queryVisitBefore = (spotId: string, from: string | null = null, to: string | null = null) =>
  graphqlClient.query({ query: HAS_SPOT_RESERVATION, variables: { spots: [spotId], from, to } });

/** How often the user visited the spot in that time, as far as ten; none before the answer. */
export const useVisitBefore = (spotId: string, from: string | null = null, to: string | null = null) => {
  const { data, loading, error } = useQuery(HAS_SPOT_RESERVATION, {
    variables: { spots: [spotId], from, to },
  });
  // Undefined means not known, because the answer is still on its way or failed; 0 means no visit.
  // Treating both alike would call a guest new too early.
  return { visitsCount: data?.reservations?.length, loading, error };
};
