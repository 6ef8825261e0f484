/*
 * Signs a person in by e-mail or through Apple, Facebook or Google. The screen holds only the
 * typed text; useSignIn does the work and leads on afterwards. With modalMode in the params the
 * screen lies over another one: it can then be closed, and what was to happen after the sign-in is
 * kept. The params are also handed to the screens for a forgotten password and for signing up, so
 * the redirect survives a detour.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { trackAmplitudeEvent, trackEvent } from '@/data/analytics/track';
import { resetLoginPostActions } from '@/flows/sign-in/postActions';
import { appleSignIn } from '@/platform/apple-sign-in';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { Divider } from '@/ui/layout/Divider';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP, RegularP } from '@/ui/text/variants';
import { AuthPage } from '../AuthPage';
import { AppleLoginButton, FacebookLoginButton, GoogleLoginButton } from '../loginButtons';
import { TextAction } from '../TextAction';
import { useSignIn } from './useSignIn';

export const SignInScreen = ({ route, navigation }: GuestScreenProps<'SignIn', LoginParams>) => {
  // The screen may be opened without params. The empty object lets the reads below give undefined,
  // while the links to other screens pass on route.params as it came.
  const params = route.params ?? {};
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  // Joins the two fields: the e-mail field gets it as its next field, the password field as its
  // own ref.
  const passwordField = useRef<TextInputHandle>(null);
  // Its loading is shown on the e-mail button alone. The service buttons get nothing that tells of
  // a sign-in under way.
  const signIn = useSignIn(navigation, params);
  // Shared by the button and the password field's keyboard submit. The latter ignores the button's
  // disabled state, so signInByEmail checks for empty text itself.
  const submit = () => signIn.signInByEmail(email, password);

  // An effect event sees the current params without being a dependency of the effect, so the
  // effect can keep its empty list.
  const start = useEffectEvent(() => {
    // Over another screen the sign-in goes on with what the person wanted to do there.
    if (!params.modalMode) resetLoginPostActions();
    // Not waited for, so tracking can't hold up the screen.
    void trackAmplitudeEvent('signinpageview');
    trackEvent(TrackEvent.SignIn, { [TrackDimension.Guest]: 'New' });
  });
  // The empty list ties this to mounting: typing or new params don't count another page view, nor
  // do they reset the post-login actions again.
  useEffect(() => start(), []);

  return (
    <AuthPage testID="SignInScreen" onClose={params.modalMode ? navigation.goBack : undefined}>
      <PageTitle margin={{ bottom: 24 }}>Sign in</PageTitle>
      {params.notice && (
        <RegularP color="mediumGray" margin={{ bottom: 24 }}>
          {params.notice}
        </RegularP>
      )}
      <View style={styles.fields}>
        <Field
          testID="loginField"
          aria-label="Email address"
          placeholder="Email address"
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          returnKeyType="next"
          value={email}
          onChangeText={setEmail}
          nextField={passwordField}
        />
        <Field
          testID="passwordField"
          aria-label="Password"
          placeholder="Password"
          secureTextEntry
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          value={password}
          onChangeText={setPassword}
          inputRef={passwordField}
          onSubmitEditing={submit}
        />
        <Button
          testID="submitButton"
          title="Sign in"
          disabled={!email || !password}
          loading={signIn.loading}
          onPress={submit}
        />
      </View>
      <MediumP
        align="center"
        color="primaryGreen500"
        onPress={() => navigation.push('ForgotPassword', route.params)}
        style={styles.forgot}
      >
        I forgot my password
      </MediumP>
      <Divider margin={{ bottom: 24 }} />
      <View style={styles.services}>
        {appleSignIn.isOffered && <AppleLoginButton isLogin onPress={signIn.signInWithApple} />}
        <FacebookLoginButton isLogin onPress={signIn.signInWithFacebook} />
        <GoogleLoginButton isLogin onPress={signIn.signInWithGoogle} />
      </View>
      <TextAction
        margin={{ top: 24 }}
        text="Don't have an account?"
        actionText="Sign up"
        onPress={() => navigation.navigate('SignUpSocials', route.params)}
      />
    </AuthPage>
  );
};

const styles = StyleSheet.create({
  fields: { gap: 16 },
  forgot: { alignSelf: 'center', paddingVertical: 16 },
  services: { gap: 12 },
});
