import { initialLocation } from '@/data/device/initialLocation';
import { SortBy } from '@/data/schema/enumerations';
import { SPOTS_PAGED_WITH_BOX_QUERY } from '../documents';
import { readLastFilter } from '../lastFilter';
import { pointOf } from './mapRegions';
import { buildSearchRequest } from './searchRequest';

/** What the search asks when the app opens on it. */
export const firstSearch = async () => ({
  query: SPOTS_PAGED_WITH_BOX_QUERY,
  variables: buildSearchRequest({
    searchFilter: await readLastFilter(),
    boundaries: pointOf(initialLocation()),
    userPosition: { latitude: null, longitude: null },
    sortBy: SortBy.Relevance,
  }),
});
