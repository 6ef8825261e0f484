/*
 * Finds, opens and lists the conversations of two people. A channel holds nothing about its
 * messages: what is unread, which conversations are listed and in what order is worked out from
 * the marketplace's messages at each call. A conversation named by its sid is looked up for the
 * viewer alone, while opening one goes by the pair of members.
 */
import { isHostOf } from '../bookings/states';
import { type Context, signedIn } from '../context';
import type { Records } from '../records';
import { areApart, type PersonRecord } from '../people/records';
import { find, RefusedError } from '../refusal';
import type { ChannelRecord, MessageRecord } from './records';

export const messagesOf = ({ messages }: Records, { id }: ChannelRecord) =>
  messages.filter(({ channelId }) => channelId === id);

export const isUnread = (message: MessageRecord, personId: string) =>
  message.toId === personId && !message.readAt;

export const hasUnread = (marketplace: Records, channel: ChannelRecord, personId: string) =>
  messagesOf(marketplace, channel).some((message) => isUnread(message, personId));

/**
 * An id that belongs to neither member gives the first one, so callers must pass a member's id.
 */
export const otherMember = ({ memberIds: [one, other] }: ChannelRecord, personId: string) =>
  one === personId ? other : one;

/** The viewer's conversation of that name; nobody else gets to know that it exists. */
export const ownChannel = (context: Context, sid: string) => {
  const { id } = signedIn(context);
  const channel = context.marketplace.channels.find(
    (candidate) => candidate.sid === sid && candidate.memberIds.includes(id),
  );
  if (!channel) throw new RefusedError('Conversation not found');
  return channel;
};

/**
 * Without the check for equal ids, a person paired with themselves would match their first
 * conversation with anybody.
 */
export const channelOfPair = ({ channels }: Records, one: string, other: string) =>
  channels.find(({ memberIds }) => one !== other && memberIds.includes(one) && memberIds.includes(other));

/** The conversation of two people, which begins now if it hasn't yet. */
export const openChannel = (marketplace: Records, fromId: string, toId: string, spotId?: string | null) => {
  const known = channelOfPair(marketplace, fromId, toId);
  // A known conversation keeps the spot it began about; spotId counts only for a new one.
  if (known) return known;
  const member = find(marketplace.people, toId, 'User');
  if (member.id === fromId) throw new RefusedError('You cannot write to yourself.');
  const id = marketplace.newId();
  const channel: ChannelRecord = {
    id,
    sid: `CH${id}`,
    memberIds: [fromId, member.id],
    spotId: spotId ?? null,
  };
  // Stays out of channelsOf until a first message is sent.
  marketplace.channels.push(channel);
  return channel;
};

/** The conversations in which somebody wrote, the latest first; none with whom a block stands between. */
export const channelsOf = (marketplace: Records, person: PersonRecord, channelType?: string | null) => {
  const personId = person.id;
  // The position serves as the time, because messages are kept in the order of sending; -1 means
  // that nobody wrote yet.
  const latest = (channel: ChannelRecord) =>
    marketplace.messages.findLastIndex(({ channelId }) => channelId === channel.id);
  // A conversation about no spot counts as one in which the person isn't the host. Sorting works
  // on the filtered copy and leaves the marketplace's own order alone.
  return marketplace.channels
    .filter(
      (channel) =>
        channel.memberIds.includes(personId) &&
        latest(channel) >= 0 &&
        !areApart(person, find(marketplace.people, otherMember(channel, personId))) &&
        (!channelType ||
          channelType === 'FOR_BOTH' ||
          isHostOf(marketplace, personId, channel) === (channelType === 'FOR_HOST')),
    )
    .sort((one, other) => latest(other) - latest(one));
};
