import { backHeaderOptions, defaultScreenOptions, webViewOptions } from '@/flows/headers/headerOptions';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { BookingParams } from '../../routes';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<BookingParams> = {
  SpotBooking: {
    screen: () => require('@/sections/booking/checkout/SpotBookingScreen').SpotBookingScreen,
    options: backHeaderOptions('Book your visit'),
  },
  BookingRules: { screen: notBuiltYet, options: backHeaderOptions('Welcome to Fennock!') },
  BookingProfile: { screen: notBuiltYet, options: backHeaderOptions('Complete profile') },
  BookingConfirm: { screen: notBuiltYet, options: { ...webViewOptions, gestureEnabled: false } },
};

export const Booking = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
