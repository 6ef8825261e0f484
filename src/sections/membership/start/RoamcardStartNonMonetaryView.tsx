/*
 * Lays out the sign-up page from one `signUp` object and keeps no state of its own. Its `offer`,
 * made of plan, trial and test groups, feeds the header, the plan cards, the benefit lines, the
 * steps and the price sheet, so they all describe the same choice. What the guest does goes back
 * through the callbacks of `signUp`: picking a plan, setting the reminder, pressing start and
 * confirming in the sheet.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Bullet } from '@/ui/marks/Bullet';
import { RegularP } from '@/ui/text/variants';
import { CheckText } from '../CheckText';
import { HelpRows } from '../HelpRows';
import type { MembershipLinks } from '../useMembershipLinks';
import { PlanCards } from '../PlanCards';
import { ReminderBox } from '../ReminderBox';
import { RoamcardFineprint } from '../RoamcardFineprint';
import { RoamcardFooter } from '../RoamcardFooter';
import { HowItWorks } from './HowItWorks';
import { OFFERS } from './offers';
import { RoamcardPriceModal } from './RoamcardPriceModal';
import { SignUpHeader } from './SignUpHeader';
import { benefitLines } from './signUpTexts';
import type { SignUp } from './useSignUp';

/** The page on which a guest picks a plan. */
export const RoamcardStartNonMonetaryView = ({
  signUp,
  links,
}: {
  signUp: SignUp;
  links: MembershipLinks;
}) => {
  // The header gets `skip` itself, the footer only whether there is one.
  const { offer, skip, loading, reminderOn, setReminderOn } = signUp;
  const { plan, trial, testGroups } = offer;
  // Each line is also its key in the list below, so the lines for one offer must differ from each
  // other.
  const lines = benefitLines(offer);
  // The footer stands outside the scroll view, so the start button stays in sight while the guest
  // reads. It calls `onStartPress`; `sendRequest` is left to the price sheet, which stays mounted
  // and is opened and closed by `signUp.modal`. The reminder box is there for a trial alone.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.scroll}>
        <SignUpHeader offer={offer} onBackPress={signUp.goBack} skip={skip} />
        <PlanCards
          plans={OFFERS}
          selectedType={plan}
          setSelectedType={signUp.setSelectedType}
          checkoutFreeTrial={trial}
          testGroups={testGroups}
        />
        <View style={styles.content}>
          <View>
            {lines.map((line) =>
              testGroups?.appKestrowMobile ? (
                <RegularP key={line}>
                  <Bullet />
                  {line}
                </RegularP>
              ) : (
                <CheckText key={line} text={line} />
              ),
            )}
          </View>
          {trial && <ReminderBox reminderOn={reminderOn} setReminderOn={setReminderOn} />}
          <HowItWorks offer={offer} />
          <RoamcardFineprint selectedType={plan} checkoutFreeTrial={trial} {...links} />
          <HelpRows {...links} />
        </View>
      </ScrollView>
      <RoamcardFooter
        buttonTitle={trial ? 'Try for Free' : 'Start my Membership'}
        onStartPress={signUp.onStartPress}
        type={plan}
        loading={loading}
        checkoutFreeTrial={trial}
        canSkip={Boolean(skip)}
        testGroups={testGroups}
      />
      <RoamcardPriceModal
        present={signUp.modal}
        onClose={signUp.onModalClose}
        offer={offer}
        onStartRoamcard={signUp.sendRequest}
        loading={loading}
        disabled={signUp.disabled}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  scroll: { paddingBottom: 24 },
  content: { gap: 16, paddingHorizontal: 16 },
});
