/*
 * Chooses the rows of the host's home from the state of the spots and gives each row its
 * destination. No spots gives one row, spots without a published one another, and a published spot
 * opens the full menu. The rows in `menuRows` only draw; navigation and most of the counts are
 * settled here.
 */
import { useNavigation } from '@react-navigation/native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { useUpcomingReservationsCount } from '@/data/operations/bookings/hostReservations';
import type { HostSpotSummary, useHostSpots } from '@/data/operations/spots/hostSpots';
import { useNewReviewsCount } from '@/data/operations/reviews/reviewsOfUser';
import { Divider } from '@/ui/layout/Divider';
import { Text } from '@/ui/text/Text';
import {
  AddSpot,
  Analytics,
  Calendar,
  Community,
  CompleteSpot,
  Extras,
  MarketingTips,
  Mentors,
  Messages,
  Reviews,
  Spots,
  Visits,
} from './menuRows';

interface HostMenuProps {
  /**
   * May be missing; the reviews count then goes without the pending ones.
   */
  user?: CurrentUser;
  hostSpots: ReturnType<typeof useHostSpots>;
}

/** Where a host goes from home. Until a spot is published that is only one place. */
export const HostMenu = ({ user, hostSpots }: HostMenuProps) => {
  const navigation = useNavigation<HostScreenProps<'HostDashboard'>['navigation']>();
  // Both counts are read before the early returns below, because hooks must run in the same order
  // at every render.
  const { newReviewsCount } = useNewReviewsCount();
  const { upcomingCount } = useUpcomingReservationsCount();
  const { spots, publishedSpots, refetch } = hostSpots;
  const [first] = spots;
  // Handed to the screens that may change the spots, so that the menu can move on to its next
  // state afterwards. A failed refetch is swallowed.
  const onBack = () => void refetch().catch(() => undefined);

  // An empty list means that the host has no spot: `HostDashboardScreen` shows a spinner or a
  // failure in place of this menu while the answer is missing.
  if (!first) return <AddSpot onPress={() => navigation.push('PublishSpot', { onBack })} />;
  // The first spot is the one to complete, even when several are unpublished.
  if (!publishedSpots.length)
    return <CompleteSpot onPress={() => navigation.push('PublishSpot', { spot: first, onBack })} />;

  const manage = (spot: HostSpotSummary) =>
    navigation.navigate('SpotEdit', { screen: 'SpotEditDashboard', params: { spot } });
  // Reviews adds two counts: 3 new and 2 pending give a badge of 5. The mentor row needs at least
  // one spot marked `top`, and brings its own divider so that none is left over without it. Spots
  // gets two numbers: of 3 spots with 2 published and 1 of those live, `count` is 3 and
  // `spotsCount` is 1. A host with a single spot skips the list and goes straight to its editor.
  return (
    <>
      {/* The tabs by their navigator: this page also stands above them. */}
      <Visits
        count={upcomingCount}
        onPress={() => navigation.navigate('HostTabs', { screen: 'Reservations' })}
      />
      <Divider />
      <Messages onPress={() => navigation.navigate('HostTabs', { screen: 'Chat' })} />
      <Divider />
      <Reviews
        count={newReviewsCount + (user?.pendingReviewsCount ?? 0)}
        onPress={() => navigation.navigate('HostReviewsTest', { spots: publishedSpots })}
      />
      <Divider />
      <Calendar
        onPress={() =>
          navigation.navigate('HostCalendar', { screen: 'HostCalendar', params: { spots: publishedSpots } })
        }
      />
      <Divider />
      <Analytics onPress={() => navigation.navigate('HostAnalytics')} />
      <Divider />
      <Community onPress={() => navigation.navigate('Community')} />
      <Divider />
      {spots.some(({ top }) => top) && (
        <>
          <Mentors onPress={() => navigation.navigate('HostMentor')} />
          <Divider />
        </>
      )}
      <MarketingTips onPress={() => navigation.navigate('MarketingTips')} />
      <Text role="heading" size="s2" family="SemiBold" color="mediumGray" margin={{ top: 32, bottom: 8 }}>
        Manage
      </Text>
      <Spots
        count={spots.length}
        spotsCount={publishedSpots.filter(({ live }) => live).length}
        onPress={() => (spots.length === 1 ? manage(first) : navigation.push('HostSpots'))}
      />
      <Divider />
      <Extras onPress={() => navigation.push('HostWebView', { path: 'host_account/extras', onBack })} />
    </>
  );
};
