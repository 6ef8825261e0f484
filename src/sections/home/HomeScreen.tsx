/*
 * Puts the guest's home screen together: a greeting, a search bar that sticks to the top, the
 * carousel, the rows of spots and links to more searches. It owns the home page request and hands
 * it to `HomeRows`, together with one waiting flag that also covers the reading of the user. The
 * scroll position lives in an animated value that the scroll view writes and `ExploreBar` reads,
 * so scrolling needs no render. The lower part is left out of the first render.
 */
import { useDeferredValue, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SearchStackParams } from '@/app/routes/search';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useHomePage } from '@/data/operations/home';
import { CARD_MARGINS } from '@/data/rules/measures';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { useFortyCreditMaxTest } from '@/data/test-groups/useFortyCreditMaxTest';
import { RoamcardBaner } from '@/flows/membership-offer/RoamcardBaner';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { Spinner } from '@/ui/feedback/Spinner';
import { Divider } from '@/ui/layout/Divider';
import { PageTitle } from '@/ui/text/PageTitle';
import { SocialMediaWidget } from '@/ui/touchables/SocialMediaWidget';
import { GuestCarousel } from './carousel/GuestCarousel';
import { CommonHomeComponent } from './CommonHomeComponent';
import { ExploreBar } from './ExploreBar';
import { HomeRows } from './HomeRows';
import { SpotTypeLinks } from './SpotTypeLinks';

/** Where a guest begins who has booked before. */
export const HomeScreen = ({ navigation }: GuestScreenProps<'Home', SearchStackParams>) => {
  const { user, loading: isReadingUser } = useGetUser();
  const homePage = useHomePage();
  // One flag for both requests, so there is a single spinner and the lower rows don't appear
  // before the user is known.
  const isWaiting = homePage.loading || isReadingUser;
  // What lies below the first spots is drawn after them.
  const hasBegun = useDeferredValue(true, false);
  // Made once by the initializer and kept in state: a new value on a later render would cut the
  // bar off from the scroll position.
  const [scrolled] = useState(() => new Animated.Value(0));
  useFortyCreditMaxTest();
  useOpeningReport({ event: TrackEvent.Home, view: 'home_view', amplitude: 'homeview' });

  // `push` opens a new search screen even if one is already in the stack.
  const explore = () => navigation.push('ExploreSpots');
  const openMembershipOffer = () =>
    navigation.navigate('Roamcard', {
      createdFrom: CreatedFrom.AppHome,
      source: CreatedFromMembership.AppHome,
    });

  // The sticky index 1 is the place of `ExploreBar` among the direct children. A child put in
  // before it, or a title that is left out, would make another one stick; that is why all the rest
  // shares one `View`. The native driver runs the fade off the JavaScript thread, which the web
  // doesn't have, so there the events are handled in JavaScript.
  return (
    <Animated.ScrollView
      stickyHeaderIndices={[1]}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
        useNativeDriver: os !== 'web',
      })}
      scrollEventThrottle={16}
      style={styles.screen}
    >
      <PageTitle style={styles.title}>Happy Vevuzez{user?.firstname ? `, ${user.firstname}!` : ''}</PageTitle>
      <ExploreBar scrolled={scrolled} onPress={explore} />
      <View>
        <Divider margin={{ bottom: 24 }} />
        {isWaiting && (
          <View style={styles.waiting}>
            <Spinner />
          </View>
        )}
        {!user?.activeRoamcard && (
          <RoamcardBaner
            isCarousel
            hasRoamcardTrial={user?.hasRoamcardTrial}
            onOpenPress={openMembershipOffer}
          />
        )}
        <GuestCarousel />
        <HomeRows homePage={homePage} isWaiting={isWaiting || !hasBegun} explore={explore} />
        {hasBegun && (
          <>
            <SpotTypeLinks onPress={(filter) => navigation.push('ExploreSpots', { filter })} />
            <CommonHomeComponent />
            {!isWaiting && <SocialMediaWidget style={styles.social} />}
          </>
        )}
      </View>
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  title: { marginTop: 24, marginHorizontal: CARD_MARGINS },
  waiting: { marginBottom: 24 },
  social: { marginHorizontal: CARD_MARGINS, marginBottom: 32 },
});
