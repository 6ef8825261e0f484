import { backHeaderOptions, defaultScreenOptions, modalHeaderOptions } from '@/flows/headers/headerOptions';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { ReservationModifyParams } from '../../routes';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<ReservationModifyParams> = {
  ModifyBooking: { screen: notBuiltYet, options: backHeaderOptions('Modify your visit') },
  ModifyBookingTime: { screen: notBuiltYet, options: modalHeaderOptions('Edit date and time') },
};

export const ReservationModifyNavigator = () => (
  <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />
);
