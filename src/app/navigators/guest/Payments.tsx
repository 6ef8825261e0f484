/*
 * Wraps the payments screen in a stack of its own, so that guest mode can open it as one route
 * with the default screen options and its own header.
 */
import { defaultScreenOptions } from '@/flows/headers/headerOptions';
import { myPaymentHeaderOptions } from '../../headers/screenHeaders';
import type { PaymentsParams } from '../../routes/booking';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<PaymentsParams> = {
  Payments: {
    screen: () => require('@/sections/booking/payments/PaymentsScreen').PaymentsScreen,
    options: myPaymentHeaderOptions,
  },
};

export const Payments = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
