/*
 * Gives a list its handlers for opening a reservation and a guest. useCallback keeps both the same
 * as long as `navigation` is, so rows that are memoized needn't render again on their account.
 */
import { useCallback } from 'react';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { ListedReservation } from '@/data/operations/bookings/hostReservations';

type Navigation = Pick<HostScreenProps<'HostTabs'>['navigation'], 'push' | 'navigate'>;

/** Where a reservation in a list leads. */
export const useOpenFromList = (navigation: Navigation) => {
  const openReservation = useCallback(
    (reservation: ListedReservation) =>
      navigation.push('Reservations', {
        screen: 'Reservation',
        params: { reservation, opened_from: 'HostReservationsListScreen' },
      }),
    [navigation],
  );
  const openGuest = useCallback(
    (user: ListedReservation['user']) =>
      user && navigation.navigate('GuestView', { screen: 'UserProfile', params: { user } }),
    [navigation],
  );
  // This object is new at each render; depend on the two functions, not on it.
  return { openReservation, openGuest };
};
