/*
 * Shows the host's four tabs once the user and the count of reservations have been waited for, and
 * a loader until then. Whether the user has an id picks one of two tab tables, which differ only
 * in the Chat tab.
 */
import { useGetUser } from '@/data/operations/people/currentUser';
import { useTotalCountReservations } from '@/data/operations/bookings/hostReservations';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import type { HostTabsParams } from '../../routes/host';
import { Tabs, type TabTable } from '../Tabs';
import { useFirstWait } from '../useFirstWait';
import { HostTabBar } from './HostTabBar';

const TABS: TabTable<HostTabsParams> = {
  Home: { screen: () => require('@/sections/host-home/dashboard/HostDashboardScreen').HostDashboardScreen },
  Chat: {
    screen: () => require('@/sections/chat/list/AllChatsScreen').AllChatsScreen,
    initialParams: { isHosting: true },
  },
  Reservations: {
    screen: () =>
      require('@/sections/host-reservations/list/HostReservationsListScreen').HostReservationsListScreen,
  },
  Settings: { screen: () => require('@/sections/host-home/settings/HostSettings').HostSettings },
};

/** A session can end while the tabs are open. */
const SIGNED_OUT_TABS: TabTable<HostTabsParams> = {
  ...TABS,
  Chat: {
    // Keeps the name Chat, so links and the icon table work the same for both tables.
    screen: () => require('@/sections/auth/NoAuthTab').NoAuthChatScreen,
    initialParams: { isHosting: true },
  },
};

const SCREEN_OPTIONS = { headerShown: false, sceneStyle: { backgroundColor: Palette.white } };

export const HostTabsNavigator = () => {
  const { user, loading } = useGetUser();
  // Only the loading flag is used here; the count itself is not.
  const { loading: loadingCount } = useTotalCountReservations();
  if (useFirstWait(loading || loadingCount)) return <Loader />;
  // Decided anew on each render, so the Chat tab changes as soon as the user's id goes away.
  return <Tabs tabs={user?.id ? TABS : SIGNED_OUT_TABS} bar={HostTabBar} screenOptions={SCREEN_OPTIONS} />;
};
