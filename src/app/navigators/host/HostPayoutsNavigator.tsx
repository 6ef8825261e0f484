/*
 * Lays out the stack for a host's earnings and payouts. It starts at the earnings by React
 * Navigation's default, the first route defined, since no initialRouteName is passed.
 */
import { backHeaderOptions, defaultScreenOptions, webViewOptions } from '@/flows/headers/headerOptions';
import type { HostPayoutsParams } from '../../routes/hostPayouts';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<HostPayoutsParams> = {
  PayoutEarnings: {
    screen: () => require('@/sections/earnings/earnings/PayoutEarningsScreen').PayoutEarningsScreen,
    options: backHeaderOptions('My earnings'),
  },
  PayoutHistory: {
    screen: () => require('@/sections/earnings/history/PayoutHistoryScreen').PayoutHistoryScreen,
    options: backHeaderOptions('Payouts history'),
  },
  NoPastPayout: {
    // A separate route with the same title as PayoutHistory, so both look alike in the header and
    // differ only in the screen below.
    screen: () => require('@/sections/earnings/history/NoPastPayoutsScreen').NoPastPayoutsScreen,
    options: backHeaderOptions('Payouts history'),
  },
  PayoutMethod: {
    screen: () => require('@/sections/earnings/method/PayoutMethodScreen').PayoutMethodScreen,
    options: backHeaderOptions('Payout method'),
  },
  PayoutNewAccount: {
    // Shares its title with PayoutMethod, for the same reason of one heading over two screens.
    screen: () => require('@/sections/earnings/set-up/NewAccountPayoutScreen').NewAccountPayoutScreen,
    options: backHeaderOptions('Payout method'),
  },
  Stripe: {
    screen: () => require('@/sections/earnings/set-up/StripeWebView').StripeWebView,
    options: webViewOptions,
  },
};

export const HostPayoutsNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
