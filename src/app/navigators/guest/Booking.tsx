/*
 * Runs the booking steps as a stack inside guest mode, from the checkout through rules and profile
 * to the confirmation. No `initialRouteName` is given, so the order of the table matters:
 * SpotBooking stands first and is what the stack opens on.
 */
import { backHeaderOptions, defaultScreenOptions, webViewOptions } from '@/flows/headers/headerOptions';
import type { BookingParams } from '../../routes/booking';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<BookingParams> = {
  SpotBooking: {
    screen: () => require('@/sections/booking/checkout/SpotBookingScreen').SpotBookingScreen,
    options: backHeaderOptions('Book your visit'),
  },
  BookingRules: {
    screen: () => require('@/sections/booking/first-booking/BookingRulesScreen').BookingRulesScreen,
    options: backHeaderOptions('Read our rules'),
  },
  BookingProfile: {
    screen: () => require('@/sections/booking/first-booking/BookingProfileScreen').BookingProfileScreen,
    options: backHeaderOptions('Complete profile'),
  },
  BookingConfirm: {
    // `gestureEnabled` comes after the spread so that it wins: a swipe must not lead from the
    // confirmation back into the steps before it.
    screen: () => require('@/sections/booking/confirmation/BookingConfirmedScreen').BookingConfirmedScreen,
    options: { ...webViewOptions, gestureEnabled: false },
  },
};

export const Booking = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
