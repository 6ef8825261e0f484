/*
 * Joins the hooks that hold the filters, the sort order and the area of a search, and hands their
 * values to `SearchScrollView`, which makes the requests. The quick filters, the chips, the header
 * and the pages opened from here share one filter setter, so a change from one of them reaches the
 * others through a new render. The header isn't a child of this screen: an effect passes it its
 * values through the navigation.
 */
import { useCallback, useEffect, useState } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { SortBy } from '@/data/schema/enumerations';
import { useActiveFilters } from '../filters/useActiveFilters';
import { useQuickFilters } from '../filters/useQuickFilters';
import { setSearchHeaderOptions } from '../header/searchHeaderOptions';
import { countFilters } from '../searchFilter';
import { useSearchFilter } from '../useSearchFilter';
import { SearchScrollView } from './SearchScrollView';
import { useSearchPages } from './useSearchPages';
import { useSearchRegion } from './useSearchRegion';

const Search = ({ navigation, route }: GuestScreenProps<'Search'>) => {
  const { searchFilter, setSearchFilter } = useSearchFilter(route.params);
  const [sortBy, setSortBy] = useState<SortBy>(SortBy.Relevance);
  const place = useSearchRegion(route.params);
  const { updateBoundaries, region, setupCurrentPosition } = place;
  const quickFilters = useQuickFilters(setSearchFilter);
  const chips = useActiveFilters(searchFilter, setSearchFilter);
  const pages = useSearchPages(navigation, {
    searchFilter,
    setSearchFilter,
    sortBy,
    setSortBy,
    ...place,
  });
  const { openFiltersScreen, openAlertPage } = pages;

  useOpeningReport({ event: TrackEvent.Search, view: 'search_view', amplitude: 'searchview' });
  useEffect(() => crashlyticsLog('Search'), []);

  // Kept the same between renders because the effect below depends on it. A new function each time
  // would set the header's options on every render.
  const setLocation = useCallback(
    (point: { lat: number; lng: number }, name: string) => updateBoundaries(point, true, name),
    [updateBoundaries],
  );

  // The header knows only what the last run gave it, so each value it uses has to be among the
  // dependencies, or it would go on with an old filter or place.
  useEffect(() => {
    setSearchHeaderOptions(navigation, {
      searchFilter,
      setSearchFilter,
      filtersApply: countFilters(searchFilter),
      onFilterPress: openFiltersScreen,
      onNotificationPress: openAlertPage,
      place: region.place,
      setLocation,
      setupCurrentPosition,
    });
  }, [
    navigation,
    searchFilter,
    setSearchFilter,
    openFiltersScreen,
    openAlertPage,
    region.place,
    setLocation,
    setupCurrentPosition,
  ]);

  return (
    <SearchScrollView
      searchFilter={searchFilter}
      sortBy={sortBy}
      place={place}
      pages={pages}
      chips={chips}
      quickFilters={quickFilters}
    />
  );
};

/**
 * Where guests find spots. Its header and the filter sheet change the search through what it hands them. Beneath
 * another search, which a link opened, it waits until it shows: both remember their filters in the same place.
 */
export const SearchScreen = (props: GuestScreenProps<'Search'>) => {
  const { navigation } = props;
  // A screen that has focus when it mounts searches at once. The value never goes back to false,
  // so a search keeps its state while another page covers it.
  const [hasShown, setHasShown] = useState(() => navigation.isFocused());
  useEffect(() => navigation.addListener('focus', () => setHasShown(true)), [navigation]);
  return hasShown && <Search {...props} />;
};
