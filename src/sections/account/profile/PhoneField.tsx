/*
 * Draws the phone part of the profile form, with the consent text above the input for a host and
 * below it for a guest. The number lives with the caller: each edit goes out through `onChange`
 * and comes back as `value`, from which the error text is worked out again on every render. The
 * resend link goes by the stored `user` instead, so typing a new number neither shows nor hides
 * it.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { useGetResendPhone } from '@/data/operations/people/verification';
import type { PhoneNumberValue } from '@/data/rules/people/phoneNumbers';
import { PhoneNumberInput } from '@/flows/phone-number/PhoneNumberInput';
import { isValidPhoneNumber } from '@/flows/phone-number/typedNumbers';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { MediumP, RegularS2 } from '@/ui/text/variants';
import { phoneNumberFault } from '../phone-number/phoneNumberFault';

interface PhoneFieldProps {
  /**
   * Read only for the stored number and whether it is verified; what is being typed is in `value`.
   */
  user: CurrentUser;
  isHost: boolean;
  value: PhoneNumberValue;
  onChange: (value: PhoneNumberValue) => void;
  inputRef: Ref<TextInputHandle>;
}

const ResendLink = () => {
  const { getResendPhone } = useGetResendPhone();
  const { run } = useOneAtATime(crashlyticsError);
  // Kept only while the link is mounted. After one success the text takes no more presses.
  const [isSent, setIsSent] = useState(false);
  const resend = () =>
    void run(async () => {
      // The label must wait for this: if it rejects, the next line is skipped and the link can
      // still be pressed for another try.
      await getResendPhone();
      setIsSent(true);
    });
  return (
    <MediumP color="primaryGreen500" onPress={isSent ? undefined : resend}>
      {isSent ? 'Link sent!' : 'Resend verification link'}
    </MediumP>
  );
};

/** The phone number, and what the person agrees to with it. */
export const PhoneField = ({ user, isHost, value, onChange, inputRef }: PhoneFieldProps) => (
  <View style={styles.block}>
    <FieldLabel style={styles.label}>Cell phone</FieldLabel>
    {isHost && (
      <RegularS2 color="deepGray">
        Share your number to receive important booking updates via text. Msg & data rates may apply.
      </RegularS2>
    )}
    <PhoneNumberInput value={value} onChange={onChange} inputRef={inputRef} />
    <FieldErrorStatus text={phoneNumberFault(value, isValidPhoneNumber(value))} />
    {!isHost && (
      <RegularS2 color="deepGray">
        By providing your number, you agree to receive important booking updates via text. Msg & data rates
        may apply. Reply STOP to opt out.
      </RegularS2>
    )}
    {!!user.phoneNumber && !user.phoneNumberVerified && <ResendLink />}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8 },
  label: { marginBottom: 0 },
});
