import { endOf, isHostOf, stateOf } from '../bookings/states';
import type { ReservationRecord } from '../bookings/records';
import type { Records } from '../records';
import { DAY } from '../time';

/** For so long after a visit the marketplace asks for a review. */
const REMINDER = 10 * DAY;

/** Visits of late that this person took part in as a guest or as a host and hasn't reviewed. */
const toReview = (
  marketplace: Records,
  personId: string,
  takesPart: (reservation: ReservationRecord) => boolean,
) => {
  const now = marketplace.now();
  return marketplace.reservations.filter(
    (reservation) =>
      takesPart(reservation) &&
      stateOf(reservation, now) === 'past' &&
      now.getTime() - endOf(reservation).getTime() < REMINDER &&
      !marketplace.reviews.some(
        ({ reservationId, providedById, submittedAt }) =>
          reservationId === reservation.id && providedById === personId && submittedAt,
      ),
  );
};

export const visitsToReview = (marketplace: Records, guestId: string) =>
  toReview(marketplace, guestId, ({ userId }) => userId === guestId);

export const guestsToReview = (marketplace: Records, hostId: string) =>
  toReview(marketplace, hostId, (reservation) => isHostOf(marketplace, hostId, reservation));
