/*
 * Makes one handler without arguments for each key of `quickFilters`, kept as long as
 * `setSearchFilter` stays the same.
 */
import { useMemo } from 'react';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import type { SearchFilter } from '../searchFilter';
import { quickFilters } from './quickFilters';

type Name = keyof typeof quickFilters;

/** `toggleFence` and the others, each for one press. */
export const useQuickFilters = (setSearchFilter: (change: (filter: SearchFilter) => SearchFilter) => void) =>
  useMemo(() => {
    const toggle = (name: Name) => () =>
      setSearchFilter((filter) => {
        // An entry returns the changed filter with its event, so both come from the same current
        // filter.
        const [changed, event] = quickFilters[name](filter);
        trackGuestEvent(event);
        return changed;
      });
    const names = Object.keys(quickFilters) as Name[];
    return Object.fromEntries(names.map((name) => [name, toggle(name)])) as Record<Name, () => void>;
  }, [setSearchFilter]);
