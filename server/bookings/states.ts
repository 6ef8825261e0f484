import type { Context } from '../context';
import type { Records } from '../records';
import { HOUR } from '../time';
import type { ReservationRecord } from './records';

/** Until then a guest may cancel or move a visit. */
export const NOTICE = 2 * HOUR;

export const startOf = ({ date }: ReservationRecord) => new Date(date);
export const endOf = ({ date, length }: ReservationRecord) => new Date(Date.parse(date) + length * HOUR);

const CANCELLED = ['cancelled_by_guest', 'cancelled_by_admin'];
const DECLINED = ['cancelled_by_host', 'cancelled_by_timeout'];

/** The word by which lists are filtered. */
export const stateOf = (reservation: ReservationRecord, now: Date) => {
  if (CANCELLED.includes(reservation.status)) return 'cancelled';
  if (DECLINED.includes(reservation.status)) return 'declined';
  if (reservation.status !== 'confirmed') return reservation.status;
  if (startOf(reservation) > now) return 'upcoming';
  return endOf(reservation) > now ? 'active' : 'past';
};

/** Takes its time on the calendar, also while the host hasn't answered. */
export const isBooked = ({ status }: ReservationRecord) => ['confirmed', 'waiting'].includes(status);

/** Visits that the host is paid for, also those to come. */
export const isPaidVisit = (reservation: ReservationRecord) =>
  reservation.status === 'confirmed' && !reservation.fullRefund;

/** Of the spot that a visit, a review or a conversation is about. */
export const isHostOf = (
  { spots }: Records,
  personId: string | undefined,
  { spotId }: { spotId: string | null },
) => spots.some(({ id, hostId }) => id === spotId && hostId === personId);

export const isGuestOf = (personId: string, { userId, guestIds }: ReservationRecord) =>
  userId === personId || guestIds.includes(personId);

/** The guest who booked, those who joined, and the host. */
export const takesPart = ({ marketplace, viewer }: Context, reservation: ReservationRecord) =>
  !!viewer && (isGuestOf(viewer.id, reservation) || isHostOf(marketplace, viewer.id, reservation));
