/*
 * Offers shortcuts: signing in as one of two test people, the gallery, and opening a link typed by
 * hand. The sign-in buttons show only while there is no user; a sign-in is followed by the same
 * `backupHistory` step that takes the navigation and the user just read.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoginAction } from '@/data/client/session/session';
import { GET_USER, useGetUser } from '@/data/operations/people/currentUser';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { readSignedInUser } from '@/sections/auth/readSignedInUser';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Field } from '@/ui/fields/Field';
import type { ScreenProps } from '../navigators/Stack';

/** Short ways for developers. */
export const DevelopmentMenu = ({ navigation }: ScreenProps) => {
  const { user } = useGetUser();
  // Starts with the app's own scheme, so that only the rest of a link has to be typed.
  const [link, setLink] = useState('fennock://');

  const signIn = async (email: string) => {
    await LoginAction('email', { email, password: 'walkies' });
    // The user must be read after `LoginAction` has finished, so that the answer belongs to the
    // new session; `backupHistory` then works with that person.
    await backupHistory(navigation, await readSignedInUser(GET_USER));
  };

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {!user && (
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
