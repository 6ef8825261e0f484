import { type SetStateAction, useCallback, useEffect, useRef, useState } from 'react';
import { SEARCH_FILTERS } from '@/data/client/storageKeys';
import { store } from '@/platform/store';
import { isRecord, readRouteFilter, readSearchFilter } from './readSearchFilter';
import type { SearchFilter } from './searchFilter';

/** The filters of the route, else those of the last search. */
const restore = async (params?: object) => {
  const routeFilter = readRouteFilter(params);
  if (routeFilter) return routeFilter;
  const stored: unknown = JSON.parse((await store.getItem(SEARCH_FILTERS)) ?? 'null');
  return isRecord(stored) ? readSearchFilter(stored) : undefined;
};

/**
 * What a search screen looks for. Headers, the filter sheet and sign-ins keep its operations and call them later:
 * they change the filters of that moment.
 */
export const useSearchFilter = (params?: object) => {
  const [searchFilter, setState] = useState<SearchFilter>(() => readRouteFilter(params) ?? {});
  const latest = useRef(searchFilter);

  const setSearchFilter = useCallback((change: SetStateAction<SearchFilter>) => {
    latest.current = typeof change === 'function' ? change(latest.current) : change;
    setState(latest.current);
  }, []);

  useEffect(() => {
    restore(params).then(
      (restored) => restored && setSearchFilter(restored),
      () => undefined,
    );
  }, [params, setSearchFilter]);

  // After the restore has begun: the first save must not come before it reads.
  useEffect(() => {
    void store.setItem(SEARCH_FILTERS, JSON.stringify(searchFilter));
  }, [searchFilter]);

  return { searchFilter, setSearchFilter };
};
