/*
 * Lets a host enter or change the phone number for booking updates. The screen mounts the form
 * only once the user is there, because the form reads the known number a single time, as its
 * initial state. A save checks the number, sends it, and then closes the keyboard, leaves the page
 * and shows the flash message; a rejected update skips these last three steps.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { type CurrentUser, useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { parsePhoneNumber, serializePhoneNumber } from '@/data/rules/people/phoneNumbers';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useSaving } from '@/flows/flash-messages/useSaving';
import { useLeave } from '@/flows/navigation/useLeave';
import { PhoneNumberInput } from '@/flows/phone-number/PhoneNumberInput';
import { isValidPhoneNumber } from '@/flows/phone-number/typedNumbers';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { RegularP, RegularS2 } from '@/ui/text/variants';
import { phoneNumberFault } from './phoneNumberFault';

/**
 * Taken from the route's own props, so the form's type follows any change to the route.
 */
type Navigation = HostScreenProps<'AddPhoneNumber'>['navigation'];

const PhoneNumberForm = ({ user, navigation }: { user: CurrentUser; navigation: Navigation }) => {
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  const { busy, run } = useSaving();
  // The number in phoneNumber comes first and the unconfirmed one stands in when it is empty or
  // null. The function runs on the first render only, so a user that is fetched again later does
  // not overwrite what is being typed.
  const [value, setValue] = useState(() => parsePhoneNumber(user.phoneNumber || user.unconfirmedPhoneNumber));
  // Starts as true so that the page does not open with "Phone number is invalid". An empty field
  // shows "This field is required" all the same, because phoneNumberFault looks at the number
  // before this flag.
  const [isValid, setIsValid] = useState(true);

  const save = () => {
    const valid = isValidPhoneNumber(value);
    // Set on every try, with true as well, since nothing else clears an earlier refusal: typing
    // goes straight to setValue. If 213 was refused and 2133734253 is typed next, the message
    // stays until the next save.
    setIsValid(valid);
    if (!valid) return;
    void run(async () => {
      await updateUser({ variables: { id: user.id, phoneNumber: serializePhoneNumber(value) } });
      Keyboard.dismiss();
      leave();
      showFlashMessage();
    });
  };

  return (
    <View style={styles.page}>
      {/* A press beside the field closes the keyboard. */}
      <KeyboardScrollView keyboardShouldPersistTaps={false} contentContainerStyle={styles.content}>
        <RegularP margin={{ bottom: 24 }}>
          Please add your phone number to get important booking updates
        </RegularP>
        <FieldLabel>Cell phone</FieldLabel>
        <PhoneNumberInput focused value={value} onChange={setValue} onSubmitEditing={save} />
        <FieldErrorStatus text={phoneNumberFault(value, isValid)} margin={{ top: 8 }} />
        <RegularS2 color="deepGray" margin={{ top: 16 }}>
          By providing your number, you agree to receive important booking updates via text. Msg & data rates
          may apply. Reply STOP to opt out.
        </RegularS2>
      </KeyboardScrollView>
      <FooterButton
        title="Save changes"
        loading={busy}
        onPress={save}
        onCancelPress={() => navigation.goBack()}
      />
    </View>
  );
};

/** Where a host adds a number for news about bookings. */
export const AddPhoneNumberScreen = ({ navigation }: HostScreenProps<'AddPhoneNumber'>) => {
  const { user, loading, error } = useGetUser();
  if (!user) return <LoaderScreen loading={loading} error={error} crashReport="Phone number" />;
  return <PhoneNumberForm user={user} navigation={navigation} />;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { padding: 16 },
});
