import { RefusedError } from '../refusal';
import type { Context } from '../schema';
import { signedIn } from '../viewer';
import { findReservation } from './access';
import { stateOf } from './states';

export const acceptInvite = (_: unknown, { id }: { id: string }, context: Context) => {
  const reservation = findReservation(context, id);
  const { id: guestId } = signedIn(context);
  if (!['upcoming', 'active'].includes(stateOf(reservation, context.marketplace.now()))) {
    throw new RefusedError('This visit is no longer open to guests.');
  }
  if (reservation.userId !== guestId) {
    reservation.guestIds = [...new Set([...reservation.guestIds, guestId])];
  }
  return reservation;
};

/** Guests take themselves off a visit; who booked it may take off anybody. */
export const declineInvite = (
  _: unknown,
  { id, userId }: { id: string; userId?: string | null },
  context: Context,
) => {
  const reservation = findReservation(context, id);
  const { id: viewerId } = signedIn(context);
  const guestId = userId ?? viewerId;
  if (guestId !== viewerId && reservation.userId !== viewerId) {
    throw new RefusedError('Only the guest who booked can remove others.');
  }
  reservation.guestIds = reservation.guestIds.filter((other) => other !== guestId);
  return reservation;
};
