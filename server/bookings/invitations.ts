/*
 * Lets guests into a visit in two steps and out of it again. Opening the invitation with the right
 * secret puts a signed-in viewer on invitedIds, and accepting then requires that entry and adds
 * the viewer to guestIds. Declining clears both lists, so a guest who left has to open the
 * invitation again before joining.
 */
import { type Context, signedIn } from '../context';
import { RefusedError } from '../refusal';
import { findReservation } from './access';
import { stateOf, takesPart } from './states';

/** A visit for those who take part in it, or for whoever has its invitation. */
export const reservation = (
  _: unknown,
  { code, guestSecret }: { code: string; guestSecret?: string | null },
  context: Context,
) => {
  const found = findReservation(context, code);
  if (takesPart(context, found)) return found;
  if (guestSecret !== found.guestSecret) throw new RefusedError('Reservation not found');
  // The Set keeps an id from being stored twice when the link is opened again. Signed-out readers
  // see the visit but leave no trace.
  if (context.viewer) found.invitedIds = [...new Set([...found.invitedIds, context.viewer.id])];
  return found;
};

export const acceptInvite = (_: unknown, { id }: { id: string }, context: Context) => {
  const reservation = findReservation(context, id);
  const { id: guestId } = signedIn(context);
  if (!takesPart(context, reservation) && !reservation.invitedIds.includes(guestId)) {
    throw new RefusedError('Reservation not found');
  }
  if (!['upcoming', 'active'].includes(stateOf(reservation, context.marketplace.now()))) {
    throw new RefusedError('This visit is no longer open to guests.');
  }
  // The booker stays out of guestIds, because the list of guests is built as userId followed by
  // guestIds and would name that person twice.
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
  const others = (ids: string[]) => ids.filter((other) => other !== guestId);
  reservation.guestIds = others(reservation.guestIds);
  reservation.invitedIds = others(reservation.invitedIds);
  return reservation;
};
