import type { Records } from '../records';
import { GUEST_ID, HOST_ID } from '../people/sample';
import { find } from '../refusal';
import { DAY } from '../time';
import { channelOfPair, channelsOf, openChannel } from './channels';
import { send } from './messages';

/** For tests and journeys of long lists: the guest account gets this many conversations. */
export const addConversations = (marketplace: Records, count = 45) => {
  const guest = find(marketplace.people, GUEST_ID);
  for (const person of marketplace.people) {
    if (channelsOf(marketplace, guest).length === count) return;
    if (person === guest || channelOfPair(marketplace, guest.id, person.id)) continue;
    const channel = openChannel(marketplace, person.id, guest.id);
    send(marketplace, channel, person, { body: `Hello from ${person.firstname}!`, type: 'manual' });
  }
};

/** The guest and the host of the accounts to sign in with wrote this many messages before all others. */
export const addMessages = (marketplace: Records, count = 2000) => {
  const { messages, now } = marketplace;
  const { id: channelId } = channelOfPair(marketplace, GUEST_ID, HOST_ID)!;
  const first = now().getTime() - 1000 * DAY;
  messages.unshift(
    ...Array.from({ length: count }, (_, index) => {
      const createdAt = new Date(first + (index * 800 * DAY) / count).toISOString();
      const [fromId, toId] = index % 3 ? [GUEST_ID, HOST_ID] : [HOST_ID, GUEST_ID];
      return {
        id: marketplace.newId(),
        channelId,
        fromId,
        toId,
        type: 'manual' as const,
        body: `Message ${index + 1}`,
        createdAt,
        readAt: createdAt,
        likedBy: [],
        photoUrls: [],
      };
    }),
  );
};
