/*
 * Shows one of three things from the answer of the user query: the person with their unread count,
 * a loading line, or the reason why there is no user, with the sign-in form below it. A successful
 * sign-in asks the query again, and its answer puts the name in place of the form.
 */
import { StyleSheet, Text, View } from 'react-native';
import { graphqlErrorString } from '@/data/client/errors';
import { useGetUser } from '@/data/operations/currentUser';
import { useUnreadMessagesCount } from '@/data/operations/UnreadMessagesProvider';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Palette } from '@/palette';
import { SignInForm } from './SignInForm';

/** Who is signed in and how many of their conversations hold something new. */
export const StartScreen = () => {
  const { user, loading, error, refetch } = useGetUser();
  const unread = useUnreadMessagesCount();

  // The user is tested before `loading`, so a person who is already known stays on the screen
  // while the query runs again.
  return (
    <View style={styles.screen}>
      <AmenityIcons.AnimalPrint size={48} color={Palette.primaryGreen500} />
      {user ? (
        <>
          <Text role="heading" style={styles.title}>
            {user.nameAndInitial}
          </Text>
          <Text style={styles.text}>Unread conversations: {unread}</Text>
        </>
      ) : loading ? (
        <Text style={styles.text}>Loading</Text>
      ) : (
        <>
          <Text style={styles.text}>{graphqlErrorString(error) ?? 'Nobody is signed in'}</Text>
          <SignInForm onSignedIn={() => void refetch()} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    minHeight: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: Palette.white,
  },
  title: { fontSize: 24, fontWeight: '600', color: Palette.darkGray },
  text: { fontSize: 16, color: Palette.deepGray },
});
