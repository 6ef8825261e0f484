/*
 * Turns the answer of the home page request into rows of spots, with the memberships banner
 * between the first row and the others. The parent owns the request and passes it in, so this
 * component only reads its state and can ask for a retry. Rows without spots are left out, and
 * pressing a card, its booking button or "more" navigates from here.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { getCurrentUserPosition } from '@/data/device/position';
import { currentGuest } from '@/data/operations/people/currentGuest';
import type { Home, useHomePage } from '@/data/operations/home';
import type { Spot } from '@/data/operations/records';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { openCheckoutRoamcard } from '@/flows/membership-offer/openCheckoutRoamcard';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import type { MapPoint } from '@/platform/maps/types';
import { SearchFailure } from '@/sections/search/results/SearchFailure';
import { SpotRow, type SpotRowProps } from '@/sections/spot-cards/SpotRow';
import { ActiveMembershipsBanner } from './ActiveMembershipsBanner';

/** For the distances; without it the spots show none. */
const useUsersPosition = () => {
  const [position, setPosition] = useState<MapPoint>();
  useEffect(() => {
    // A refusal or an error is swallowed on purpose: the position stays undefined and the rows are
    // drawn all the same.
    getCurrentUserPosition().then(setPosition, () => undefined);
  }, []);
  return position;
};

interface HomeRowsProps {
  homePage: ReturnType<typeof useHomePage>;
  /**
   * Holds back the two lower rows only; "Visit again" appears as soon as its spots are there.
   */
  isWaiting: boolean;
  explore: () => void;
}

/** The spots that the server picks for this guest. */
export const HomeRows = ({ homePage, isWaiting, explore }: HomeRowsProps) => {
  const { home, loading, error, refetch } = homePage;
  const navigation = useNavigation<GuestScreenProps<'GuestTabs'>['navigation']>();
  const usersPosition = useUsersPosition();
  // They push down what lies below.
  useWaitAfter(loading);

  // Kept the same between renders, like `book` below, so that the rows don't get a new handler
  // each time.
  const openSpot = useCallback(
    (spot: Spot) => navigation.navigate('SpotDetails', { screen: 'SpotDetailsScreen', params: { spot } }),
    [navigation],
  );
  const book = useCallback(
    (spot: Spot) => openCheckoutRoamcard(navigation, currentGuest(), spot, CreatedFrom.AppHome),
    [navigation],
  );
  const openMemberships = () =>
    navigation.navigate('SpotMembership', { screen: 'MembershipAllSubscriptions' });

  // `!!` turns a missing or empty list into false, which React skips; a bare length of 0 would be
  // drawn as a text outside of a text component. `more` is spread last, so it can replace the
  // default `onMorePress`.
  const row = (title: string, spots: Home['newSpotsAround'] | undefined, more?: Partial<SpotRowProps>) =>
    !!spots?.length && (
      <SpotRow
        title={title}
        spots={spots}
        usersPosition={usersPosition}
        onCardPress={openSpot}
        onMorePress={explore}
        {...more}
      />
    );

  // The failure is shown only when there is nothing else to show: after a failed refetch, spots
  // that were read before stay.
  return (
    <View style={styles.rows}>
      {error && !home && <SearchFailure onRetryPress={() => void refetch()} />}
      {row('Visit again', home?.visitAgainSpots, {
        onBookPress: book,
        // Takes the place of `explore` for this row and opens the guest's visits instead.
        onMorePress: () => navigation.navigate('GuestTabs', { screen: 'Visits' }),
      })}
      <ActiveMembershipsBanner onPress={openMemberships} />
      {!isWaiting && row('New spots!', home?.newSpotsAround)}
      {!isWaiting && row('Other spots you may like', home?.otherSpotsYouMayLike)}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { gap: 32, marginBottom: 32 },
});
