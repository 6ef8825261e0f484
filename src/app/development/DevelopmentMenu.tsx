import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoginAction } from '@/data/client/session';
import { GET_USER, useGetUser, useUpdateUser } from '@/data/operations/currentUser';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { logOut } from '@/flows/sign-out/logOut';
import { useLogoutContext } from '@/flows/sign-out/LogoutProvider';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { readSignedInUser } from '@/sections/auth/readSignedInUser';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Field } from '@/ui/fields/Field';
import type { ScreenProps } from '../navigators/Stack';

/** Short ways for developers. Changing the mode and signing out move to the account and the host settings. */
export const DevelopmentMenu = ({ navigation }: ScreenProps) => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const logout = useLogoutContext();
  const [link, setLink] = useState('fennock://');

  const signIn = async (email: string) => {
    await LoginAction('email', { email, password: 'walkies' });
    await backupHistory(navigation, await readSignedInUser(GET_USER));
  };

  const switchMode = () => {
    if (!user) return;
    const hostMode = !user.hostMode;
    if (hostMode) navigation.navigate('Host', { screen: 'HostTabs', params: { screen: 'Home' } });
    else navigation.navigate('Guest', { screen: 'GuestTabs', params: { screen: 'Explore' } });
    updateUser({
      variables: { id: user.id, hostMode },
      optimisticResponse: { updateUser: { ...user, hostMode } },
    }).catch(() => undefined);
  };

  const signOut = () => {
    logout?.loggingOutStarted();
    void logOut(user?.id ?? null, () => logout?.loggingOutFinished());
  };

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {user ? (
        <>
          <SecondaryButton
            title={user.hostMode ? 'Switch to guest mode' : 'Switch to host mode'}
            onPress={switchMode}
          />
          <SecondaryButton title="Sign out" onPress={signOut} />
        </>
      ) : (
        <>
          <SecondaryButton title="Sign in as guest" onPress={() => void signIn('guest@fennock.example')} />
          <SecondaryButton title="Sign in as host" onPress={() => void signIn('host@fennock.example')} />
        </>
      )}
      <SecondaryButton title="Gallery" onPress={() => navigation.navigate('Gallery')} />
      <Field aria-label="Link" value={link} onChangeText={setLink} autoCapitalize="none" />
      <SecondaryButton title="Open link" onPress={() => void links.open(link)} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 24, backgroundColor: Palette.white },
});
