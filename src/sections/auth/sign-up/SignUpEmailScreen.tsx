/*
 * Signs a person up by e-mail. The form's state and sending live in useEmailSignUp, the fields in
 * SignUpFields, and this screen joins them with a button, a notice and what follows a success. On
 * opening it focuses the e-mail field and scrolls to the form. The fromHost param changes only the
 * wording, and modalMode whether the page can be closed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { resetLoginPostActions } from '@/flows/sign-in/postActions';
import { Button } from '@/ui/buttons/Button';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { signUpOrigin } from '../attribution';
import { AuthPage } from '../AuthPage';
import { reportToAds } from './reportToAds';
import { SignUpFields } from './SignUpFields';
import { SignUpNotice } from './SignUpNotice';
import { useEmailSignUp } from './useEmailSignUp';

/** Brings the fields to the top, where the keyboard leaves them room. */
const BELOW_LOGO = 110;

export const SignUpEmailScreen = ({ route, navigation }: GuestScreenProps<'SignUpEmail', LoginParams>) => {
  // Takes out the two params that concern only the look of the page, so signUpOrigin gets the
  // rest. Without any params all of these are undefined.
  const { modalMode, fromHost, ...params } = route.params ?? {};
  // Kept from the first render, so the sign-up and the redirect after it name the same origin even
  // if the params change.
  const [createdFrom] = useState(() => signUpOrigin(params));
  const page = useRef<ScrollView>(null);
  const emailField = useRef<TextInputHandle>(null);

  // The callback gets the new user, whose id the report to the ads needs.
  const { form, change, submit, loading } = useEmailSignUp(createdFrom, (user) => {
    // Started but not awaited here, so the report below goes out at once and doesn't wait for the
    // navigation to end. The result is returned so that the hook can wait for it.
    const end = backupHistory(navigation, user, { redirect: params.redirectTo, createdFrom });
    reportToAds(user.id);
    return end;
  });

  const start = useEffectEvent(() => {
    // Coming from the account tab there is no earlier wish to carry on, so leftover actions are
    // dropped. From elsewhere they are kept.
    if (params.createdFrom === CreatedFrom.AccountApp) resetLoginPostActions();
    void trackAmplitudeEvent('signuppageview');
  });
  useEffect(() => {
    start();
    // Both wait for the screen to come in.
    const focus = setTimeout(() => emailField.current?.focus(), 300);
    // Comes 300 ms after the focus, and moves the page down by 110 points to bring the fields up.
    const scroll = setTimeout(() => page.current?.scrollTo({ y: BELOW_LOGO }), 600);
    // Leaving within the first 600 ms cancels what is still pending, so no timer outlives the
    // screen.
    return () => {
      clearTimeout(focus);
      clearTimeout(scroll);
    };
  }, []);

  return (
    <AuthPage onClose={modalMode ? navigation.goBack : undefined} scrollRef={page}>
      <SignUpFields form={form} change={change} submit={submit} emailRef={emailField} />
      <Button
        title={fromHost ? 'Start hosting' : 'Create account'}
        loading={loading}
        onPress={submit}
        style={styles.button}
      />
      <SignUpNotice
        action={fromHost ? 'start hosting' : 'create account'}
        onLinkPress={(url) => navigation.navigate('RootWebView', { url })}
      />
    </AuthPage>
  );
};

const styles = StyleSheet.create({ button: { marginVertical: 24 } });
