/*
 * Shows the sign-up page that leads to the e-mail form or signs up with a social account. The
 * route's params decide its wording and whether it can be closed, and go on whole to the e-mail
 * and sign-in screens. A social sign-up ends in `backupHistory` instead, with the redirect and
 * origin taken from those params.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP } from '@/ui/text/variants';
import { signUpAttribution, signUpOrigin } from '../attribution';
import { AuthPage } from '../AuthPage';
import { TextAction } from '../TextAction';
import { EmailSignUpEntry } from './EmailSignUpEntry';
import { SocialSignUpButtons } from './SocialSignUpButtons';
import { trackSignUpPage } from './trackSignUpPage';

export const SignUpSocialsScreen = ({
  route,
  navigation,
}: GuestScreenProps<'SignUpSocials', LoginParams>) => {
  // The route may come without params. `modalMode` and `fromHost` only shape this page and are
  // kept out of what `signUpOrigin` gets.
  const { modalMode, fromHost, redirectTo, ...params } = route.params ?? {};
  // Worked out once, on mount: later changes of the params don't alter where the sign-up is said
  // to come from.
  const [attribution] = useState(() => signUpAttribution(signUpOrigin({ ...params, redirectTo })));
  // While another screen is in front, the page gets no `onClose`, so it can't call `goBack` on
  // that screen's behalf.
  const focused = useIsFocused();

  useEffect(() => {
    trackSignUpPage();
    void trackAmplitudeEvent('signuppageview');
  }, []);

  return (
    <AuthPage onClose={modalMode && focused ? navigation.goBack : undefined}>
      <PageTitle align="center">Create a free account</PageTitle>
      {modalMode && (
        <RegularP align="center" color="mediumGray" margin={{ top: 8 }}>
          You need to sign up or sign in before continuing
        </RegularP>
      )}
      <EmailSignUpEntry
        title={fromHost ? 'Start hosting' : 'Create account'}
        onOpen={() => navigation.navigate('SignUpEmail', route.params)}
      />
      <SocialSignUpButtons
        attribution={attribution}
        onDone={(user) =>
          void backupHistory(navigation, user, {
            redirect: redirectTo,
            createdFrom: attribution.created_from,
          })
        }
      />
      <TextAction
        margin={{ top: 24 }}
        text="I already have an account,"
        actionText="Sign in"
        onPress={() => navigation.navigate('SignIn', route.params)}
      />
    </AuthPage>
  );
};
