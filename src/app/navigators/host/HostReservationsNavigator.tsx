import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import { TitleActionsHeader } from '@/flows/headers/TitleActionsHeader';
import { TitleFilterHeader } from '@/flows/headers/TitleFilterHeader';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { HostReservationsParams } from '../../routes';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<HostReservationsParams> = {
  ReservationsList: {
    screen: notBuiltYet,
    options: { header: (props) => <TitleFilterHeader {...props} title="Reservations" /> },
  },
  HostReservationLoader: { screen: notBuiltYet, options: { headerShown: false } },
  Reservation: {
    screen: notBuiltYet,
    options: { header: (props) => <TitleActionsHeader {...props} /> },
  },
  Earnings: { screen: notBuiltYet, options: backHeaderOptions('Your earnings') },
};

export const HostReservationsNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
