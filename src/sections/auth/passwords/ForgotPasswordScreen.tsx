/*
 * Takes an e-mail address, has the server send a reset link to it, and leads on to the
 * confirmation. Emptiness and format are checked before any request goes out, and failures end in
 * an alert while the typed address stays in the field. The params that came with the route travel
 * along, so a redirect asked for before the sign-in isn't lost on this detour.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { ResetPassword } from '@/data/client/session/session';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { isValidEmail } from '@/data/rules/formats';
import { leadOn } from '@/flows/navigation/leadOn';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP } from '@/ui/text/variants';
import { AuthPage } from '../AuthPage';
import { passwordFailure } from './passwordFailure';

/** Asks for the link with which a forgotten password is replaced. */
export const ForgotPasswordScreen = ({
  route,
  navigation,
}: GuestScreenProps<'ForgotPassword', LoginParams>) => {
  const [email, setEmail] = useState('');
  const { busy, run } = useOneAtATime((failure) => showAlert('Error', passwordFailure(failure)));

  const submit = () => {
    // The keyboard's submit gets here even when the button is disabled. An empty field is passed
    // over silently, whereas a malformed address gets an alert.
    if (!email) return;
    if (!isValidEmail(email)) return showAlert('Error', 'E-mail is invalid format');
    void run(async () => {
      // The answer isn't looked at: whatever doesn't throw counts as sent.
      await ResetPassword({ email });
      // The typed address stands last in the spread, so it wins over an e-mail already in the
      // params. Params that are undefined spread to nothing. The push goes through leadOn because
      // the answer may come after the person has gone back.
      leadOn(navigation, () => navigation.push('EmailSent', { ...route.params, email }));
    });
  };

  return (
    <AuthPage onClose={route.params?.modalMode ? navigation.goBack : undefined}>
      <View style={styles.body}>
        <PageTitle>Forgot password?</PageTitle>
        <RegularP>
          Please enter the email address associated with your account. We will email you a link to reset your
          password.
        </RegularP>
        <Field
          aria-label="Email"
          placeholder="Email"
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={submit}
        />
        <Button title="Send email" disabled={!email} loading={busy} onPress={submit} />
      </View>
    </AuthPage>
  );
};

const styles = StyleSheet.create({ body: { gap: 16 } });
