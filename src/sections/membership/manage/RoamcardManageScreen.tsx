/*
 * Brings together what a member can do with a running membership: read the tier and credits,
 * change the tier, cancel, and find help. The outer screen waits for the user, then mounts the
 * settings. Cancelling takes one of two roads: with cheaper plans to offer, the downgrade sheet
 * comes first and leads either to the tier sheet or on to the cancel page; without them the cancel
 * page opens directly. The chosen plan is kept here, so the tier sheet starts from the choice made
 * in the downgrade sheet.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { send } from '@/data/analytics/send';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useGetMembership } from '@/data/operations/memberships/memberships';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { Loader } from '@/ui/feedback/Loader';
import { RegularP, RegularS2, SemiBoldM2 } from '@/ui/text/variants';
import { CreditsLine } from '../CreditsLine';
import { HelpRows } from '../HelpRows';
import { MemberHeader } from '../MemberHeader';
import { TermsLink } from '../TermsLink';
import { RoamcardEditModal } from '../tiers/RoamcardEditModal';
import { useMembershipLinks } from '../useMembershipLinks';
import { CurrentTier } from './CurrentTier';
import { DowngradePromptModal } from './DowngradePromptModal';
import { cancelNotice, lowerPlans, memberTerms } from './manageTexts';
import { useBasicOptionTest } from './useBasicOptionTest';

/** Looks after a running membership: its tier, its end, and help. */
const MembershipSettings = ({
  route,
  navigation,
}: GuestScreenProps<'RoamcardManage', GuestRoamcardParams>) => {
  const { user, refetch } = useGetUser();
  // The page reads the membership from this query rather than straight from the route, so that
  // tier, texts and plans follow a change made while it is open.
  const { membership } = useGetMembership(route.params.membership.id, route.params.membership);
  const plans = lowerPlans(membership);
  // Undefined when there is nothing cheaper, in which case the cancel button skips the downgrade
  // sheet.
  const [selectedType, setSelectedType] = useState(plans[0]);
  // One value for both sheets, so they can't be asked for together; undefined means neither.
  const [sheet, setSheet] = useState<'downgrade' | 'tier'>();
  const closeSheet = () => setSheet(undefined);
  const links = useMembershipLinks({
    createdFrom: 'roamcard_manage_screen',
    subscriptionId: membership.id,
  });
  const showFlashMessage = useFlashMessage();
  useBasicOptionTest();
  useOpeningReport({ amplitude: 'guestmanagesubscriptionview' });

  // Reads the user again when the page opens, so that credits changed elsewhere show up. The
  // effect event keeps refetch out of the dependencies, and the empty list ties the call to the
  // mount.
  const readAgain = useEffectEvent(() => void send(() => refetch()));
  useEffect(() => readAgain(), []);

  const changeTier = () => navigation.push('RoamcardSelectTier', { membership });
  const openCancel = () => navigation.push('MembershipConfirmCancel', { membership });
  const offerLowerTier = () => {
    // The one chosen before may be the member's own by now.
    setSelectedType(plans[0]);
    setSheet('downgrade');
  };
  // Zero is a number and still gets its line; a missing value leaves the line out.
  const credits = user?.credits?.roamcarded;
  // Both pieces end with a space of their own, because JSX drops the line break between an
  // expression and what follows it.
  const { credits: creditTerms, charge } = memberTerms(membership);

  return (
    <ScrollView style={styles.page}>
      <MemberHeader membership={membership} onBackPress={() => navigation.goBack()} />
      <View style={styles.content}>
        {typeof credits === 'number' && <CreditsLine credits={credits} />}
        <CurrentTier membership={membership} changeTier={changeTier} />
        <SemiBoldM2 role="heading">Membership cancellation</SemiBoldM2>
        <RegularP>Click below to cancel your membership. {cancelNotice(membership)}</RegularP>
        <WideButton
          title="Cancel my membership"
          color="alertError500"
          onPress={plans.length ? offerLowerTier : openCancel}
        />
        <RegularS2>
          {creditTerms}
          See <TermsLink title="Terms" onPress={links.openTermsService} /> for details.{'\n'}
          {charge}
          <TermsLink title="Fennock Membership Privacy Policy" onPress={links.openPrivacyPolicy} /> and{' '}
          <TermsLink title="Terms" onPress={links.openTermsService} />, which include an agreement to resolve
          disputes by binding arbitration and a class action waiver.
        </RegularS2>
        <HelpRows {...links} MailIcon={Icons.ChatBubbleOutlineIcon} />
      </View>
      <DowngradePromptModal
        present={sheet === 'downgrade'}
        onClose={closeSheet}
        plans={plans}
        selectedType={selectedType}
        setSelectedType={setSelectedType}
        onOpenEditModal={() => setSheet('tier')}
        onContinueCancel={openCancel}
      />
      {sheet === 'tier' && (
        <RoamcardEditModal
          membership={membership}
          selectedType={selectedType}
          onSuccess={() => showFlashMessage({ type: 'success', title: 'Changes applied successfully' })}
          onClose={closeSheet}
        />
      )}
    </ScrollView>
  );
};

/**
 * The settings mount after loading, so the effects that start with them, such as the test group
 * draw, don't run while the user is still on the way.
 */
export const RoamcardManageScreen = (props: GuestScreenProps<'RoamcardManage', GuestRoamcardParams>) =>
  useGetUser().loading ? <Loader /> : <MembershipSettings {...props} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
});
