/*
 * Ends visits and gives back what was paid, in three ways: a guest or host cancels one, a set of
 * coming visits is taken off at once, or a host refunds one that has begun. All three end in
 * refund, which changes the reservation in place and marks it fullRefund. That mark also frees its
 * credits, since the balance in creditsOf skips refunded visits.
 */
import { type Context, signedIn } from '../context';
import type { Records } from '../records';
import { RefusedError } from '../refusal';
import { findReservation } from './access';
import { sumOf } from './price';
import type { ReservationRecord } from './records';
import { isBooked, isHostOf, NOTICE, startOf } from './states';

/** Gives back all that was paid, once: a visit that was refunded has nothing left to give. */
export const refund = (
  { now }: Records,
  reservation: ReservationRecord,
  changes: Partial<ReservationRecord>,
) => {
  const paid = sumOf(reservation.payments);
  // Payments of 5, 28.5 and -25.5 add up to 8, so -8 is added. The sum is then 0, and another call
  // adds nothing.
  if (paid) reservation.payments.push(-paid);
  const updatedAt = now().toISOString();
  return Object.assign(reservation, { fullRefund: true, updatedAt, ...changes });
};

export const cancelReservation = (
  _: unknown,
  { id, code, details }: { id?: string | null; code?: string | null; details?: string | null },
  context: Context,
) => {
  const reservation = findReservation(context, id ?? code ?? '');
  const { id: viewerId } = signedIn(context);
  const byHost = isHostOf(context.marketplace, viewerId, reservation);
  // Guests who joined by invitation are refused here as well.
  if (!byHost && reservation.userId !== viewerId) {
    throw new RefusedError('Only the guest who booked can cancel this visit.');
  }
  // Comes before the check of the time, so that repeating a cancellation gets the same answer even
  // after the deadline, and keeps the first status and reason.
  if (reservation.status.startsWith('cancelled')) return reservation;

  const timeLeft = startOf(reservation).getTime() - context.marketplace.now().getTime();
  // A guest needs the full notice: with 1.5 hours left it is refused, with exactly 2 it goes
  // through. A host can cancel up to the start.
  if (timeLeft < (byHost ? 0 : NOTICE)) {
    throw new RefusedError(
      byHost ? 'The visit has already started.' : 'You can cancel a visit until 2 hours before it starts.',
    );
  }
  return refund(context.marketplace, reservation, {
    status: byHost ? 'cancelled_by_host' : 'cancelled_by_guest',
    cancelReason: details ?? null,
  });
};

/** Takes off what is still to come of the visits that the test picks, as their hosts would. */
export const cancelComingVisits = (
  marketplace: Records,
  test: (reservation: ReservationRecord) => boolean,
) => {
  const now = marketplace.now();
  for (const reservation of marketplace.reservations) {
    // Visits under way or over keep their payments and status.
    if (isBooked(reservation) && startOf(reservation) > now && test(reservation)) {
      refund(marketplace, reservation, { status: 'cancelled_by_host' });
    }
  }
};

/** What a host gives back after a visit. */
export const refundReservation = (
  _: unknown,
  { id, details }: { id: string; details?: string | null },
  context: Context,
) => {
  const reservation = findReservation(context, id);
  if (!isHostOf(context.marketplace, signedIn(context).id, reservation)) {
    throw new RefusedError('Only the host can refund this visit.');
  }
  if (reservation.fullRefund) return reservation;
  if (startOf(reservation) > context.marketplace.now()) {
    throw new RefusedError('The visit hasn’t started. You can cancel it instead.');
  }
  // The status isn't among the changes, so the visit still counts as one that took place.
  return refund(context.marketplace, reservation, { cancelReason: details ?? null });
};
