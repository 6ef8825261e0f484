import { graphqlClient } from '@/data/client/graphqlClient';
import { graphql } from '@/data/schema/graphql';
import { buildSearchRequest, type Search } from './searchRequest';

const SPOTS_COUNT = graphql(`
  query getSpotsCount(
    $bounds: BoundsInputObject, $filtersNew: FiltersInputObject, $center: CoordinatesInputObject,
    $withDistanceFrom: CoordinatesInputObject
  ) {
    spotsPagedWithBox(
      bounds: $bounds, filtersNew: $filtersNew, center: $center, withDistanceFrom: $withDistanceFrom,
      page: 1, limit: 1
    ) {
      spots {
        metadata { totalCount }
      }
    }
  }
`);

/** How many spots a search would find. In the cache the answer would stand for the search's own first page. */
export const countSpots = async (search: Search) => {
  const { bounds, filtersNew, center, withDistanceFrom } = buildSearchRequest(search);
  const { data } = await graphqlClient.query({
    query: SPOTS_COUNT,
    variables: { bounds, filtersNew, center, withDistanceFrom },
    fetchPolicy: 'no-cache',
  });
  return data?.spotsPagedWithBox?.spots?.metadata.totalCount;
};
