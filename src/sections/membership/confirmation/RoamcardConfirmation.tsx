/*
 * Shows a recap of the chosen plan and starts the membership from the footer's button. The route
 * params supply the plan, trial and skip settings; recap turns them into the title and lines, and
 * useMembershipStart supplies the request with its loading and disabled states. Once the
 * membership has started, the guest goes on to the checkout of a booking or is congratulated.
 * Skipping leads to the checkout without sending the request.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestRoamcardParams } from '@/app/routes/membership';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { MediumP } from '@/ui/text/variants';
import { CheckText } from '../CheckText';
import { HelpRows } from '../HelpRows';
import { ReminderBox } from '../ReminderBox';
import { RoamcardFineprint } from '../RoamcardFineprint';
import { RoamcardFooter } from '../RoamcardFooter';
import { RoamcardHeader } from '../RoamcardHeader';
import { useMembershipStart } from '../start/useMembershipStart';
import { useMembershipLinks } from '../useMembershipLinks';
import { congratulate, isForBooking, openCheckout } from '../ways';
import { recap } from './recap';

/** A last look at the chosen plan before it starts. */
export const RoamcardConfirmation = ({
  route,
  navigation,
}: GuestScreenProps<'RoamcardConfirmation', GuestRoamcardParams>) => {
  // The defaults apply when a param is undefined: no trial, and 'Skip' as the text. That text is
  // shown just where canSkip is set.
  const { selectedType: plan, checkoutFreeTrial: trial = false, canSkip, skipText = 'Skip' } = route.params;
  const { user } = useGetUser();
  // Lives in this page alone and reaches the server side of things only through
  // useMembershipStart, as sendTrialReminder.
  const [reminderOn, setReminderOn] = useState(false);
  // Taking openInstantHelp out of links keeps HelpRows from showing its instant help row. The rest
  // serves both the fine print and the help rows.
  const { openInstantHelp: _, ...links } = useMembershipLinks({ createdFrom: 'roamcard_signup_screen' });
  // Until the user is loaded the test group counts as off, so a trial's recap names 10 free
  // credits and switches to 40 if the group turns out to be on.
  const { title, lines } = recap(plan, trial, Boolean(user?.testGroups?.appFortyCreditMaxMobile));
  // The recap's title is also passed on as total, so a change of its wording changes what the hook
  // receives.
  const { sendRequest, loading, disabled } = useMembershipStart(
    { total: title, plan, trial, source: route.params.source, sendTrialReminder: reminderOn },
    navigation,
    () => {
      // isForBooking tells from the route params whether a booking is waiting; openCheckout needs
      // the same params to go on with it.
      if (isForBooking(route.params)) openCheckout(navigation, route.params);
      else congratulate(route.params, trial);
    },
  );

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.scroll}>
        <RoamcardHeader
          withoutBadge
          title="Great! You’re almost ready for your dog’s first leash-free adventure 🐾"
          onBackPress={() => navigation.goBack()}
          skip={
            canSkip ? { text: skipText, onPress: () => openCheckout(navigation, route.params) } : undefined
          }
        />
        <View style={styles.content}>
          <MediumP>{title}</MediumP>
          <View>
            {lines.map((line) => (
              <CheckText key={line} text={line} />
            ))}
          </View>
          <ReminderBox reminderOn={reminderOn} setReminderOn={setReminderOn} />
          <Divider />
          <RoamcardFineprint shortVersion selectedType={plan} checkoutFreeTrial={trial} {...links} />
          <HelpRows {...links} MailIcon={Icons.ChatBubbleOutlineIcon} />
        </View>
      </ScrollView>
      <RoamcardFooter
        isSelectingTier
        type={plan}
        canSkip={canSkip}
        buttonTitle={trial ? 'Start my Free Trial' : 'Start my Membership'}
        onStartPress={sendRequest}
        loading={loading}
        disabled={disabled}
      />
    </View>
  );
};

/**
 * The page fills the screen and the footer stands outside the ScrollView, so the button stays in
 * view while the recap scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  scroll: { paddingBottom: 24 },
  content: { gap: 16, padding: 16 },
});
