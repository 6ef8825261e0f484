import { useSyncExternalStore } from 'react';
import { openInMode } from '@/flows/navigation/modes';
import { showAlert } from '@/platform/alert';
import { type BookedVisit, createBookingSubmission } from './bookingSubmission';
import { findBookedVisit } from './findBookedVisit';
import type { SentBooking } from './sentBooking';

const openVisit = (reservation: BookedVisit) =>
  openInMode('Guest', {
    screen: 'GuestReservation',
    params: { reservation, open_from: 'BookingScreen', completedBooking: true },
  });

/** Tells the guest, wherever they are by now, what became of a booking. */
export const tellOutcome = ({ name }: Pick<SentBooking, 'name'>, visit?: BookedVisit) => {
  if (!visit) {
    showAlert('Not booked', `${name}\n\nYour booking did not go through, and you were not charged.`);
    return;
  }
  showAlert('You are booked', name, [
    { text: 'Close', style: 'cancel' },
    { text: 'See your visit', onPress: () => openVisit(visit) },
  ]);
};

// One for the whole app: what is unclear about a booking stays so when its screen has gone.
export const bookings = createBookingSubmission({ findVisit: findBookedVisit, tell: tellOutcome });

/** Where the last booking of that guest stands. */
export const useBookingPhase = (userId = '') =>
  useSyncExternalStore(bookings.subscribe, () => bookings.phaseOf(userId));
