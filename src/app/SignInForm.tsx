/*
 * Asks for an e-mail address and a password and signs in with them, from the button or from the
 * keyboard's submit in the password field. Success is only reported through `onSignedIn`; the form
 * keeps its texts and leaves it to its owner to take it away. A refusal appears as an alert above
 * the button.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { LoginAction, type Refusal } from '@/data/client/session';
import { Palette } from '@/palette';

/**
 * A refusal is a text or an object. In an object `message` goes before `error`, so { error: 'Wrong
 * password' } gives 'Wrong password', and an object with neither gives the fixed sentence.
 */
const refusalText = (refusal: Refusal) =>
  typeof refusal === 'string' ? refusal : (refusal.message ?? refusal.error ?? 'The server did not answer');

export const SignInForm = ({ onSignedIn }: { onSignedIn: () => void }) => {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [refusal, setRefusal] = useState<string>();

  const signIn = async () => {
    // Takes the last refusal away first, so that it doesn't stand there while a new attempt is
    // under way.
    setRefusal(undefined);
    try {
      await LoginAction('email', { email, password });
      onSignedIn();
    } catch (reason) {
      setRefusal(refusalText(reason as Refusal));
    }
  };

  return (
    <View style={styles.form}>
      <TextInput
        style={styles.field}
        placeholder="E-mail"
        aria-label="E-mail"
        placeholderTextColor={Palette.mediumGray}
        inputMode="email"
        autoCapitalize="none"
        value={email}
        onChangeText={setEmail}
      />
      <TextInput
        style={styles.field}
        placeholder="Password"
        aria-label="Password"
        placeholderTextColor={Palette.mediumGray}
        secureTextEntry
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={() => void signIn()}
      />
      {refusal && (
        <Text role="alert" style={styles.refusal}>
          {refusal}
        </Text>
      )}
      <Pressable role="button" style={styles.button} onPress={() => void signIn()}>
        <Text style={styles.buttonText}>Sign in</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch', gap: 12 },
  field: {
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Palette.fogGray,
    borderRadius: 8,
    fontSize: 16,
    color: Palette.deepGray,
  },
  refusal: { fontSize: 14, color: Palette.alertError500 },
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: Palette.primaryGreen500,
  },
  buttonText: { fontSize: 16, fontWeight: '600', color: Palette.white },
});
