/*
 * Makes the two handlers that lead from a list to a reservation and to its guest. Each call makes
 * new functions, so their identity doesn't last between renders.
 */
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { ListedReservation } from '@/data/operations/bookings/hostReservations';

type Navigation = Pick<HostScreenProps<'HostTabs'>['navigation'], 'push' | 'navigate'>;

/** Where a reservation in a list leads. */
export const openFromList = (navigation: Navigation) => ({
  openReservation: (reservation: ListedReservation) =>
    navigation.push('Reservations', {
      screen: 'Reservation',
      params: { reservation, opened_from: 'HostReservationsListScreen' },
    }),
  // Without a user the press does nothing.
  openGuest: (user: ListedReservation['user']) =>
    user && navigation.navigate('GuestView', { screen: 'UserProfile', params: { user } }),
});
