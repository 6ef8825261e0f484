/*
 * Turns the filter, area, position and sort order into one request, runs it and shows the answer
 * as a list or on a map. The list draws what `useListedResults` makes of the answer, while the map
 * takes the spots as they came. When no area was set, the center that the server answers with is
 * stored and settled as the place of the search. The switch between the views lives here, but its
 * button gets its handler through the header's options. Both views work on the same results, so
 * switching asks for nothing by itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TrackEvent } from '@/data/analytics/events';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { setInitialLocation } from '@/data/device/initialLocation';
import { DEFAULT_DELTA } from '@/data/rules/constants';
import type { SortBy } from '@/data/schema/enumerations';
import { Palette } from '@/palette';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { FilterBlockLine } from '../filters/FilterBlockLine';
import { FiltersRemovalOnSearch } from '../filters/FiltersRemovalOnSearch';
import type { useActiveFilters } from '../filters/useActiveFilters';
import type { useQuickFilters } from '../filters/useQuickFilters';
import { setSearchHeaderOptions } from '../header/searchHeaderOptions';
import type { SearchFilter } from '../searchFilter';
import { EmptySearch } from './EmptySearch';
import { SearchFailure } from './SearchFailure';
import { SearchList } from './SearchList';
import { UserPositionContext } from './SearchListItem';
import { buildSearchRequest } from './searchRequest';
import { shareSearch } from './shareSearch';
import { SpotsMap } from './SpotsMap';
import type { useSearchPages } from './useSearchPages';
import type { useSearchRegion } from './useSearchRegion';
import { useListedResults } from './useListedResults';
import { useSearchReports } from './useSearchReports';
import { useSearchSpots } from './useSearchSpots';

/**
 * The types follow the hooks' return types, so a change to a hook shows up here at compile time.
 */
interface SearchScrollViewProps {
  searchFilter: SearchFilter;
  sortBy: SortBy;
  place: ReturnType<typeof useSearchRegion>;
  pages: ReturnType<typeof useSearchPages>;
  chips: ReturnType<typeof useActiveFilters>;
  quickFilters: ReturnType<typeof useQuickFilters>;
}

/** Searches, and shows the results as a list or on a map. */
export const SearchScrollView = ({
  searchFilter,
  sortBy,
  place,
  pages,
  chips,
  quickFilters,
}: SearchScrollViewProps) => {
  const navigation = useNavigation();
  const { region, settleBoundaries, userPosition } = place;
  const { openDetailPage, openAlertPage } = pages;
  // Each screen opens with the list.
  const [mapView, setMapView] = useState(false);
  const { boundaries } = region;
  // Each new request takes the list back to its top.
  const request = useMemo(
    () => buildSearchRequest({ searchFilter, boundaries, userPosition, sortBy }),
    [searchFilter, boundaries, userPosition, sortBy],
  );
  const results = useSearchSpots(request);
  const { spots, loading, error, refetch, center } = results;
  // The list takes its spots and the guest's position from this one object, so the cards and their
  // distances come from the same source.
  const listed = useListedResults({ ...results, userPosition }, [searchFilter, sortBy, region.choices]);
  useSearchReports(spots);

  // `change` works on the `mapView` of its render, so the header needs a new one after each
  // switch. From the list, where it is false, a press sets true and reports `MapView`; from the
  // map it sets false and reports `ListView`.
  useEffect(() => {
    const change = () => {
      setMapView(!mapView);
      trackGuestEvent(mapView ? TrackEvent.ListView : TrackEvent.MapView);
    };
    setSearchHeaderOptions(navigation, { mapView, setMapView: change });
  }, [navigation, mapView]);

  // Before an answer there is no center, and the empty object leaves both undefined. As plain
  // numbers they also keep the effect below from running again for a new object with the same
  // coordinates.
  const { latitude, longitude } = center ?? {};
  useEffect(() => {
    // An area that the guest, a link or an earlier answer has set takes precedence over the
    // server's center.
    if (boundaries || !latitude || !longitude) return;
    // The server chose where to search.
    setInitialLocation({ latitude, longitude, ...DEFAULT_DELTA });
    settleBoundaries({ lat: latitude, lng: longitude });
  }, [boundaries, latitude, longitude, settleBoundaries]);

  // Made anew when the filter, the area or its name changes, so the link always tells of the
  // search on screen.
  const share = useCallback(
    () => void shareSearch(searchFilter, boundaries, region.place),
    [searchFilter, boundaries, region.place],
  );

  // Keys count here, not values: `{ openNow: false }` is a filter too, and its search ends with
  // the block that removes filters.
  const end = Object.keys(searchFilter).length ? (
    <FiltersRemovalOnSearch
      activeFilters={chips.activeFilters}
      onActiveFilterPress={chips.onActiveFilterPress}
      applyFilters={chips.applyActiveFilters}
      openAlertPage={openAlertPage}
    />
  ) : (
    <EmptySearch openAlertPage={openAlertPage} />
  );

  return (
    <View style={[styles.screen, mapView && headerShadowStyle]}>
      <FilterBlockLine
        {...quickFilters}
        filter={searchFilter}
        openFiltersScreen={pages.openFiltersScreen}
        onShareButtonPress={share}
      />
      {mapView ? (
        <>
          <SpotsMap
            spots={spots}
            loading={loading}
            region={region}
            updateBoundaries={place.updateBoundaries}
            currentPosition={place.currentPosition}
            setPosition={place.setPosition}
            getUserPosition={() => void place.getCurrentPosition()}
            openDetailPage={openDetailPage}
          />
          {error && !spots.length && !loading && (
            <SearchFailure onRetryPress={() => void refetch()} style={styles.overMap} />
          )}
        </>
      ) : (
        <UserPositionContext value={listed.userPosition}>
          <SearchList request={request} results={listed} openDetailPage={openDetailPage} end={end} />
        </UserPositionContext>
      )}
    </View>
  );
};

/**
 * The failure over the map starts at 64 points, as the list's content does, which keeps it clear
 * of the filter bar's 48.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  overMap: { position: 'absolute', top: 64, alignSelf: 'center', borderRadius: 8 },
});
