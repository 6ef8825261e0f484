/*
 * Lists a guest's memberships as cards in a carousel, under a headline that counts them. The list
 * is read again when the screen opens, and `overviewOf` turns it into what is shown: the cards, a
 * placeholder for a guest without the plan, or a banner when there is nothing. Cards lead to
 * managing a membership, banner and placeholder to the sign-up. A guest who arrives from a
 * cancellation brings the cancelled membership in the route's params and can be asked for feedback
 * over the list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestMembershipParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { send } from '@/data/analytics/send';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { type Membership, useGetMemberships } from '@/data/operations/memberships/memberships';
import { useGetUser } from '@/data/operations/people/currentUser';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { useFortyCreditMaxTest } from '@/data/test-groups/useFortyCreditMaxTest';
import { RoamcardBaner } from '@/flows/membership-offer/RoamcardBaner';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Carousel } from '@/ui/carousel/Carousel';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { hasLiveStatus } from '../plans';
import { RoamcardCancelFeedbackModal } from '../RoamcardCancelFeedbackModal';
import { openExplore } from '../ways';
import { MembershipCard } from './MembershipCard';
import { overviewOf } from './overviewOf';
import { RoamcardCard } from './RoamcardCard';

/** For guests who pay for something else, but not for the plan. */
const FennEmptyPassCard = ({ openLearnMore }: { openLearnMore: () => void }) => (
  <MembershipCard>
    <RegularP align="center">You are not a member yet.</RegularP>
    <Button title="Learn more" onPress={openLearnMore} />
  </MembershipCard>
);

/** Whether the guest is a member, and of what. */
export const MembershipAllSubscriptionsScreen = ({
  route,
  navigation,
}: GuestScreenProps<'MembershipAllSubscriptions', GuestMembershipParams>) => {
  // `cancelled` decides whether the feedback modal is mounted at all, `cancelFlow` whether it
  // starts open.
  const { membership: cancelled, cancelFlow = false } = route.params ?? {};
  const { user } = useGetUser();
  const { memberships, loading, error, refetch } = useGetMemberships();
  // The param is only the starting value: once the guest closes the modal it stays closed, even
  // though the route still says `cancelFlow`.
  const [present, setPresent] = useState(cancelFlow);
  useFortyCreditMaxTest();
  useOpeningReport({ view: 'guest_memberships_view' });

  // An effect event calls the latest `refetch` without being a dependency, so the effect below can
  // keep its empty list and run on mount, not after each render that brings a new function.
  const readAgain = useEffectEvent(() => void send(() => refetch()));
  useEffect(() => readAgain(), []);

  const openSignUp = () =>
    navigation.navigate('Roamcard', {
      createdFrom: CreatedFrom.AppMemberships,
      source: CreatedFromMembership.AppMemberships,
    });
  // The status alone picks the screen, not `active`. An active membership or a free trial opens
  // `RoamcardManage`; one that is about to be cancelled opens `RoamcardCancelled`, although its
  // card is still in the list.
  const openManageRoamcard = (membership: Membership) =>
    navigation.navigate('Roamcard', {
      screen: hasLiveStatus(membership) ? 'RoamcardManage' : 'RoamcardCancelled',
      params: { membership },
    });

  // The early returns have to stay below the hooks, which React needs to run in the same order on
  // every render.
  if (loading) return <Loader />;
  // Without an answer nobody knows whether the guest is a member.
  if (error && !memberships.length) {
    return (
      <LoadFailure
        text="Your membership couldn’t be loaded."
        onRetryPress={() => void send(() => refetch())}
        style={styles.failure}
      />
    );
  }
  // From here on an error may still be set, but then there are memberships to show, and a failed
  // new read doesn't take them off the screen.
  const { shown, hasPlaceholder, isEmpty, headline } = overviewOf(memberships);
  // With `isEmpty` the carousel has no cards, since it means no shown membership and no
  // placeholder; the banner is then the way to the sign-up. The credits belong to the user, not to
  // a membership, so each card gets the same balance.
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <SemiBoldM2 role="heading">{headline}</SemiBoldM2>
          {isEmpty && <RoamcardBaner hasRoamcardTrial={user?.hasRoamcardTrial} onOpenPress={openSignUp} />}
        </View>
        <Carousel pagination="outside-dots">
          {shown.map((membership) => (
            <RoamcardCard
              key={membership.id}
              membership={membership}
              openExploreSpots={openExplore}
              openManageRoamcard={openManageRoamcard}
              roamcardCredits={user?.credits?.roamcarded}
            />
          ))}
          {hasPlaceholder && <FennEmptyPassCard openLearnMore={openSignUp} />}
        </Carousel>
      </ScrollView>
      {cancelled && (
        <RoamcardCancelFeedbackModal
          present={present}
          onClose={() => setPresent(false)}
          membershipId={cancelled.id}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, paddingVertical: 24 },
  failure: { margin: 24 },
  top: { gap: 16, paddingHorizontal: 24 },
});
