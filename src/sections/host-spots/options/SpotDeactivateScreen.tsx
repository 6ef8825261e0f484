/*
 * Shows the form for turning off one spot, together with the sheet that confirms it. The radio
 * rows set the mode, and the mode decides whether the day or the reason is asked for. The red
 * button sends nothing yet: submit checks the form and opens the sheet, whose confirm starts the
 * request. All state lives in useDeactivation, and this screen passes it on to both halves of the
 * form.
 */
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { today } from '@/data/rules/days';
import { AVG_KEYBOARD_HEIGHT } from '@/data/rules/measures';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { WideButton } from '@/ui/buttons/WideButton';
import { MediumP } from '@/ui/text/variants';
import { ConfirmDeactivateModal } from './ConfirmDeactivateModal';
import { TurnOffReason, TurnOnDay } from './DeactivationForm';
import { useDeactivation } from './useDeactivation';

/** Takes a spot out of the search, until a day or for good. */
export const SpotDeactivateScreen = ({
  route,
  navigation,
}: GuestScreenProps<'SpotDeactivate', ModalParams>) => {
  // The timezone is the spot's, not the device's: it settles which day counts as today, and
  // through that the first day on which the spot can turn on again.
  const { id, timezone } = route.params.spot;
  const deactivation = useDeactivation(id, navigation);
  const { isForGood, chooseMode } = deactivation;

  useOpeningReport({ log: `SpotEdit, deactivate, id:${id}` });

  // The sheet is a sibling of the screen modal and stays mounted. Its present flag opens and
  // closes it, so it can still report through onModalHide that it is gone.
  return (
    <>
      <BasicScreenModal title="Deactivate spot" fullScreen extraHeight={AVG_KEYBOARD_HEIGHT + 56}>
        <ScreenModalBody>
          <View style={styles.form}>
            <MediumP>For how long do you want to turn off spot?</MediumP>
            <View role="radiogroup" style={styles.form}>
              <RadioRow
                title="Until a specific date"
                selected={!isForGood}
                onPress={() => chooseMode('until a day')}
              />
              {!isForGood && <TurnOnDay deactivation={deactivation} today={today(timezone)} />}
              <RadioRow
                title="Turn off indefinitely"
                selected={isForGood}
                onPress={() => chooseMode('indefinitely')}
              />
            </View>
            {isForGood && <TurnOffReason deactivation={deactivation} />}
            <View style={styles.buttons}>
              <Button title="Deactivate spot" onPress={deactivation.submit} style={styles.red} />
              <WideButton borderless title="Cancel" onPress={navigation.goBack} />
            </View>
          </View>
        </ScreenModalBody>
      </BasicScreenModal>
      <ConfirmDeactivateModal {...deactivation.sheet} />
    </>
  );
};

const styles = StyleSheet.create({
  form: { gap: 16 },
  buttons: { gap: 8, marginTop: 8 },
  red: { backgroundColor: Palette.alertError500 },
});
