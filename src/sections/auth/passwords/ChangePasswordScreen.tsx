/*
 * Takes a new password twice and sends it with the token from the route. A press goes through
 * local checks first, and what they find is shown under the first field. Only then is the request
 * made, one at a time, and its outcome takes one of three ways: the success screen, an alert with
 * the server's reasons, or an alert that offers sign-in because no answer came.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { ChangePassword } from '@/data/client/session/session';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { leadOn } from '@/flows/navigation/leadOn';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { Field } from '@/ui/fields/Field';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { PageTitle } from '@/ui/text/PageTitle';
import { AuthPage } from '../AuthPage';
import { passwordFailure } from './passwordFailure';

const MIN_LENGTH = 6;

/**
 * Gives the first fault or undefined, length before match: "short" with "other" reads as too
 * short, for 5 is under 6, while "longer" with "longest" passes the length and fails the match.
 */
const faultOf = (password: string, confirmation: string) => {
  if (password.length < MIN_LENGTH) return 'Password should be at least 6 symbols';
  return password === confirmation ? undefined : "Passwords aren't matched";
};

/**
 * Spread into both fields, so that they hide, correct and autofill alike. The "as const" keeps the
 * literal types that the field's props ask for.
 */
const PASSWORD = {
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'new-password',
} as const;

/** Where the link of the e-mail leads: a new password in place of a forgotten one. */
export const ChangePasswordScreen = ({
  route,
  navigation,
}: GuestScreenProps<'ChangePassword', LoginParams>) => {
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  // Holds only what faultOf finds. Failures of the request go to alerts and leave the field
  // unmarked.
  const [fault, setFault] = useState<string>();
  const confirmationField = useRef<TextInputHandle>(null);
  const signIn = () => navigation.navigate('SignIn');
  // Gets whatever the task below throws. That is either the server's own reply, thrown as a plain
  // object, or an Error from the request, and the two need different words.
  const { busy, run } = useOneAtATime((failure) => {
    // A refusal is the server's reply; an error is none.
    if (!(failure instanceof Error)) return showAlert('Error', passwordFailure(failure));
    // Without an answer nobody knows whether the server has made the change, so a plain "try
    // again" could mislead: the old password may be gone already. Hence the choice between staying
    // and signing in.
    showAlert('No answer came', 'Your new password may work already. Please try to sign in with it.', [
      { text: 'Stay here', style: 'cancel' },
      { text: 'Sign in', onPress: signIn },
    ]);
  });

  const submit = () => {
    // Cleared before the checks, so an old fault doesn't stand beside a password that now passes.
    setFault(undefined);
    // The button is disabled while a field is empty, but the keyboard's submit on the second field
    // calls this too.
    if (!password || !confirmation) return;
    const found = faultOf(password, confirmation);
    if (found) return setFault(found);
    // What is thrown inside reaches the handler given to useOneAtATime, so there is no catch here.
    void run(async () => {
      const reply = await ChangePassword({
        password,
        password_confirmation: confirmation,
        reset_password_token: route.params?.reset_password_token ?? '',
      });
      // The server refuses with a 2xx status too.
      if ((Object(reply) as { errors?: unknown }).errors) throw reply;
      // The step to the next screen is handed over as a callback and not taken directly, as the
      // answer may come after the person has left this screen.
      leadOn(navigation, () => navigation.push('ChangeSuccess'));
    });
  };

  return (
    <AuthPage>
      <View style={styles.body}>
        <PageTitle>Change your password</PageTitle>
        <Field
          {...PASSWORD}
          aria-label="New password"
          placeholder="New password"
          returnKeyType="next"
          value={password}
          onChangeText={setPassword}
          nextField={confirmationField}
          status={fault ? 'error' : undefined}
          statusText={fault}
        />
        <Field
          {...PASSWORD}
          aria-label="Confirm new Password"
          placeholder="Confirm new Password"
          inputRef={confirmationField}
          value={confirmation}
          onChangeText={setConfirmation}
          onSubmitEditing={submit}
        />
      </View>
      <View style={styles.actions}>
        <Button
          title="Change my password"
          disabled={!password || !confirmation}
          loading={busy}
          onPress={submit}
        />
        <WideButton borderless title="Back to sign in page" titleColor="primaryGreen500" onPress={signIn} />
      </View>
    </AuthPage>
  );
};

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: 16 },
  actions: { gap: 8, marginTop: 24 },
});
