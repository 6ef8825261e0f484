/*
 * Gathers what the sections of a reservation's page can trigger, bound once to the reservation,
 * its spot and the page's navigation. Most of the actions open another screen and hand it what it
 * needs; one writes to the device's calendar.
 */
import type { HostReservationsParams } from '@/app/routes/hostReservations';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { addEventToCalendar } from '@/data/device/hostCalendarEvent';
import type { HostReservation } from '@/data/operations/bookings/hostReservations';
import type { Known } from '@/data/operations/records';
import { With } from '@/data/schema/enumerations';
import { hasTimes } from '../hasTimes';

export type ReservationNavigation = HostScreenProps<'Reservation', HostReservationsParams>['navigation'];

/**
 * Derived from the function, so a new action reaches the sections' props without a second list to
 * keep up.
 */
export type ReservationActions = ReturnType<typeof reservationActions>;

/** What the sections of a reservation's page do and open. */
export const reservationActions = (
  reservation: Known<HostReservation>,
  spotId: string | undefined,
  navigation: ReservationNavigation,
) => {
  const { id, user } = reservation;
  /** `origin` tells what was pressed. */
  const openChat = (origin: string) =>
    navigation.push('SingleChat', {
      chat_member_id: user?.id,
      spot_id: spotId,
      opened_from: `HostReservationScreen/${origin}`,
      chatType: With.Spot,
    });
  // Without a user there is no profile to show, and the press does nothing.
  const openProfile = () =>
    user && navigation.navigate('GuestView', { screen: 'UserProfile', params: { user } });
  return {
    openChat,
    openProfile,
    // The guest modal gets these same functions in its params. The chat is wrapped so that its
    // origin is fixed here and the modal can call it without arguments.
    openGuest: () =>
      navigation.navigate('Modals', {
        screen: 'ReservationGuest',
        params: { reservation, openChat: () => openChat('openInfo func'), openProfile },
      }),
    openSupport: () =>
      navigation.push('CareRequest', { createdFrom: 'host_reservation_screen', spotId, reservationId: id }),
    openEarnings: () => navigation.push('Earnings', { reservation }),
    // `hasTimes` is asked first, and a reservation that fails it adds no event.
    addToCalendar: () => {
      if (hasTimes(reservation)) addEventToCalendar(reservation);
    },
  };
};
