/*
 * Offers a signed-out person the ways to an account in place of a tab's content. E-mail sign-up
 * and sign-in open as screens under Login, while the social buttons finish on the spot and go on
 * through backupHistory. The tab's createdFrom goes with each way, so that the new account can be
 * traced to where it began.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { MediumP } from '@/ui/text/variants';
import { signUpAttribution } from '../attribution';
import { TextAction } from '../TextAction';
import { EmailSignUpEntry } from './EmailSignUpEntry';
import { SocialSignUpButtons } from './SocialSignUpButtons';
import { trackSignUpPage } from './trackSignUpPage';

export interface SignUpBlockProps {
  /** The tab that it stands on. */
  createdFrom?: CreatedFrom;
  navigation: Navigation;
}

/** In the place of a tab's content while nobody is signed in. */
export const SignUpBlock = ({ createdFrom, navigation }: SignUpBlockProps) => {
  // Settled on the first render, with AccountApp standing in when no tab is named. A later change
  // of the prop doesn't reach it.
  const [attribution] = useState(() => signUpAttribution(createdFrom ?? CreatedFrom.AccountApp));

  // Passed as the effect itself, so React would take a function returned by it as the cleanup. The
  // empty list makes it run on mounting, not on each render.
  useEffect(trackSignUpPage, []);

  // Hands on the prop as it came: without a tab the opened screen gets undefined, not the
  // AccountApp used for the attribution above.
  const open = (screen: 'SignUpEmail' | 'SignIn') =>
    navigation.navigate('Login', { screen, params: { createdFrom } });

  return (
    <View style={styles.block}>
      <MediumP align="center">Create a free account to start using Fennock</MediumP>
      <EmailSignUpEntry title="Create account" onOpen={() => open('SignUpEmail')} />
      <SocialSignUpButtons
        attribution={attribution}
        onDone={(user) => void backupHistory(navigation, user, { createdFrom: attribution.created_from })}
      />
      <TextAction
        margin={{ top: 24 }}
        text="I already have an account,"
        actionText="Sign in"
        onPress={() => open('SignIn')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
