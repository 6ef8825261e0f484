/*
 * Lays out the host's sign-up form, which starts as an e-mail field, one button and the social
 * buttons, and unfolds the other fields later. Typed values and the submit action come from
 * useHostSignUp, while useUnfolding decides whether the details are shown. The refs made here
 * chain the fields, so the keyboard can lead from one to the next. The e-mail button and the
 * social buttons share the page's lock.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { useOneAtATime } from '@/data/client/useOneAtATime';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { FirstHearInput } from '@/flows/first-hear/FirstHearInput';
import type { Navigation } from '@/flows/navigation/types';
import { PhoneNumberInput } from '@/flows/phone-number/PhoneNumberInput';
import { signUpAttribution } from '@/sections/auth/attribution';
import { EmailField, NameFields, PasswordField } from '@/sections/auth/sign-up/accountFields';
import { SocialSignUpButtons } from '@/sections/auth/sign-up/SocialSignUpButtons';
import { useUnfolding } from '@/sections/auth/sign-up/useUnfolding';
import { Button } from '@/ui/buttons/Button';
import { Labeled } from '@/ui/fields/Labeled';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { RegularS2 } from '@/ui/text/variants';
import { useHostSignUp } from './useHostSignUp';

/**
 * The page owns the lock and the scrolling, so the form has to be given both.
 */
interface HostSignUpProps {
  navigation: Navigation;
  /** The page's: one thing runs at a time. */
  lock: ReturnType<typeof useOneAtATime>;
  /**
   * Called when the form unfolds and when the name or password fields gain focus; useHostSignUp
   * also calls it after the alert about a wrong value is closed.
   */
  scrollToSubmitButton: () => void;
}

/**
 * Built once outside the component, so the social buttons get the same object on each render. The
 * const assertion keeps the literal types, 'host' instead of string.
 */
const ATTRIBUTION = { ...signUpAttribution(CreatedFrom.HostApp), host_mode: true, kind: 'host' } as const;

/** Opens an account that is a host's from the start. It asks for the e-mail first, and then for the rest. */
export const HostSignUp = ({ navigation, lock, scrollToSubmitButton }: HostSignUpProps) => {
  // The hook gets the same lock that feeds the button's loading state below, so the button shows
  // as loading while the account is being created.
  const { fields, onEmailSignUp, navigateToApp } = useHostSignUp(navigation, lock, scrollToSubmitButton);
  const { form, change, phone, setPhone, firstHearInput } = fields;
  const { expanded, expand, emailField, onEmailBlur } = useUnfolding(form.email);
  // These refs stay null while the details are folded, because their fields are not mounted. Once
  // unfolded, the order is e-mail, names, phone number, password.
  const firstname = useRef<TextInputHandle>(null);
  const lastname = useRef<TextInputHandle>(null);
  const phoneNumber = useRef<TextInputHandle>(null);
  const password = useRef<TextInputHandle>(null);

  // Runs when the e-mail field gains focus and when the button is pressed with no e-mail.
  // Unfolding makes the form longer, hence the scroll that follows it.
  const begin = () => {
    expand();
    scrollToSubmitButton();
  };
  // The button has two meanings. With an e-mail typed, it submits, and onEmailSignUp checks the
  // remaining fields. With none, it submits nothing: it unfolds the details and puts the cursor in
  // the e-mail field.
  const start = () => {
    if (form.email) return onEmailSignUp();
    begin();
    emailField.current?.focus();
  };

  // Details and the legal text hang on the same expanded flag, so the notice about texts and
  // e-mails appears together with the phone field it speaks of. Values live in the hooks and not
  // in the fields, so folding the details would not lose them.
  return (
    <View style={styles.form}>
      <EmailField
        inputRef={emailField}
        value={form.email}
        onChangeText={change('email')}
        nextField={firstname}
        onFocus={begin}
        onBlur={onEmailBlur}
      />
      {expanded && (
        <View style={styles.details}>
          <NameFields
            form={form}
            change={change}
            firstnameRef={firstname}
            lastnameRef={lastname}
            nextField={phoneNumber}
            onFocus={scrollToSubmitButton}
          />
          <Labeled label="Cell phone">
            <PhoneNumberInput
              value={phone}
              onChange={setPhone}
              inputRef={phoneNumber}
              onSubmitEditing={() => password.current?.focus()}
            />
          </Labeled>
          <PasswordField
            inputRef={password}
            value={form.password}
            onChangeText={change('password')}
            onFocus={scrollToSubmitButton}
          />
          <Labeled label="How did you first hear about Fennock?">
            <FirstHearInput {...firstHearInput} />
          </Labeled>
        </View>
      )}
      <Button title="Start hosting" loading={lock.busy} onPress={start} style={styles.button} />
      {expanded && (
        <RegularS2 align="center" color="mediumGray" margin={{ top: 16 }}>
          By providing your number, you agree to receive important booking updates via text. Msg & data rates
          may apply. We'll send you promotions, offers, inspiration, and policy updates via email. You can
          unsubscribe at any time
        </RegularS2>
      )}
      <SocialSignUpButtons attribution={ATTRIBUTION} lock={lock} onDone={navigateToApp} />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch' },
  details: { gap: 16 },
  button: { marginTop: 16 },
});
