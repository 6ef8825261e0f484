/*
 * Gives the search screen three callbacks that open a spot or its photos, the filter sheet and the
 * alert page. Photos and alerts need a guest, so without one `signInFirst` is handed the step that
 * would have run at once. Details and filters open for anybody. The filter sheet gets the setters
 * and a way to count, so it can work on the state of the search behind it.
 */
import { type Dispatch, type SetStateAction, useCallback, useEffect, useRef } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { currentGuest } from '@/data/operations/people/currentGuest';
import type { MapRegion } from '@/data/rules/mapRegion';
import { CreatedFrom } from '@/data/schema/createdFrom';
import type { SortBy } from '@/data/schema/enumerations';
import { openCheckoutRoamcard } from '@/flows/membership-offer/openCheckoutRoamcard';
import { signInFirst } from '@/flows/sign-in/signInFirst';
import type { FoundSpot } from '../documents';
import type { SearchFilter } from '../searchFilter';
import { countSpots } from './countSpots';
import type { SearchRegion } from './mapRegions';
import type { UserPosition } from './searchRequest';

interface Search {
  searchFilter: SearchFilter;
  setSearchFilter: Dispatch<SetStateAction<SearchFilter>>;
  sortBy: SortBy;
  setSortBy: (sortBy: SortBy) => void;
  currentPosition: MapRegion;
  region: SearchRegion;
  userPosition: UserPosition;
}

/** The screens that open from the search. */
export const useSearchPages = (
  navigation: GuestScreenProps<'Search'>['navigation'],
  {
    searchFilter,
    setSearchFilter,
    sortBy,
    setSortBy,
    currentPosition,
    region: { boundaries },
    userPosition,
  }: Search,
) => {
  // The search may still find out where the guest is while the filter sheet is open.
  const place = useRef({ boundaries, userPosition });
  // The sheet keeps the `countSpots` that it was opened with; through the ref that old function
  // still finds the newest place.
  useEffect(() => {
    place.current = { boundaries, userPosition };
  }, [boundaries, userPosition]);

  const openDetailPage = useCallback(
    (spot: FoundSpot, imageIndex = 0) => {
      // Without an index, as from a marker on the map, or with the first image, the details open.
      // A later image opens the photos at that index.
      if (!imageIndex) {
        navigation.navigate('SpotDetails', { screen: 'SpotDetailsScreen', params: { spot } });
        return;
      }
      // Reads the guest when the button is pressed, since somebody may have signed in on the way
      // to the photos.
      const onBookPress = () => openCheckoutRoamcard(navigation, currentGuest(), spot, CreatedFrom.AppSearch);
      const openPhotos = () =>
        navigation.navigate('SpotDetails', {
          screen: 'PhotosList',
          params: { spot, imageIndex, isTest: true, images: null, onBookPress },
        });
      if (currentGuest()) openPhotos();
      else signInFirst(navigation, CreatedFrom.AppSearch, openPhotos);
    },
    [navigation],
  );

  const openFiltersScreen = useCallback(
    () =>
      navigation.navigate('Modals', {
        screen: 'SearchFilter',
        params: {
          searchFilter,
          setSearchFilter,
          sortBy,
          setSortBy,
          // The filter is the one that the sheet passes in, not the `searchFilter` that is applied
          // now.
          countSpots: (filter) => countSpots({ ...place.current, searchFilter: filter, sortBy }),
        },
      }),
    [navigation, searchFilter, setSearchFilter, sortBy, setSortBy],
  );

  const openAlertPage = useCallback(() => {
    // `currentGuest()` is read again in here, because after a sign-in there is a guest whose alert
    // wasn't known before. What goes along as `userPosition` is where the map was sent last.
    const open = () =>
      navigation.navigate('SearchNotification', {
        spotAlert: currentGuest()?.spotAlert,
        userPosition: currentPosition,
        searchFilter,
      });
    if (currentGuest()) open();
    else signInFirst(navigation, CreatedFrom.BottomSearchApp, open);
  }, [navigation, currentPosition, searchFilter]);

  return { openDetailPage, openFiltersScreen, openAlertPage };
};
