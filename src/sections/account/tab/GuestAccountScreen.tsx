/*
 * Shows the account menu of a signed-in guest, in groups set apart by dividers. Everything hangs
 * on the user from `useGetUser`: until there is one the screen draws nothing, and the loading
 * trace and the opening report get the same `!!user` flag. Rows mainly navigate, some taking data
 * of the user along, while switching mode and signing out are left to their own hooks. `isHost`
 * decides whether a person is offered host mode or the way to become a host.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { GuestTabsParams } from '@/app/routes/guest';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { initialLocation } from '@/data/device/initialLocation';
import { useGetUser } from '@/data/operations/people/currentUser';
import { isHost } from '@/data/rules/formats';
import { useSwitchMode } from '@/flows/navigation/useSwitchMode';
import { useSignOut } from '@/flows/sign-out/useSignOut';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP } from '@/ui/text/variants';
import { ExternalLinks } from './ExternalLinks';
import { Item } from './Item';
import { UserCard } from './UserCard';

/**
 * Shared by the icons of the `Item` rows; the sign-out row has its own icon color.
 */
const grey = { size: 20, color: Palette.deepGray };
/**
 * For the dividers between the groups. The last divider has a bottom margin only, since
 * `ExternalLinks` above it already ends in a margin of 24.
 */
const APART = { vertical: 24 };

/** The guest's menu. */
export const GuestAccountScreen = ({ navigation }: GuestScreenProps<'Account', GuestTabsParams>) => {
  // `refetch` goes to the profile screen inside `onBack`, so the user is read again when that
  // screen calls it. `void` drops the promise, as nothing here waits for it.
  const { user, refetch } = useGetUser();
  const switchMode = useSwitchMode();
  const signOut = useSignOut();
  // This hook and the next must stay above the early return: React needs the same hooks in the
  // same order on each render, with or without a user.
  useLoadingTrace('guest_account_trace', !!user);
  useOpeningReport({ event: TrackEvent.GuestAccount }, !!user);

  // From here on `user` is set, which the rows rely on when they read `user.spotAlert` or pass the
  // user to another screen.
  if (!user) return null;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <PageTitle>Account</PageTitle>
      <UserCard user={user} onPress={() => navigation.push('UserProfile', { user })} />
      <Item
        title="My profile"
        onPress={() => navigation.navigate('GuestProfile', { user, onBack: () => void refetch() })}
      >
        <Icons.PersonOutlineIcon {...grey} />
      </Item>
      <Item title="Notifications" onPress={() => navigation.navigate('NotificationSettings')}>
        <Icons.BellIcon {...grey} />
      </Item>
      <Item
        title="Membership"
        onPress={() => navigation.navigate('SpotMembership', { screen: 'MembershipAllSubscriptions' })}
      >
        <Icons.DiscountIcon {...grey} />
      </Item>
      <Item title="My dogs" onPress={() => navigation.navigate('MyDogs')}>
        <Icons.DogsPadIcon {...grey} />
      </Item>
      {isHost(user) ? (
        <Item title="Switch to host mode" onPress={() => switchMode(true)}>
          <Icons.SpotIcon {...grey} />
        </Item>
      ) : (
        <Item title="Host with Fennock" onPress={() => navigation.navigate('CreateHostProfile')}>
          <Icons.SpotIcon {...grey} />
        </Item>
      )}
      <Divider margin={APART} />
      <Item title="Payment methods" onPress={() => navigation.navigate('Payments')}>
        <Icons.CardOutlineIcon {...grey} />
      </Item>
      <Item
        title="New spot alerts"
        onPress={() =>
          navigation.navigate('SearchNotification', {
            spotAlert: user.spotAlert,
            userPosition: initialLocation(),
          })
        }
      >
        <Icons.BellOnIcon {...grey} />
      </Item>
      <Item title="My favorites" onPress={() => navigation.navigate('FavoritesScreen')}>
        <Icons.LikeOutlineIcon {...grey} />
      </Item>
      <Divider margin={APART} />
      <Item title="Get support" withoutMargin onPress={() => navigation.navigate('SupportMenu')} />
      <ExternalLinks showHelp={false} />
      <Divider margin={{ bottom: 24 }} />
      <Row self="stretch" onPress={signOut} style={styles.signOut}>
        <Icons.TurnOffIcon size={20} color={Palette.alertError500} />
        <MediumP color="alertError500">Sign out</MediumP>
      </Row>
    </ScrollView>
  );
};

/**
 * The gap of 12 puts the words of the sign-out row as far from their icon as the left margin of 12
 * does in `Item`.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 32 },
  signOut: { gap: 12, paddingVertical: 12 },
});
