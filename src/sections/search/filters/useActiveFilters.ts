/*
 * Keeps a copy of the active chips beside the filter they were read from. Pressing a chip only
 * flips its mark in that copy; the search changes when `applyActiveFilters` takes the unmarked
 * types out of the current filter.
 */
import { useState } from 'react';
import type { SearchFilter } from '../searchFilter';
import { type ActiveFilter, getActiveFilters, withoutActiveFilters } from './activeFilters';

/** The filters that are on, as chips that can be marked and then taken off together. */
export const useActiveFilters = (
  searchFilter: SearchFilter,
  setSearchFilter: (change: (filter: SearchFilter) => SearchFilter) => void,
) => {
  const [marked, setMarked] = useState({ searchFilter, activeFilters: getActiveFilters(searchFilter) });
  // Set while rendering, so chips of an older filter, and their marks, don't reach the screen.
  if (marked.searchFilter !== searchFilter)
    setMarked({ searchFilter, activeFilters: getActiveFilters(searchFilter) });
  const { activeFilters } = marked;

  const onActiveFilterPress = ({ type }: ActiveFilter) =>
    setMarked((current) => ({
      ...current,
      activeFilters: current.activeFilters.map((chip) =>
        chip.type === type ? { ...chip, selected: !chip.selected } : chip,
      ),
    }));

  const applyActiveFilters = () => {
    // A marked chip gives an empty array, which `flatMap` drops.
    const unselected = activeFilters.flatMap(({ type, selected }) => (selected ? [] : type));
    setSearchFilter((filter) => withoutActiveFilters(filter, unselected));
  };

  return { activeFilters, onActiveFilterPress, applyActiveFilters };
};
