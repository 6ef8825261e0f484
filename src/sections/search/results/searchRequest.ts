/*
 * Turns a search into the variables of the paged spots query. A box becomes `bounds`, a point
 * becomes `center`, and without a place neither is sent, which leaves the choice to the server.
 * The place has a function of its own because a shared link needs that part without the rest.
 */
import { SEATTLE } from '@/data/rules/constants';
import type { SortBy } from '@/data/schema/enumerations';
import type { VariablesOf } from '@/data/schema/graphql';
import type { SPOTS_PAGED_WITH_BOX_QUERY } from '../documents';
import type { SearchFilter } from '../searchFilter';
import type { Boundaries } from './mapRegions';

export type SearchVariables = VariablesOf<typeof SPOTS_PAGED_WITH_BOX_QUERY>;

/** Where the guest is, as far as that is known. */
export interface UserPosition {
  latitude: number | null;
  longitude: number | null;
}

export interface Search {
  searchFilter: SearchFilter;
  boundaries: Boundaries;
  userPosition: UserPosition;
  sortBy: SortBy;
}

/** The box or the point to search; a side that is missing or 0 is Seattle's. */
export const placeToSearch = (boundaries: Boundaries): Pick<SearchVariables, 'bounds' | 'center'> => {
  if (!boundaries) return {};
  if ('ne' in boundaries) return { bounds: boundaries };
  const { lat, lng } = boundaries;
  return { center: { lat: lat || SEATTLE.latitude, lng: lng || SEATTLE.longitude } };
};

export const buildSearchRequest = ({ searchFilter, boundaries, userPosition, sortBy }: Search) => {
  const { latitude, longitude } = userPosition;
  // While either coordinate of the guest is null or 0, the spread adds nothing and
  // `withDistanceFrom` is left out altogether. The request is for the first 30 spots.
  const variables: SearchVariables = {
    ...placeToSearch(boundaries),
    ...(latitude && longitude && { withDistanceFrom: { lat: latitude, lng: longitude } }),
    filtersNew: searchFilter,
    sortBy,
    page: 1,
    limit: 30,
    testCase: null,
  };
  return variables;
};
