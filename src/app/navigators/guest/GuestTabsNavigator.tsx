/*
 * Builds the bottom tabs of guest mode from the user and their Playmates test group. It shows a
 * loader until both are settled, then takes the signed-in or signed-out table and decides whether
 * Playmates is in it.
 */
import { useEffect } from 'react';
import { trackBackEndEvent } from '@/data/analytics/track';
import { useGetUser } from '@/data/operations/people/currentUser';
import { TopSpacer } from '@/flows/headers/TopSpacer';
import { Loader } from '@/ui/feedback/Loader';
import type { GuestTabsParams } from '../../routes/guest';
import { hasPlaymatesTab } from '../firstScreens';
import { Tabs, type TabTable } from '../Tabs';
import { GuestTabBar } from './GuestTabBar';
import { usePlaymatesGroup } from './usePlaymatesGroup';

const TABS: TabTable<GuestTabsParams> = {
  Explore: { screen: () => require('./SearchNavigator').SearchNavigator, options: { headerShown: false } },
  Chat: {
    screen: () => require('@/sections/chat/list/AllChatsScreen').AllChatsScreen,
    initialParams: { isHosting: false },
  },
  Visits: { screen: () => require('@/sections/visits/list/VisitsScreen').VisitsScreen },
  Playmates: { screen: () => require('./PlaymatesNavigator').PlaymatesNavigator },
  Account: { screen: () => require('@/sections/account/tab/GuestAccountScreen').GuestAccountScreen },
};

/**
 * Keeps Explore and swaps the other screens. The route names stay the same, so signing in changes
 * what a tab shows, not where it is.
 */
const SIGNED_OUT_TABS: TabTable<GuestTabsParams> = {
  ...TABS,
  Chat: {
    screen: () => require('@/sections/auth/NoAuthTab').NoAuthChatScreen,
    initialParams: { isHosting: false },
  },
  Visits: { screen: () => require('@/sections/auth/NoAuthTab').NoAuthVisitsScreen },
  Playmates: { screen: () => require('@/sections/auth/NoAuthTab').NoAuthPlaymatesScreen },
  Account: { screen: () => require('@/sections/account/tab/NoAuthAccountScreen').NoAuthAccountScreen },
};

const SCREEN_OPTIONS = { header: () => <TopSpacer /> };

export const GuestTabsNavigator = () => {
  const { user, loading } = useGetUser();
  const { group, drawing } = usePlaymatesGroup();

  const hasBooked = Boolean(user?.reservations?.length);
  // Signed-out visitors count as not having booked. `user?.id` is a dependency so that a change of
  // person is reported anew.
  useEffect(() => {
    if (!loading && !hasBooked)
      trackBackEndEvent('session_with_no_booking_v2_view', JSON.stringify({ test_group: true }));
  }, [loading, hasBooked, user?.id]);

  if (loading || drawing) return <Loader />;
  const tabs = user?.id ? TABS : SIGNED_OUT_TABS;
  // Overriding a key keeps its place, so Playmates stays between Visits and Account. With group
  // true the entry becomes false; with group false even a signed-out visitor gets the tab.
  return (
    <Tabs
      tabs={{ ...tabs, Playmates: hasPlaymatesTab(group, user) && tabs.Playmates }}
      bar={GuestTabBar}
      screenOptions={SCREEN_OPTIONS}
    />
  );
};
