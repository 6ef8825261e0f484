/*
 * Shows a form for the reason, a confirmation sheet over it, and a thank-you page once the report
 * is sent. `useReport` holds the state and hands out `question`, which is spread into the sheet,
 * so a press on the form's button just asks and the sheet's button sends. The screen itself
 * decides the wording and where the last button leads, from the route's params and the signed-in
 * user.
 */
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { Field } from '@/ui/fields/Field';
import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';
import { useReport } from './useReport';

/**
 * Keyed by the report's `type`, so a new type needs an entry here as well.
 */
const PLACEHOLDERS = {
  spot: 'For example: This spot was not as described',
  user: 'For example: This user was destroying my plants',
};

/** Tells the marketplace's team, in private, what is wrong with a spot or a person. */
export const ReportScreen = ({ route, navigation }: GuestScreenProps<'Report', ModalParams>) => {
  const { type, onSuccess, successButtonTitle } = route.params;
  // A report of a spot also covers its host: `spot` gives "Report this spot/host", while `user`
  // gives "Report this user".
  const thing = type === 'spot' ? 'spot/host' : type;
  const { user } = useGetUser();
  const { reason, setReason, isMissed, isSent, field, submit, question } = useReport(route.params);

  // A host must not end up among the guests' spots, nor anybody who came from a conversation.
  const leadsBack = !!successButtonTitle || (!!user?.hostMode && !onSuccess);
  // Names each nested navigator down to the tab's inner screen, so the target doesn't depend on
  // where the report was opened. While the user or the reservations are missing, it falls back to
  // `Home`.
  const goExploring = () =>
    navigation.navigate('Guest', {
      screen: 'GuestTabs',
      params: {
        screen: 'Explore',
        params: { screen: user?.reservations?.length ? 'ExploreSpots' : 'Home' },
      },
    });

  // Replaces the form and its sheet together. Nothing sets `isSent` back, so this page stays until
  // the screen is left. A `successButtonTitle` takes precedence as the label; without one,
  // `onSuccess` decides between the other two.
  if (isSent) {
    return (
      <BasicScreenModal title="Report submitted">
        <ScreenModalBody>
          <View style={styles.body}>
            <SemiBoldP>Your private report has been submitted successfully to Fennock</SemiBoldP>
            <RegularP>{`We’re sorry to hear your experience with this ${thing} wasn’t as expected.`}</RegularP>
            <RegularP>Our team will analyze the information you sent us and take action if needed.</RegularP>
            <WideButton
              title={successButtonTitle ?? (onSuccess ? 'Explore other spots' : 'Ok, close')}
              onPress={leadsBack ? navigation.goBack : goExploring}
            />
          </View>
        </ScreenModalBody>
      </BasicScreenModal>
    );
  }
  // Cancel goes straight back without a question, since nothing has been sent yet.
  return (
    <BasicScreenModal title={`Report this ${thing}`}>
      <ScreenModalBody>
        <View style={styles.body}>
          <MediumP>Reason for reporting</MediumP>
          <Field
            aria-label="Reason for reporting"
            inputRef={field}
            autoFocus
            multiline
            value={reason}
            onChangeText={setReason}
            placeholder={PLACEHOLDERS[type]}
            missedValue={isMissed}
            style={styles.field}
          />
          <Button title="Submit report" onPress={submit} />
          <WideButton title="Cancel" borderless onPress={navigation.goBack} />
        </View>
        <ConfirmSheet
          {...question}
          title="Report confirmation?"
          text={`Are you sure you want to report this ${thing}?`}
          confirmTitle="Submit report"
          cancelLook="outlined"
        />
      </ScreenModalBody>
    </BasicScreenModal>
  );
};

/**
 * The fixed height gives the multiline field room before anything is typed.
 */
const styles = StyleSheet.create({
  body: { gap: 16 },
  field: { height: 120 },
});
