import { type SetStateAction, useCallback, useEffect, useRef, useState } from 'react';
import { keepFilter, lastFilter, readLastFilter } from './lastFilter';
import { readRouteFilter } from './readSearchFilter';
import type { SearchFilter } from './searchFilter';

/** The filters of the route, else those of the last search. */
const restore = async (params?: object) => readRouteFilter(params) ?? readLastFilter();

/**
 * What a search screen looks for. Headers, the filter sheet and sign-ins keep its operations and call them later:
 * they change the filters of that moment.
 */
export const useSearchFilter = (params?: object) => {
  const [searchFilter, setState] = useState(() => readRouteFilter(params) ?? lastFilter());
  const latest = useRef(searchFilter);

  const setSearchFilter = useCallback((change: SetStateAction<SearchFilter>) => {
    latest.current = typeof change === 'function' ? change(latest.current) : change;
    setState(latest.current);
  }, []);

  useEffect(() => {
    restore(params).then(setSearchFilter, () => undefined);
  }, [params, setSearchFilter]);

  // After the restore has begun: the first save must not come before it reads.
  useEffect(() => {
    void keepFilter(searchFilter);
  }, [searchFilter]);

  return { searchFilter, setSearchFilter };
};
