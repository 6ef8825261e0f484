/*
 * Wraps the subscriptions screen in a stack of its own, which guest mode opens as
 * `SpotMembership`. The params of that outer route are handed on to `Stack`, and the entry is
 * marked `inherits`.
 */
import { backHeaderOptions } from '@/flows/headers/headerOptions';
import type { GuestMembershipParams } from '../../routes/membership';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';

const ROUTES: RouteTable<GuestMembershipParams> = {
  MembershipAllSubscriptions: {
    screen: () =>
      require('@/sections/membership/overview/MembershipAllSubscriptionsScreen')
        .MembershipAllSubscriptionsScreen,
    options: backHeaderOptions('Your membership'),
    inherits: true,
  },
};

export const GuestMembershipNavigator = ({ route }: ScreenProps) => (
  <Stack routes={ROUTES} params={route.params} />
);
