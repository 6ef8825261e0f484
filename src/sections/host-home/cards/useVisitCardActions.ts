/*
 * Turns a visit into the places that its card can open: the reservation, the guest's profile, the
 * chat and a modal about the guest. The modal is given the chat and profile actions as well, so
 * both ways lead to the same screens.
 */
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { ActiveReservation } from '@/data/operations/bookings/hostReservations';
import { With } from '@/data/schema/enumerations';

/** Where a visit's card leads. */
export const useVisitCardActions = (navigation: HostScreenProps<'HostTabs'>['navigation']) => {
  const openReservation = (reservation: ActiveReservation) =>
    navigation.push('Reservations', {
      screen: 'Reservation',
      params: { reservation, opened_from: 'HostCarousel' },
    });
  // A reservation may come without a user; then nothing opens.
  const openProfile = (user: ActiveReservation['user']) =>
    user && navigation.navigate('GuestView', { screen: 'UserProfile', params: { user } });
  const openChat = ({ user, spot }: ActiveReservation) =>
    navigation.push('SingleChat', {
      chat_member_id: user?.id,
      spot_id: spot?.id,
      opened_from: 'ActiveReservationCard',
      chatType: With.Spot,
    });
  const openInfo = (reservation: ActiveReservation) =>
    navigation.navigate('Modals', {
      screen: 'ReservationGuest',
      params: {
        reservation,
        // Both actions are already tied to this reservation, so the modal can call them without
        // arguments.
        openChat: () => openChat(reservation),
        openProfile: () => openProfile(reservation.user),
      },
    });
  return { openReservation, openProfile, openChat, openInfo };
};
