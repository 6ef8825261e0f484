/*
 * Sends a host's text as separate automatic messages, one in the conversation with each guest. The
 * group's name is first turned into person ids, from confirmed visits or from conversations; these
 * are then matched with the people, and a conversation is opened where the pair has none.
 */
import type { ReservationRecord } from '../bookings/records';
import { startOf } from '../bookings/states';
import type { Records } from '../records';
import { areApart, type PersonRecord } from '../people/records';
import { DAY } from '../time';
import { channelsOf, messagesOf, openChannel, otherMember } from './channels';
import { send } from './messages';

/** The guests of a host whom a broadcast reaches: of one spot, or of all. */
const recipients = (marketplace: Records, host: PersonRecord, group: string, spotId?: string | null) => {
  const now = marketplace.now().getTime();
  // Only the host's own spots are kept, so the id of somebody else's spot leads to no recipients.
  const spotIds = marketplace.spots
    .filter(({ id, hostId }) => hostId === host.id && (!spotId || id === spotId))
    .map(({ id }) => id);
  const guestsOf = (test: (visit: ReservationRecord) => boolean) =>
    marketplace.reservations
      .filter((visit) => visit.status === 'confirmed' && spotIds.includes(visit.spotId) && test(visit))
      .map(({ userId }) => userId);

  if (group === 'UPCOMING') return guestsOf((visit) => startOf(visit).getTime() > now);
  if (group === 'RECENT') {
    // Only the start is compared: a visit under way counts, one that began exactly 180 days ago
    // doesn't.
    return guestsOf((visit) => startOf(visit).getTime() <= now && startOf(visit).getTime() > now - 180 * DAY);
  }
  // Other group names end here: people whose conversation about these spots holds a message to the
  // host from the last 365 days, and who have no confirmed visit there, past or to come.
  const booked = guestsOf(() => true);
  return channelsOf(marketplace, host)
    .filter(
      (channel) =>
        spotIds.includes(channel.spotId ?? '') &&
        messagesOf(marketplace, channel).some(
          ({ toId, createdAt }) => toId === host.id && Date.parse(createdAt) > now - 365 * DAY,
        ),
    )
    .map((channel) => otherMember(channel, host.id))
    .filter((id) => !booked.includes(id));
};

/** One text of a host to a group of guests. */
export const broadcast = (
  marketplace: Records,
  host: PersonRecord,
  { spotId, text, userGroup }: { spotId?: string | null; text: string; userGroup: string },
) => {
  // An id stands here once for each visit; filtering the people by it gives each guest a single
  // message.
  const ids = recipients(marketplace, host, userGroup, spotId);
  // A block between two doesn't stop the message to the others.
  const guests = marketplace.people.filter(
    (person) => ids.includes(person.id) && person !== host && !areApart(person, host),
  );
  for (const { id } of guests) {
    send(marketplace, openChannel(marketplace, host.id, id, spotId), host, { body: text, type: 'automatic' });
  }
};
