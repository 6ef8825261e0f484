/*
 * Shows a person's profile: who they are, their spots, dogs and reviews, and for anyone but
 * oneself the buttons to report and block. The route brings the id and whatever is already known,
 * `useAnotherUser` loads the rest, and `useBlocking` decides which parts and buttons appear. Being
 * blocked changes two things together: the lists disappear, and going back leads past the screens
 * in between.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useAnotherUser } from '@/data/operations/people/otherUsers';
import type { Spot } from '@/data/operations/records';
import { joinedDateFormat } from '@/data/rules/dayLabels';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserVerifiedInfo } from '@/ui/badges/UserVerifiedInfo';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP, RegularP } from '@/ui/text/variants';
import { BlockUserModal } from './BlockUserModal';
import { LocationHost } from './LocationHost';
import { ProfileLists } from './ProfileLists';
import { useBlocking } from './useBlocking';
import { UserReviewsList } from './UserReviewsList';

/** Who somebody is, to others and to themselves. */
export const UserProfileScreen = ({ route, navigation }: GuestScreenProps<'UserProfile'>) => {
  const { user: known, fromMessages } = route.params;
  // `user` is read below without a check, even during loading and after an error, so the hook has
  // to give an object in every state. Its single fields may be missing, which is why the name,
  // date and introduction are each tested before they are drawn.
  const { user, loading, error, refetch } = useAnotherUser(known.id, known);
  // What comes late pushes the last buttons down.
  useWaitAfter(loading);
  const testGroups = useTestGroupsContext()?.testGroups;
  const { showModal } = useShowModal();
  // `ask` belongs to the block button and `question` holds the props of the dialog at the end of
  // the page. Unblocking is called directly, without a question.
  const { isBlocked, isOther, busy, ask, unblock, question } = useBlocking(known.id, () =>
    navigation.navigate('CareRequest', { createdFrom: 'user_profile_screen' }),
  );
  // The screens behind may show who is blocked now.
  const leaveAll = () => (navigation.getState().index > 0 ? navigation.popToTop() : navigation.goBack());
  // While the person is blocked, back is taken over by `leaveAll`: from a deeper position it pops
  // to the first screen of the stack, and at index 0, where there is nothing to pop, it goes back
  // as usual. The title is set only once a name is known.
  useHeaderParams({
    ...(user.nameAndInitial && { pageTitle: user.nameAndInitial }),
    manualBack: isBlocked,
    onBackHandler: isBlocked ? leaveAll : undefined,
  });

  const scroll = useRef<ScrollView>(null);
  // Depends on `user` as well, because loaded content makes the page longer and the end has to be
  // scrolled to again. Opened from elsewhere, the page stays at its top.
  useEffect(() => {
    if (fromMessages) scroll.current?.scrollToEnd();
  }, [fromMessages, user]);

  // `source` tells the two openers apart, the membership mark near the top and the badge on a
  // review, and travels on to the Roamcard screen.
  const openRoamcardModal = (source: CreatedFromMembership) =>
    showModal({
      name: ModalsName.Roamcard,
      params: {
        onLearnPress: () =>
          navigation.navigate('Roamcard', { createdFrom: CreatedFrom.UserprofileApp, source }),
        testGroups,
      },
    });
  // `push` adds a new screen even if another spot is already open further back, so that back
  // returns to this profile.
  const openSpot = (spot: Spot) =>
    navigation.push('SpotDetails', { screen: 'SpotDetailsScreen', params: { spot } });
  const report = () => navigation.navigate('Modals', { screen: 'Report', params: { user, type: 'user' } });

  const { nameAndInitial, avatar, createdAt } = user;
  // With `||` an empty guest introduction also gives way to the one written as a host; `??` would
  // stop at the empty text.
  const introduction = user.about || user.aboutHost;
  // The lists wait until loading has ended without an error and the person isn't blocked. The
  // report and block buttons depend only on `isOther`, so somebody can still be unblocked when the
  // profile fails to load.
  return (
    <ScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {!!nameAndInitial && (
        <Row self="stretch" margin={{ bottom: 24 }} style={styles.person}>
          <UserAvatar size={72} url={avatar} />
          <View style={styles.name}>
            <PageTitle>{nameAndInitial}</PageTitle>
            {!!createdAt && <RegularP>{joinedDateFormat(createdAt)}</RegularP>}
          </View>
        </Row>
      )}
      {!!introduction && <RegularP margin={{ bottom: 24 }}>{introduction}</RegularP>}
      <LocationHost
        user={user}
        openRoamcardModal={() => openRoamcardModal(CreatedFromMembership.UserprofileApp)}
      />
      <UserVerifiedInfo userInfo={user} />
      <Divider />
      {loading && <Loader />}
      {!!error && <LoadFailure text="This profile couldn’t be loaded." onRetryPress={refetch} />}
      {!loading && !error && !isBlocked && (
        <>
          <ProfileLists user={user} openSpot={openSpot} />
          <UserReviewsList
            user={user}
            fromMessages={fromMessages}
            openRoamcardModal={() => openRoamcardModal(CreatedFromMembership.ReviewBadgeApp)}
          />
        </>
      )}
      {isOther && (
        <View style={styles.actions}>
          <Row onPress={report} style={styles.action}>
            <Icons.FlagIcon size={16} />
            <MediumP color="mediumGray">Report this user</MediumP>
          </Row>
          {isBlocked ? (
            <Row disabled={busy} onPress={unblock} style={styles.action}>
              <MediumP color="mediumGray">Unblock this user</MediumP>
            </Row>
          ) : (
            <Row onPress={ask} style={styles.action}>
              <Icons.BlockIcon size={16} color={Palette.alertError500} />
              <MediumP color="alertError500">Block this user</MediumP>
            </Row>
          )}
        </View>
      )}
      <BlockUserModal {...question} />
    </ScrollView>
  );
};

/**
 * An action's padding of 12 above and below its 16 high icon makes the row at least 40 high, which
 * is easier to hit than the text alone.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  person: { gap: 16 },
  name: { flex: 1 },
  actions: { marginTop: 20 },
  action: { gap: 8, paddingVertical: 12 },
});
