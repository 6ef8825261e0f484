import { backHeaderOptions, defaultScreenOptions, webViewOptions } from '@/flows/headers/headerOptions';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { HostPayoutsParams } from '../../routes';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<HostPayoutsParams> = {
  PayoutEarnings: { screen: notBuiltYet, options: backHeaderOptions('My earnings') },
  PayoutHistory: { screen: notBuiltYet, options: backHeaderOptions('Payouts history') },
  NoPastPayout: { screen: notBuiltYet, options: backHeaderOptions('Payouts history') },
  PayoutMethod: { screen: notBuiltYet, options: backHeaderOptions('Payout method') },
  PayoutNewAccount: { screen: notBuiltYet, options: backHeaderOptions('Payout method') },
  Stripe: { screen: notBuiltYet, options: webViewOptions },
};

export const HostPayoutsNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
