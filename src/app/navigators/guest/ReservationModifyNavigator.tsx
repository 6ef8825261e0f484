/*
 * Runs the change of a booked visit as a stack of two screens, the booking and the editing of its
 * date and time. ModifyBooking must stay first in the table, since the stack opens on the first
 * route when none is named.
 */
import { backHeaderOptions, defaultScreenOptions, modalHeaderOptions } from '@/flows/headers/headerOptions';
import type { ReservationModifyParams } from '../../routes/reservationModify';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<ReservationModifyParams> = {
  ModifyBooking: {
    screen: () => require('@/sections/visits/change/ModifyBookingLoader').ModifyBookingLoader,
    options: backHeaderOptions('Modify your visit'),
  },
  ModifyBookingTime: {
    screen: () => require('@/sections/visits/change/ModifyBookingTimeScreen').ModifyBookingTimeScreen,
    options: modalHeaderOptions('Edit date and time'),
  },
};

export const ReservationModifyNavigator = () => (
  <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />
);
