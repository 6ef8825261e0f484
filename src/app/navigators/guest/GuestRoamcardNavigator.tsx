import { useGetUser } from '@/data/operations/currentUser';
import { backHeaderOptions, minHeaderOptions, noHeaderOptions } from '@/flows/headers/headerOptions';
import { Loader } from '@/ui/feedback/Loader';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { GuestRoamcardParams } from '../../routes';
import { firstRoamcardScreen } from '../firstScreens';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';
import { useMembershipDraw } from './useMembershipDraw';

const ROUTES: RouteTable<GuestRoamcardParams> = {
  RoamcardStart: { screen: notBuiltYet, options: minHeaderOptions, inherits: true },
  RoamcardOnboarding: { screen: notBuiltYet, options: noHeaderOptions, inherits: true },
  RoamcardConfirmation: { screen: notBuiltYet, options: minHeaderOptions, inherits: true },
  RoamcardManage: { screen: notBuiltYet, options: minHeaderOptions },
  RoamcardCancelled: { screen: notBuiltYet, options: minHeaderOptions },
  MembershipConfirmCancel: { screen: notBuiltYet, options: backHeaderOptions('Cancel my membership') },
  RoamcardSelectTier: { screen: notBuiltYet, options: minHeaderOptions },
};

/** Signing up for the membership, and managing it. */
export const GuestRoamcardNavigator = ({ route }: ScreenProps) => {
  const { user, loading } = useGetUser();
  const drawing = useMembershipDraw();
  if (loading || drawing) return <Loader />;
  return <Stack routes={ROUTES} initialRouteName={firstRoamcardScreen(user)} params={route.params} />;
};
