/*
 * Lists the host's settings: the profile, earnings, spots, support, the way to guest mode and
 * signing out. Most of it is rows that navigate, while switching the mode and signing out are left
 * to their own hooks. The loaded user decides whether the earnings row shows and is passed on to
 * the profile.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { HostTabsParams } from '@/app/routes/host';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useSwitchMode } from '@/flows/navigation/useSwitchMode';
import { useSignOut } from '@/flows/sign-out/useSignOut';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { SemiBoldM1 } from '@/ui/text/variants';
import { EarningsItem } from './EarningsItem';
import { ExternalLinks } from './ExternalLinks';
import { MenuItem } from './MenuItem';

/**
 * Spread into the icons of the rows here, so that they match the one that `EarningsItem` draws for
 * itself.
 */
const grey = { size: 20, color: Palette.deepGray };

export const HostSettings = ({ navigation }: HostScreenProps<'Settings', HostTabsParams>) => {
  // `spots` may be missing while the user loads, hence the optional chaining below. One spot with
  // a `publishedAt` is enough for the earnings row; a host with two drafts doesn't get it.
  const { user, refetch } = useGetUser();
  const switchMode = useSwitchMode();
  const signOut = useSignOut();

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
            // Fetches the user anew on the way back from the profile. A failure is swallowed on
            // purpose: the data already shown stays, and no rejected promise is left unhandled.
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
      <MenuItem title="Switch to guest mode" onPress={() => switchMode(false)} />
      <MenuItem title="Sign out" titleColor="alertError500" onPress={signOut} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { paddingHorizontal: 16, paddingVertical: 24 },
});
