/*
 * Blocks and unblocks people for the signed-in viewer. The list of blocked ids is kept on the
 * viewer's own record, and after each change both people are notified, so that their conversation
 * lists can follow.
 */
import { cancelComingVisits } from '../bookings/cancellations';
import { isHostOf } from '../bookings/states';
import { publishUser } from '../chat/events';
import { type Context, signedIn } from '../context';
import { find, RefusedError } from '../refusal';

/** A host's block takes the guest's coming visits with it. */
export const blockUser = (_: unknown, { id }: { id: string }, context: Context) => {
  const { marketplace } = context;
  const viewer = signedIn(context);
  const { id: blockedId } = find(marketplace.people, id, 'User');
  // Comes before the first change, so a refused block leaves nothing behind.
  if (blockedId === viewer.id) throw new RefusedError('You cannot block yourself.');
  // The Set keeps an id from being listed twice when the same person is blocked again.
  viewer.blockedUserIds = [...new Set([...viewer.blockedUserIds, blockedId])];
  // Both conditions are needed: the guest's visits to other hosts stay, and so do other guests'
  // visits to the viewer.
  cancelComingVisits(
    marketplace,
    (visit) => visit.userId === blockedId && isHostOf(marketplace, viewer.id, visit),
  );
  // Their conversation goes from both lists.
  for (const memberId of [viewer.id, blockedId]) publishUser(marketplace, memberId);
  return viewer;
};

export const unblockUser = (_: unknown, { id }: { id: string }, context: Context) => {
  const viewer = signedIn(context);
  // Ids are compared as strings: ["3", "4"] without 3 leaves ["4"]. An id that isn't listed
  // changes nothing. Visits that the block cancelled aren't brought back.
  viewer.blockedUserIds = viewer.blockedUserIds.filter((blockedId) => blockedId !== String(id));
  for (const memberId of [viewer.id, id]) publishUser(context.marketplace, memberId);
  return viewer;
};
