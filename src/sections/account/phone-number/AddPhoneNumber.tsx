/*
 * Asks a guest for a phone number in a modal sheet and stores it. The typed value and the refusal
 * are local state. Save checks the value first, and only a valid one is serialized and sent
 * through run, whose busy flag puts the button into its loading state. After a successful update
 * the keyboard closes and the sheet is left; after a failed one a flash message appears and the
 * sheet stays open with the number still in it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateUser, useUserId } from '@/data/operations/people/currentUser';
import {
  DEFAULT_PHONE_NUMBER,
  type PhoneNumberValue,
  serializePhoneNumber,
} from '@/data/rules/people/phoneNumbers';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { useLeave } from '@/flows/navigation/useLeave';
import { PhoneNumberInput } from '@/flows/phone-number/PhoneNumberInput';
import { isValidPhoneNumber } from '@/flows/phone-number/typedNumbers';
import { Icons } from '@/icons/Icons';
import { Button } from '@/ui/buttons/Button';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { Row } from '@/ui/layout/Row';
import { RegularS1 } from '@/ui/text/variants';

/** With a number, the card that asks for one leaves the guest's home. */
const CARD_OFF = ['showGuestBannerPhoneNumber', 'false'];

/** A sheet in which a guest adds a phone number. */
export const AddPhoneNumber = ({ navigation }: GuestScreenProps<'AddPhoneNumber', ModalParams>) => {
  const { userId } = useUserId();
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  // The callback reports a save that failed, which is why save below has no catch of its own.
  const { busy, run } = useOneAtATime(() =>
    showFlashMessage({
      type: 'error',
      title: 'Unable to save phone number',
      description: 'Please, try again later',
    }),
  );
  const [value, setValue] = useState(DEFAULT_PHONE_NUMBER);
  // Turned on by a save alone, so a number that is still being typed is not called invalid.
  const [isRefused, setIsRefused] = useState(false);

  // Any edit takes the refusal back, even if the number is still wrong: after a refused save,
  // typing 213 hides the message until Save is pressed again.
  const change = (changed: PhoneNumberValue) => {
    setValue(changed);
    setIsRefused(false);
  };
  const save = () => {
    // Returns before run, so a refused number sends no request and never makes the button busy.
    if (!isValidPhoneNumber(value)) return setIsRefused(true);
    void run(async () => {
      const phoneNumber = serializePhoneNumber(value);
      // Number and card flag travel in one mutation, so they take a single request. A rejection
      // here skips the two lines below and thereby keeps the sheet open for another try.
      await updateUser({ variables: { id: userId ?? '', phoneNumber, bannerStatuses: CARD_OFF } });
      Keyboard.dismiss();
      leave();
    });
  };

  return (
    <BasicScreenModal title="Add your phone number">
      <ScreenModalBody>
        <PhoneNumberInput focused value={value} onChange={change} onSubmitEditing={save} />
        <FieldErrorStatus text={isRefused ? 'Phone number is invalid' : undefined} margin={{ top: 8 }} />
        <Button title="Save" loading={busy} onPress={save} style={styles.button} />
        <Row content="center" self="center" style={styles.promise}>
          <Icons.ShieldIcon size={16} />
          <RegularS1>We will never share your phone number</RegularS1>
        </Row>
      </ScreenModalBody>
    </BasicScreenModal>
  );
};

const styles = StyleSheet.create({
  button: { marginVertical: 24 },
  promise: { gap: 8 },
});
