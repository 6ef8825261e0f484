/*
 * Adds and removes the contacts of a host's own spots, with a limit for each spot. Both change the
 * spot's record and return just the contacts that were added or removed.
 */
import { ownSpot } from '../bookings/access';
import { type Context, signedIn } from '../context';
import { RefusedError } from '../refusal';

const MOST_CONTACTS = 4;

export const createContact = (
  _: unknown,
  { spotId, contacts }: { spotId: string; contacts: string[] },
  context: Context,
) => {
  const spot = ownSpot(context, spotId);
  // Checked before anything is stored, so the request counts as a whole: with 3 contacts there, 2
  // more are both refused.
  if (spot.contacts.length + contacts.length > MOST_CONTACTS) {
    throw new RefusedError(`You can notify up to ${MOST_CONTACTS} people.`);
  }
  const created = contacts.map((contact) => ({ id: context.marketplace.newId(), contact }));
  spot.contacts.push(...created);
  return created;
};

export const removeContact = (_: unknown, { ids }: { ids: string[] }, context: Context) => {
  const { id: hostId } = signedIn(context);
  // Ids on other hosts' spots match nothing here and are passed over.
  return context.marketplace.spots
    .filter((spot) => spot.hostId === hostId)
    .flatMap((spot) => {
      const removed = spot.contacts.filter(({ id }) => ids.includes(id));
      spot.contacts = spot.contacts.filter((contact) => !removed.includes(contact));
      return removed;
    });
};
