/*
 * Runs the paged query for a search and flattens its answer into the spots, their total and the
 * centre of the server's box, renamed to the map's latitude and longitude.
 */
import { useEffect } from 'react';
import { useLoadMoreQuery } from '@/data/client/paging/useLoadMoreQuery';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';
import { type FoundSpot, SPOTS_PAGED_WITH_BOX_QUERY } from '../documents';
import type { SearchVariables } from './searchRequest';

/**
 * One shared array, since `useListedResults` compares `spots` by identity and sets state on a
 * difference: a fresh `[]` at each render could keep it rendering.
 */
const NONE: readonly FoundSpot[] = [];

/** The spots of a search, page by page. */
export const useSearchSpots = (variables: SearchVariables) => {
  const { filtersNew, center, bounds, withDistanceFrom, sortBy } = variables;
  const { data, error, loading, fetchingMore, loadNextPage, refetch } = useLoadMoreQuery(
    SPOTS_PAGED_WITH_BOX_QUERY,
    variables,
    'spotsPagedWithBox',
    [filtersNew, center, bounds, withDistanceFrom, sortBy],
    'spotsPage',
  );
  const { spots, box } = data?.spotsPagedWithBox ?? {};

  useEffect(() => showErrorDevEnv(error, 'search-spot'), [error]);

  return {
    spots: spots?.collection ?? NONE,
    totalSpots: spots?.metadata.totalCount,
    center: box?.center && { latitude: box.center.lat, longitude: box.center.lng },
    loading,
    fetchingMore,
    loadNextPage,
    error,
    refetch,
  };
};
