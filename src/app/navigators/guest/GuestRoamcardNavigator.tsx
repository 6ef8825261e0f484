/*
 * Runs the membership screens as a stack whose first screen depends on the user. It waits for two
 * things, the user and the membership draw, and shows a loader until both are settled. Then
 * `firstRoamcardScreen` picks the opening screen, and the params of the outer route are handed on
 * to `Stack`.
 */
import { useGetUser } from '@/data/operations/people/currentUser';
import { backHeaderOptions, minHeaderOptions, noHeaderOptions } from '@/flows/headers/headerOptions';
import { Loader } from '@/ui/feedback/Loader';
import type { GuestRoamcardParams } from '../../routes/membership';
import { firstRoamcardScreen } from '../firstScreens';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';
import { useMembershipDraw } from './useMembershipDraw';

const ROUTES: RouteTable<GuestRoamcardParams> = {
  RoamcardStart: {
    screen: () => require('@/sections/membership/start/RoamcardStartScreen').RoamcardStartScreen,
    options: minHeaderOptions,
    inherits: true,
  },
  RoamcardOnboarding: {
    screen: () =>
      require('@/sections/membership/onboarding/RoamcardOnboardingScreen').RoamcardOnboardingScreen,
    options: noHeaderOptions,
    inherits: true,
  },
  RoamcardConfirmation: {
    screen: () => require('@/sections/membership/confirmation/RoamcardConfirmation').RoamcardConfirmation,
    options: minHeaderOptions,
    inherits: true,
  },
  RoamcardManage: {
    screen: () => require('@/sections/membership/manage/RoamcardManageScreen').RoamcardManageScreen,
    options: minHeaderOptions,
  },
  RoamcardCancelled: {
    screen: () => require('@/sections/membership/manage/RoamcardCancelledScreen').RoamcardCancelledScreen,
    options: minHeaderOptions,
  },
  MembershipConfirmCancel: {
    screen: () =>
      require('@/sections/membership/manage/MembershipConfirmCancelScreen').MembershipConfirmCancelScreen,
    options: backHeaderOptions('Cancel my membership'),
  },
  RoamcardSelectTier: {
    screen: () => require('@/sections/membership/tiers/RoamcardSelectTierScreen').RoamcardSelectTierScreen,
    options: minHeaderOptions,
  },
};

/** Signing up for the membership, and managing it. */
export const GuestRoamcardNavigator = ({ route }: ScreenProps) => {
  const { user, loading } = useGetUser();
  const drawing = useMembershipDraw();
  // A stack reads `initialRouteName` when it mounts and does not move when the name changes later.
  // Mounted before the user has loaded, it would open on RoamcardOnboarding for everyone, even for
  // someone with a cancelled trial, who belongs on RoamcardStart.
  if (loading || drawing) return <Loader />;
  return <Stack routes={ROUTES} initialRouteName={firstRoamcardScreen(user)} params={route.params} />;
};
