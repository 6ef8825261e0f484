/*
 * Shows whether a confirmation link has worked, in one layout that the email and phone pages fill
 * with their icon, subject and check. `useVerified` gives undefined, true or false, which become a
 * loader, a thank-you or a request to open the newest message.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type CurrentUser, useGetUser } from '@/data/operations/people/currentUser';
import type { Navigation } from '@/flows/navigation/types';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Loader } from '@/ui/feedback/Loader';
import { Logo } from '@/ui/images/Logo';
import { Column } from '@/ui/layout/Column';
import { SemiBoldM2 } from '@/ui/text/variants';
import { useVerified } from './useVerified';

interface LandingProps {
  icon: ReactNode;
  /** "email address" */
  subject: string;
  /**
   * Decides only when the visit to the link came out as false; `useVerified` then asks it about
   * the refetched user.
   */
  isVerified: (user: CurrentUser) => boolean;
  navigation: Navigation;
}

/** Where the link of a confirmation message leads. */
export const Landing = ({ icon, subject, isVerified, navigation }: LandingProps) => {
  // Added to the padding of 24, so an inset of 47 starts the content at 71.
  const { top } = useSafeAreaInsets();
  const { user } = useGetUser();
  const verified = useVerified(isVerified);
  // A person with at least one reservation goes to `ExploreSpots`; without any, or without a
  // loaded user, it is `Home`. The nested params name the screens from the outside in.
  const browse = () =>
    navigation.navigate('Guest', {
      screen: 'GuestTabs',
      params: {
        screen: 'Explore',
        params: { screen: user?.reservations?.length ? 'ExploreSpots' : 'Home' },
      },
    });

  // Compared with undefined because false is an answer too and must lead to the failure text.
  if (verified === undefined) return <Loader />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, { paddingTop: 24 + top }]}>
      <Logo />
      <Column flex={1} items="center" content="center" style={styles.middle}>
        {icon}
        <SemiBoldM2 align="center" role={verified ? undefined : 'alert'}>
          {verified
            ? `Thank you, your ${subject} is now verified`
            : `Your ${subject} could not be verified. Please open the link of the newest message again.`}
        </SemiBoldM2>
        <Button title="Browse spots" onPress={browse} />
      </Column>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, padding: 24 },
  middle: { gap: 24 },
});
