import type { SearchFilter } from '@/sections/search/searchFilter';
import type { Params } from './params';

/** A filter, or the query of a search link: texts under keys such as "center.lat". */
export type SearchParams = Params<{ filter?: SearchFilter }> | Record<string, string>;

export type SearchStackParams = {
  Home: SearchParams;
  ExploreSpots: SearchParams;
};
