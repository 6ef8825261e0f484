/*
 * Lays out the stack for a host's reservations, from the list to a single one and its earnings.
 * Headers that need more than a title are render functions, which pass on the props from React
 * Navigation.
 */
import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import { TitleActionsHeader } from '@/flows/headers/TitleActionsHeader';
import { TitleFilterHeader } from '@/flows/headers/TitleFilterHeader';
import type { HostReservationsParams } from '../../routes/hostReservations';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<HostReservationsParams> = {
  ReservationsList: {
    // The Reservations tab shows this same screen without a header, as the tabs hide theirs.
    screen: () =>
      require('@/sections/host-reservations/list/HostReservationsListScreen').HostReservationsListScreen,
    options: { header: (props) => <TitleFilterHeader {...props} title="Reservations" /> },
  },
  HostReservationLoader: {
    screen: () => require('@/sections/host-reservations/page/HostReservationLoader').HostReservationLoader,
    options: { headerShown: false },
  },
  Reservation: {
    // No title is passed here, unlike for the list, so the header has just the navigator's props
    // to go by.
    screen: () => require('@/sections/host-reservations/page/HostReservationScreen').HostReservationScreen,
    options: { header: (props) => <TitleActionsHeader {...props} /> },
  },
  Earnings: {
    screen: () => require('@/sections/host-reservations/fees/HostEarningScreen').HostEarningScreen,
    options: backHeaderOptions('Your earnings'),
  },
};

export const HostReservationsNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
