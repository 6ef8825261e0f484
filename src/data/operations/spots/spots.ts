/*
 * Reads a spot in several sizes, from the whole page down to its live status, so that a screen
 * asks for no more than it needs. The hooks unwrap `data.spot` and differ mainly in how they treat
 * a missing id and cached data. Two plain functions do the same work outside a component: one
 * reads only the cache, the other runs a query once.
 */
import { skipToken } from '@apollo/client/react';
import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { AMENITY_FRAGMENT, BASE_SPOT_FRAGMENT, EXTRA_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

/**
 * By default Apollo's cache keeps a field apart for each set of arguments. A spot read with a
 * `testCase` is therefore not the entry that `lastSeenSpot` looks up, since it passes an `id`
 * only.
 */
export const GET_SPOT = graphql(
  `
    query getSpot($id: ID!, $testCase: String) {
      spot(id: $id, testCase: $testCase) {
        id title description gptSummaryDescription tags city state stateShort fullAddress latitude
        longitude realLatitude realLongitude distanceFrom timezone thumbPhoto live inactiveWarning
        turnBackOnAt turnOffReason publishedAt lastReservationAt new top topTier risingStar
        hasBookedBefore guestBanned
        credits { available }
        globalRequiredRoamcard activeMembership offerRoamcard instantBook price minimumLength
        maximumLength maximumDogsAllowed reservationDelayTime hostPresencePreference rules instructions
        extras { ...BaseExtra }
        size sizeUnits enclosureType fenceHeight fencingType fencingDetail gaps hazards dogsPresent
        describeDogsPresent domesticAnimalsPresent describeDomesticAnimalsPresent peoplePresent
        describePeoplePresent privateEntry describePrivateEntry dogsAway peopleAway
        spotPhotos {
          id image caption
          providedBy { nameAndInitial }
          createdAt
        }
        accessPhotos {
          id image caption
          providedBy { nameAndInitial }
          createdAt
        }
        dogsAmenities { ...BaseAmenity }
        peopleAmenities { ...BaseAmenity }
        essentialAmenities { ...BaseAmenity }
        venueAmenities { ...BaseAmenity }
        rating reviewsCount reviewsWithFencingCount guestNumber cleanlinessPercentage dogsPercentage
        peoplePercentage otherAnimalsPercentage fencingPercentage
        host {
          id firstname lastInitial avatar aboutHost nameAndInitial createdAt emailVerified
          phoneNumberVerified stripeVerified
        }
      }
    }
  `,
  [EXTRA_FRAGMENT, AMENITY_FRAGMENT],
);

/** A spot with all that its page shows. */
export type SpotDetails = NonNullable<ResultOf<typeof GET_SPOT>['spot']>;

/**
 * The `id` lets Apollo's cache, by its default rule, file `live` with the same spot record that
 * the other queries read.
 */
export const SPOT_LIVE_STATUS = graphql(`
  query getSpot($id: ID!) {
    spot(id: $id) { id live }
  }
`);

const COMPACT_SPOT = graphql(`
  query compactSpot($id: ID!) {
    spot(id: $id) {
      id title city state stateShort distanceFrom rating price fullAddress live guestBanned
      host { id nameAndInitial avatar }
    }
  }
`);

const GET_BASE_SPOT = graphql(
  `
    query getBaseSpot($id: ID!) {
      spot(id: $id) { ...BaseSpot }
    }
  `,
  [BASE_SPOT_FRAGMENT],
);

/**
 * A small part of the page's query, so that the terms and credits can be read anew without loading
 * the whole spot.
 */
export const GET_MEMBERSHIP = graphql(`
  query getMembership($id: ID!) {
    spot(id: $id) {
      id activeMembership offerRoamcard
      credits { available }
    }
  }
`);

/**
 * Asks for the same photo fields as the page's query; keep the two alike if both are to be served
 * by the same cached photos.
 */
const GET_SPOT_PHOTOS = graphql(`
  query getSpotPhotos($id: ID!) {
    spot(id: $id) {
      id
      spotPhotos {
        id image caption
        providedBy { nameAndInitial }
        createdAt
      }
    }
  }
`);

/** A spot's page; the fallback, what the caller knows of the spot already, stands in until the server answers. */
export const useGetSpot = <Fallback = undefined>(
  id: string,
  options: Partial<useQuery.Options<ResultOf<typeof GET_SPOT>, VariablesOf<typeof GET_SPOT>>> = {},
  fallback?: Fallback,
) => {
  // The options are spread last: `variables` among them replace `{ id }` as a whole, so they must
  // bring the `id` themselves.
  const { data, loading, error, refetch } = useQuery(GET_SPOT, { variables: { id }, ...options });
  // With "cache-and-network" a request runs while the cached spot shows.
  return { spot: data?.spot ?? fallback, loading: loading && !data, error, refetch };
};

/** The page's data as the server told them last; nothing when this device hasn't seen all of them. */
export const lastSeenSpot = (id: string) =>
  graphqlClient.readQuery({ query: GET_SPOT, variables: { id } })?.spot;

export const useGetCompactSpot = (id?: string) => {
  // `skipToken` keeps the query from running, and `loading` stays false. An empty string counts as
  // no id too.
  const { data, loading, error, refetch } = useQuery(COMPACT_SPOT, id ? { variables: { id } } : skipToken);
  return { spot: data?.spot, loading, error, refetch };
};

export const useGetBaseSpot = (id: string) => {
  // Unlike the compact hook, this one has no skip: the query runs for whatever `id` it gets, so
  // the caller must have one.
  const { data, loading, error } = useQuery(GET_BASE_SPOT, { variables: { id } });
  return { spot: data?.spot, loading, error };
};

export const useGetSpotPhotos = (id?: string | null) => {
  // Null, undefined and an empty string all lead to `skipToken`, and `spotPhotos` is then
  // undefined.
  const { data, loading, error } = useQuery(GET_SPOT_PHOTOS, id ? { variables: { id } } : skipToken);
  return { spotPhotos: data?.spot?.spotPhotos, loading, error };
};

/** The spot's membership terms, and the credits that the guest can use there. */
export const useGetMembership = (id: string) => {
  // Cached terms show at once while the server is asked again. `loading` is true only while there
  // is nothing to show: with cached data it is false even though the request still runs.
  const { data, loading, error } = useQuery(GET_MEMBERSHIP, {
    variables: { id },
    fetchPolicy: 'cache-and-network',
  });
  return { membership: data?.spot, loading: loading && !data, error };
};

/**
 * Sets no fetch policy, so the client's default decides whether the cache may answer. It resolves
 * to Apollo's whole result, not to the spot.
 */
export const queryMembership = (id: string) =>
  graphqlClient.query({ query: GET_MEMBERSHIP, variables: { id } });
