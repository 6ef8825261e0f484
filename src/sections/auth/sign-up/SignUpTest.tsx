/*
 * Draws a welcome page with four ways on: the e-mail form, a social account, signing in, or going
 * on as a guest. The first three carry the same `createdFrom`. Only the social way finishes on
 * this page, through `backupHistory`; the others navigate away.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { trackEvent } from '@/data/analytics/track';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { navigateToDrawer } from '@/flows/navigation/modes';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { Button } from '@/ui/buttons/Button';
import { textUnderline } from '@/ui/styles/shadows';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP, RegularS1 } from '@/ui/text/variants';
import { signUpAttribution } from '../attribution';
import { AuthPage } from '../AuthPage';
import { TextAction } from '../TextAction';
import { SignUpCollage } from './SignUpCollage';
import { SocialSignUpButtons } from './SocialSignUpButtons';

/**
 * Fixed here because the page reads no route params. The navigation params, the attribution and
 * `backupHistory` share this one value, so a sign-up can't be given two origins.
 */
const createdFrom = CreatedFrom.HomelpApp;
/**
 * Depends on nothing from a render, so it is made once, when the module loads.
 */
const attribution = signUpAttribution(createdFrom);

/** The first page of all for who isn't signed in. */
export const SignUpTest = ({ navigation }: GuestScreenProps<'SignUpTest', LoginParams>) => {
  // The arrow hands React the result of `trackEvent`, and React takes a function returned here for
  // a cleanup: the call has to go on returning nothing. It runs once per mount and, unlike
  // `trackSignUpPage`, sends no back-end event.
  useEffect(() => trackEvent(TrackEvent.SignUp, { [TrackDimension.Guest]: 'New' }), []);

  return (
    <AuthPage>
      <SignUpCollage />
      <PageTitle align="center" margin={{ top: 16 }}>
        Rent safe and private dog parks hosted by locals
      </PageTitle>
      <RegularS1 align="center" margin={{ vertical: 16 }}>
        Create a free account or sign in to get started
      </RegularS1>
      <Button
        title="Sign up with email"
        onPress={() => navigation.navigate('SignUpEmail', { createdFrom, modalMode: false, fromHost: false })}
      />
      <SocialSignUpButtons
        attribution={attribution}
        onDone={(user) => void backupHistory(navigation, user, { createdFrom })}
      />
      <TextAction
        margin={{ top: 24 }}
        text="I already have an account,"
        actionText="Sign in"
        onPress={() => navigation.navigate('SignIn', { createdFrom, modalMode: false })}
      />
      <MediumP color="primaryGreen500" onPress={() => navigateToDrawer('Guest')} style={styles.later}>
        Sign up later
      </MediumP>
    </AuthPage>
  );
};

/**
 * The padding belongs to the text that takes the press, so it widens the area to hit.
 */
const styles = StyleSheet.create({
  later: { alignSelf: 'center', marginTop: 8, padding: 12, ...textUnderline },
});
