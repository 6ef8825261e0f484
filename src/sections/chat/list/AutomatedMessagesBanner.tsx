/*
 * Shows hosts a card about automated messages, with one button to dismiss it and one to learn
 * more. Both turn off the same flag on the user, and the card itself keeps no state: it goes when
 * the parent reads the changed flag.
 */
import { StyleSheet, View } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { type CurrentUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { MediumS1, RegularS1, SemiBoldP } from '@/ui/text/variants';

interface AutomatedMessagesBannerProps {
  /**
   * The whole user is needed, not just the id, because the expected answer is made from it.
   */
  user: CurrentUser;
  onLearnMorePress: () => void;
}

/** Tells hosts of the messages that go out by themselves, until they have seen it. */
export const AutomatedMessagesBanner = ({ user, onLearnMorePress }: AutomatedMessagesBannerProps) => {
  const { updateUser } = useUpdateUser();
  // When it can't be dismissed it shows again, which says enough.
  const { run } = useOneAtATime(crashlyticsError);
  // The optimistic response puts the flag into Apollo's cache at once, so the card goes before the
  // server answers. If the mutation fails, Apollo takes that back and the card returns, while the
  // error goes to the crash reports.
  const dismiss = () =>
    void run(() =>
      updateUser({
        variables: { id: user.id, hostWelcomeMessageBanner: false },
        optimisticResponse: { updateUser: { ...user, hostWelcomeMessageBanner: false } },
      }),
    );

  return (
    <View style={styles.card}>
      <SemiBoldP>Automated messages</SemiBoldP>
      <RegularS1 margin={{ top: 4, bottom: 12 }}>
        Send automated welcome and thank you messages to new guests!
      </RegularS1>
      <Row self="flex-end" style={styles.buttons}>
        <MediumS1 role="button" onPress={dismiss} style={[textUnderline, styles.text]}>
          Not now
        </MediumS1>
        <SecondaryButton
          title="Learn more"
          onPress={() => {
            // Learning more counts as having seen the card. The settings open without waiting for
            // the update.
            dismiss();
            onLearnMorePress();
          }}
          style={styles.white}
        />
      </Row>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginVertical: 8, padding: 16, borderRadius: 8, backgroundColor: '#FFFAE2' },
  buttons: { gap: 16 },
  text: { paddingVertical: 12 },
  white: { backgroundColor: Palette.white },
});
