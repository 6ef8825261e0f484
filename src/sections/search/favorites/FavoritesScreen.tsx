/*
 * Lists the guest's favourite spots, narrowed by a filter that lives in this screen's state. The
 * filter becomes the variables of useGetFavorites, and the form receives both the filter and its
 * setter as navigation parameters, so it writes its result straight back here. While there are no
 * spots, a spinner, a failure with a retry or a message takes their place, and the footer stays
 * away.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { currentGuest } from '@/data/operations/people/currentGuest';
import type { AvailableTime, Spot } from '@/data/operations/records';
import { useGetFavorites } from '@/data/operations/spots/favorites';
import { CARD_MARGINS } from '@/data/rules/measures';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import { Palette } from '@/palette';
import { SpotListItem } from '@/sections/spot-cards/SpotListItem';
import { Spinner } from '@/ui/feedback/Spinner';
import { PageTitle } from '@/ui/text/PageTitle';
import { CARD_PICTURE } from '../results/SearchListItem';
import { SearchFailure } from '../results/SearchFailure';
import { favoritesVariables, isFiltered } from './favoritesFilter';
import { FavoritesFooter } from './FavoritesFooter';
import { FilterLine } from './FilterLine';
import { NoFavorites } from './NoFavorites';

type FavoriteSpot = NonNullable<ReturnType<typeof useGetFavorites>['spots']>[number];

/**
 * One shared array, so the list gets the same data on each render while there are no spots. A
 * fresh [] would look like a change every time.
 */
const NONE: readonly FavoriteSpot[] = [];

const keyOf = ({ id }: FavoriteSpot) => id;

/** The guest's favourite spots, or those of them that are free at some time. */
export const FavoritesScreen = ({ navigation }: GuestScreenProps<'FavoritesScreen'>) => {
  const { bottom } = useSafeAreaInsets();
  const [filter, setFilter] = useState<Partial<AvailableTime>>({});
  // An empty filter gives undefined variables, which asks for the favourites without any condition
  // on time.
  const { spots, loading, error, refetch } = useGetFavorites(favoritesVariables(filter));
  const favorites = spots ?? NONE;
  useWaitAfter(favorites.length);

  // Made anew on each render, so the form starts from the filter as it is now. The header button
  // and the filter line both use it.
  const openFilter = () =>
    navigation.navigate('Modals', { screen: 'AvailabilityForm', params: { filter, setFilter } });
  useHeaderParams({ onFilterPress: openFilter });

  // Stays the same function as long as navigation does, and so does renderItem, which depends on
  // it.
  const openSpot = useCallback(
    (spot: Spot) => {
      crashlyticsLog(`open spot from favorite id: ${spot.id}`);
      navigation.navigate('SpotDetails', { screen: 'SpotDetailsScreen', params: { spot } });
    },
    [navigation],
  );
  // The guest is read from the cache at the moment of the press. One with at least one reservation
  // goes to ExploreSpots; one without, or no known guest, goes to Home.
  const explore = () =>
    navigation.navigate('Guest', {
      screen: 'GuestTabs',
      params: {
        screen: 'Explore',
        params: { screen: currentGuest()?.reservations?.length ? 'ExploreSpots' : 'Home' },
      },
    });

  const renderItem = useCallback(
    ({ item }: { item: FavoriteSpot }) => (
      <SpotListItem
        spot={item}
        onPress={openSpot}
        carouselMode
        showGradientHeader
        imageStyle={CARD_PICTURE}
        style={styles.card}
      />
    ),
    [openSpot],
  );

  // The order matters: loading and failure are ruled out first, so that "no favourites" is said
  // only of an answer that really was empty.
  const inPlaceOfSpots = (): ReactNode => {
    if (loading) return <Spinner />;
    if (error) return <SearchFailure onRetryPress={() => void refetch()} />;
    return <NoFavorites isFiltered={isFiltered(filter)} onExplorePress={explore} />;
  };

  // The empty component shows only while data has no entries, so spots that are at hand stay
  // visible during a further request. A windowSize of 7 keeps about three screen heights of cards
  // rendered above and below the visible one. The bottom padding adds the safe area inset to 24,
  // which keeps the end of the list clear of it.
  return (
    <FlatList
      data={favorites}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={3}
      windowSize={7}
      ListHeaderComponent={
        <View style={styles.top}>
          <PageTitle>My Favorites</PageTitle>
          {isFiltered(filter) && <FilterLine filter={filter} onPress={openFilter} />}
        </View>
      }
      ListEmptyComponent={<View style={styles.empty}>{inPlaceOfSpots()}</View>}
      ListFooterComponent={
        <FavoritesFooter hasFavorites={favorites.length > 0} openSpot={openSpot} explore={explore} />
      }
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
    />
  );
};

/**
 * With flexGrow the content fills the screen even when it is short, which gives the empty block a
 * height to centre in.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1 },
  top: { margin: CARD_MARGINS },
  card: { marginHorizontal: CARD_MARGINS, marginBottom: 32 },
  // In the upper two thirds.
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: CARD_MARGINS, paddingBottom: '50%' },
});
