import type { GuestReservation } from '@/data/operations/bookings/guestReservations';
import type { Known } from '@/data/operations/records';

/** As much of a visit as its page must know to tell its state. */
export type Visit = Known<GuestReservation> & Pick<GuestReservation, 'date' | 'length'>;

export type VisitSpot = NonNullable<Visit['spot']>;

export type VisitGuest = NonNullable<Visit['guests']>[number];

/** A link, for example, brings no more of a visit than its id. */
export const isVisit = (reservation: Known<GuestReservation>): reservation is Visit =>
  !!reservation.date && reservation.length !== undefined;
