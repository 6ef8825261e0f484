/*
 * Resolves the chat fields that a record can't answer by itself: lists and counts for a person,
 * and what is derived for a conversation or a message. Records refer to each other by id, so the
 * resolvers look the rest up in the context's marketplace. Fields that differ between the two
 * members take the viewer from signedIn.
 */
import { type Context, signedIn } from '../context';
import { type PageRequest, pageOf } from '../page';
import type { PersonRecord } from '../people/records';
import { find } from '../refusal';
import {
  channelOfPair,
  channelsOf,
  hasUnread,
  messagesOf,
  openChannel,
  otherMember,
  ownChannel,
} from './channels';
import type { ChannelRecord, MessageRecord } from './records';

/**
 * Several ways to name one conversation. The sid wins; after it come userId, userUuid and the host
 * of the spot.
 */
interface ChannelQuery {
  userId?: string | null;
  userUuid?: string | null;
  spotId?: string | null;
  spotKey?: string | null;
  sid?: string | null;
  /**
   * Opens a conversation if the pair has none; otherwise nothing is found.
   */
  create?: boolean | null;
}

/** The conversation with a person, or with a spot's host. */
const channelV2 = (person: PersonRecord, query: ChannelQuery, context: Context) => {
  const { marketplace } = context;
  // Searches the viewer's conversations, whereas the lines below look for those of the person
  // whose field this is.
  if (query.sid) return ownChannel(context, query.sid);
  const spotId = query.spotId ?? query.spotKey;
  // A uuid that matches nobody falls through to the spot's host.
  const userId =
    query.userId ??
    marketplace.people.find(({ uuid }) => uuid === query.userUuid)?.id ??
    marketplace.spots.find(({ id }) => id === spotId)?.hostId;
  if (!userId) return null;
  return query.create
    ? openChannel(marketplace, person.id, userId, spotId)
    : channelOfPair(marketplace, person.id, userId);
};

/**
 * Sorting by number makes the name independent of who began the conversation. Members 10 and 2
 * give s-2-10, while sorting as text would put 10 first.
 */
const uniqueName = ({ memberIds }: ChannelRecord) =>
  `s-${memberIds.toSorted((one, other) => Number(one) - Number(other)).join('-')}`;

export const chatFields = {
  User: {
    // Counts conversations, not messages: three unread messages from one person add one.
    unreadConversationCount: (person: PersonRecord, _: unknown, { marketplace }: Context) =>
      channelsOf(marketplace, person).filter((channel) => hasUnread(marketplace, channel, person.id)).length,
    channelsPagedV2: (
      person: PersonRecord,
      { channelType, ...page }: PageRequest & { channelType?: string | null },
      { marketplace }: Context,
    ) => pageOf(channelsOf(marketplace, person, channelType), page),
    channelV2,
  },

  ChatChannel: {
    attributes: (channel: ChannelRecord) => ({
      spots_ids: channel.spotId ? [channel.spotId] : [],
      users_ids: channel.memberIds,
      unique_name: uniqueName(channel),
    }),
    uniqueName,
    friendlyName: ({ memberIds }: ChannelRecord, _: unknown, { marketplace }: Context) =>
      memberIds.map((id) => find(marketplace.people, id).firstname).join(' and '),
    // The two members get different answers for the same channel.
    interlocutor: (channel: ChannelRecord, _: unknown, context: Context) =>
      find(context.marketplace.people, otherMember(channel, signedIn(context).id)),
    spot: ({ spotId }: ChannelRecord, _: unknown, { marketplace }: Context) =>
      marketplace.spots.find(({ id }) => id === spotId),
    /** A live update brings the message that it is about. */
    lastMessage: (
      channel: ChannelRecord & { lastMessage?: MessageRecord },
      _: unknown,
      { marketplace }: Context,
    ) => channel.lastMessage ?? messagesOf(marketplace, channel).at(-1),
    hasUnreadMessage: (channel: ChannelRecord, _: unknown, context: Context) =>
      hasUnread(context.marketplace, channel, signedIn(context).id),
    // A playmates message counts as well, since only automatic ones are left out.
    hasManualMessage: (channel: ChannelRecord, _: unknown, { marketplace }: Context) =>
      messagesOf(marketplace, channel).some(({ type }) => type !== 'automatic'),
  },

  ChatMessage: {
    from: ({ fromId }: MessageRecord, _: unknown, { marketplace }: Context) =>
      find(marketplace.people, fromId),
    to: ({ toId }: MessageRecord, _: unknown, { marketplace }: Context) => find(marketplace.people, toId),
    hasPhoto: ({ photoUrls }: MessageRecord) => photoUrls.length > 0,
  },
};
