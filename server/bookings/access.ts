import { type Context, signedIn } from '../context';
import { find, RefusedError } from '../refusal';
import type { ReservationRecord } from './records';

/** The spot, for its host alone. */
export const ownSpot = (context: Context, spotId: string) => {
  const spot = find(context.marketplace.spots, spotId, 'Spot');
  if (spot.hostId !== signedIn(context).id) throw new RefusedError('Only the host can do this.');
  return spot;
};

/** A visit by its id or its code. */
export const findReservation = ({ marketplace }: Context, code: string) =>
  marketplace.reservations.find((reservation) => reservation.code === code) ??
  find(marketplace.reservations, code, 'Reservation');

/** The visit, for the guest who booked it. */
export const ownReservation = (context: Context, id: string): ReservationRecord => {
  const reservation = findReservation(context, id);
  if (reservation.userId !== signedIn(context).id) {
    throw new RefusedError('Only the guest who booked can do this.');
  }
  return reservation;
};
