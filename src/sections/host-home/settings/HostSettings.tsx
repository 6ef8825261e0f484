import { ScrollView, StyleSheet } from 'react-native';
import type { HostScreenProps, HostTabsParams } from '@/app/routes';
import { useGetUser, useUpdateUser } from '@/data/operations/currentUser';
import { logOut } from '@/flows/sign-out/logOut';
import { useLogoutContext } from '@/flows/sign-out/LogoutProvider';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/fields/Divider';
import { SemiBoldM1 } from '@/ui/text/variants';
import { EarningsItem } from './EarningsItem';
import { ExternalLinks } from './ExternalLinks';
import { MenuItem } from './MenuItem';

const grey = { size: 20, color: Palette.deepGray };

export const HostSettings = ({ navigation }: HostScreenProps<'Settings', HostTabsParams>) => {
  const { user, refetch } = useGetUser();
  const { updateUser } = useUpdateUser();
  const logout = useLogoutContext();

  // The other mode shows at once, also without a network.
  const switchToGuestMode = () => {
    navigation.navigate('Guest', { screen: 'GuestTabs', params: { screen: 'Explore' } });
    if (!user) return;
    updateUser({
      variables: { id: user.id, hostMode: false },
      optimisticResponse: { updateUser: { ...user, hostMode: false } },
    }).catch(() => undefined);
  };

  const signOut = () => {
    logout?.loggingOutStarted();
    void logOut(user?.id ?? null, () => logout?.loggingOutFinished());
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SemiBoldM1 role="heading" margin={{ bottom: 8 }}>
        Settings
      </SemiBoldM1>
      <MenuItem
        title="My profile"
        onPress={() =>
          navigation.navigate('GuestProfile', {
            user,
            onBack: () => void refetch().catch(() => undefined),
            isHost: true,
          })
        }
      >
        <Icons.PersonOutlineIcon {...grey} />
      </MenuItem>
      {user?.spots?.some(({ publishedAt }) => publishedAt) && (
        <EarningsItem onPress={() => navigation.navigate('Payouts', { screen: 'PayoutEarnings' })} />
      )}
      <MenuItem title="Add a spot" onPress={() => navigation.push('PublishSpot')}>
        <Icons.AddCircleIcon {...grey} />
      </MenuItem>
      <Divider margin={{ vertical: 8 }} />
      <MenuItem title="Get support" onPress={() => navigation.navigate('SupportMenu')} />
      <ExternalLinks showHelp={false} showPrivacy={false} onPressCallback={(open) => open()} />
      <Divider margin={{ vertical: 8 }} />
      <MenuItem title="Switch to guest mode" onPress={switchToGuestMode} />
      <MenuItem title="Sign out" titleColor="alertError500" onPress={signOut} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingHorizontal: 16, paddingVertical: 24 },
});
