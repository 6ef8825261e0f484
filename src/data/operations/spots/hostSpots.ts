import { useMemo } from 'react';
import { requestError } from '@/data/client/errors';
import { useQuery } from '@/data/client/graphqlClient';
import { readNow } from '@/data/client/readNow';
import { DISCOUNT_FRAGMENT, HOST_SPOT_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf } from '@/data/schema/graphql';

export const HOST_SPOTS = graphql(
  `
    query hostSpots {
      me {
        id
        spots {
          id title thumbPhoto updatedAt live top risingStar publishedAt city state stateShort
          distanceFrom inactiveWarning
          photos { id }
          dogsAmenities { name }
          essentialAmenities { name }
          peopleAmenities { name }
          enclosureType size reviewsCount rating price sizeUnits timezone
          discounts { ...Discount oneOff onlyFirstTime }
          promoDiscount { ...Discount }
          activeMembership offerRoamcard repeatScore guestNumber cleanlinessPercentage dogsPercentage
          peoplePercentage otherAnimalsPercentage fencingPercentage
          extras { id }
        }
      }
    }
  `,
  [DISCOUNT_FRAGMENT],
);

export type HostSpotSummary = NonNullable<NonNullable<ResultOf<typeof HOST_SPOTS>['me']>['spots']>[number];

const NO_SPOTS: HostSpotSummary[] = [];

const HOST_SPOT = graphql(
  `
    query hostSpot($id: ID!) {
      spot(id: $id) {
        host { id }
        ...HostSpot
      }
    }
  `,
  [HOST_SPOT_FRAGMENT],
);

/** A spot with all that its host edits. */
export type HostSpot = NonNullable<ResultOf<typeof HOST_SPOT>['spot']>;

// An answer that is on its way already may be older than a change.
const ANEW = { fetchPolicy: 'network-only', context: { queryDeduplication: false } } as const;

/** What reads the spot again; a failure leaves what the screens show. */
export const hostSpot = (id: string) => ({ query: HOST_SPOT, variables: { id } });

/** Reads the spot from the server; the screens that show it follow. */
export const readHostSpot = (id: string) => readNow(HOST_SPOT, { id });

/** Reads the host's spots from the server; the screens that show them follow. */
export const readHostSpots = async () => (await readNow(HOST_SPOTS)).spots ?? NO_SPOTS;

/** The spot that the host has begun and not published. */
export const findDraft = async () => (await readHostSpots()).find(({ publishedAt }) => !publishedAt);

const HOST_ANALYTICS = graphql(`
  query compactSpot($id: ID!) {
    spot(id: $id) {
      id
      dailyViews { date views }
      guestSources { source count }
    }
  }
`);

/** The signed-in host's spots, drafts included. */
export const useHostSpots = () => {
  const { data, loading, error, refetch } = useQuery(HOST_SPOTS);
  const spots = data?.me?.spots ?? NO_SPOTS;
  const publishedSpots = useMemo(() => spots.filter(({ publishedAt }) => publishedAt), [spots]);
  return { spots, publishedSpots, loading, error, refetch };
};

/**
 * One spot for its host; nothing is asked without an id. With the error policy "ignore" an answer with errors counts
 * for what it holds, with "none" it is a failure; a request without an answer always is.
 */
export const useGetHostSpot = <Fallback = undefined>(
  id: string,
  fallback?: Fallback,
  errorPolicy: 'ignore' | 'none' = 'ignore',
) => {
  const ignoresErrors = errorPolicy === 'ignore';
  const { data, loading, error, refetch } = useQuery(HOST_SPOT, {
    variables: { id },
    skip: !id,
    // The client's own "ignore" hides a missing answer too.
    errorPolicy: ignoresErrors ? 'all' : 'none',
  });
  const isIgnored = ignoresErrors && requestError(error).graphQLErrors;
  return {
    spot: data?.spot ?? (fallback as Fallback),
    error: isIgnored ? undefined : error,
    loading,
    refetch,
  };
};

/**
 * The spot as the server has it now, for a form: a remembered record would be saved over what the host has changed on
 * another device.
 */
export const useSpotToEdit = (id: string) => {
  const { data, error, refetch } = useQuery(HOST_SPOT, { variables: { id }, ...ANEW });
  return { spot: data?.spot ?? undefined, error, refetch };
};

/** Nothing is asked without an id. */
export const useGetHostAnalytics = (id: string) => {
  const { data, loading, error, refetch } = useQuery(HOST_ANALYTICS, { variables: { id }, skip: !id });
  const { dailyViews, guestSources } = data?.spot ?? {};
  return { dailyViews, guestSources, loading, error, refetch };
};
