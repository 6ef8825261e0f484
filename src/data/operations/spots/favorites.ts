import type { ApolloCache, Reference } from '@apollo/client';
import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { BASE_SPOT_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

export const GET_FAV_SPOTS = graphql(
  `
    query favoriteSpots($filters: FiltersInputObject) {
      favoriteSpots(filters: $filters) { ...BaseSpot allPhotos }
    }
  `,
  [BASE_SPOT_FRAGMENT],
);

export const ADD_FAV_SPOT = graphql(`
  mutation addFavoriteSpot($id: ID!) {
    addSpotToFavorites(id: $id) { id }
  }
`);

export const REMOVE_FAV_SPOT = graphql(`
  mutation removeFavoriteSpot($id: ID!) {
    removeSpotFromFavorites(id: $id) { id }
  }
`);

/**
 * With filters the cache may be wrong by now: others book too. A query keeps its last variables when it gets none, so
 * no filter is an empty record.
 */
export const useGetFavorites = (variables: VariablesOf<typeof GET_FAV_SPOTS> = {}) => {
  const { data, loading, error, refetch } = useQuery(GET_FAV_SPOTS, {
    variables,
    fetchPolicy: variables.filters ? 'cache-and-network' : 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  return { spots: data?.favoriteSpots, loading: loading && !data, error, refetch };
};

/** Spots of which the cache may know more than the id. */
const spotOf = (id: string) => ({ __typename: 'Spot', id });

/**
 * Puts the server's answer to an addition or a removal, the whole new list, into every cached list of favourites.
 * From a filtered one it only takes the spots that are none any more, and adds the new one until the list is fetched
 * again.
 */
export const updateFavorites = (
  cache: ApolloCache,
  { data }: { data?: Partial<ResultOf<typeof ADD_FAV_SPOT> & ResultOf<typeof REMOVE_FAV_SPOT>> | null },
  { variables }: { variables?: { id: string } },
) => {
  const favorites = (data?.addSpotToFavorites ?? data?.removeSpotFromFavorites)?.map(({ id }) => id);
  if (!favorites) return;
  cache.modify({
    fields: {
      favoriteSpots: (listed: unknown, { toReference, readField, storeFieldName }) => {
        const listedIds = (listed as Reference[]).map((spot) => readField('id', spot));
        const isShown = (id: string) => id === variables?.id || listedIds.includes(id);
        const shown = storeFieldName.includes('"filters"') ? favorites.filter(isShown) : favorites;
        return shown.map((id) => toReference(spotOf(id)));
      },
    },
  });
};

/** Adds a spot to the favourites, where it shows at once. Done when the addition is on its way. */
export const likeSportMutation = async (id: string) => {
  const { data } = await graphqlClient.query({ query: GET_FAV_SPOTS });
  const others = (data?.favoriteSpots ?? []).filter((spot) => spot.id !== id);
  graphqlClient
    .mutate({
      mutation: ADD_FAV_SPOT,
      variables: { id },
      optimisticResponse: { addSpotToFavorites: [...others, { id }].map((spot) => spotOf(spot.id)) },
      update: updateFavorites,
      // Where the cache doesn't know all that a view shows of the spot, that view asks the server.
      onQueryUpdated: (_, { complete }) => !complete || undefined,
    })
    // The lists have gone back to what they were; nobody is told.
    .catch(() => undefined);
};
