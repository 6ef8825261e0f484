/*
 * Joins the chat to the GraphQL schema. The viewer comes from signedIn and a conversation named by
 * its sid from ownChannel, before anything is handed on to the functions that store and publish.
 * Some queries change things too: reading a page marks messages as read, and asking for a
 * conversation or for more photos may open one.
 */
import { type Context, signedIn } from '../context';
import { find, RefusedError } from '../refusal';
import { keepUpload } from '../uploads';
import { broadcast } from './broadcast';
import { messagesOf, openChannel, ownChannel } from './channels';
import { endMessages, publishTyping } from './events';
import { chatFields } from './fields';
import { chatSubscriptions } from './live';
import { like, markAsRead, send } from './messages';

/**
 * A text or a photo is required, and either channelSid or targetUserId has to lead to a
 * conversation.
 */
interface MessageInput {
  body?: string | null;
  spotId?: string | null;
  channelSid?: string | null;
  image?: File | null;
  targetUserId?: string | null;
  msgType?: 'manual' | 'playmates' | null;
}

const sendMessage = async (_: unknown, input: MessageInput, context: Context) => {
  const { marketplace } = context;
  const viewer = signedIn(context);
  const { body, image, spotId, targetUserId, msgType } = input;
  // An empty text counts as none, but one of spaces passes.
  if (!body && !image) throw new RefusedError('A message needs a text or a photo.');
  // Before the conversation is there, clients name it by a key of their own.
  const channel =
    input.channelSid?.startsWith('CH') || !targetUserId
      ? ownChannel(context, input.channelSid ?? '')
      : openChannel(marketplace, viewer.id, targetUserId, spotId);
  // The photo is kept before send runs, so a failed upload adds no message. A conversation opened
  // just above remains, unlisted until somebody writes in it.
  return send(marketplace, channel, viewer, {
    body: body ?? '',
    type: msgType ?? 'manual',
    photoUrls: image ? [await keepUpload(marketplace, image)] : [],
  });
};

/**
 * Makes both typing mutations. Nothing is stored; the other member's topic gets an event.
 */
const typing =
  (isTyping: boolean) =>
  (_: unknown, { conversationSid }: { conversationSid: string }, context: Context) => {
    publishTyping(context.marketplace, ownChannel(context, conversationSid), signedIn(context).id, isTyping);
    return true;
  };

const likeMessage = (id: string, liked: boolean, context: Context) => {
  const { marketplace } = context;
  const message = find(marketplace.messages, id, 'Message');
  // Knowing a message's id isn't enough to like it: ownChannel refuses a viewer who isn't a member
  // of its conversation.
  const channel = ownChannel(context, find(marketplace.channels, message.channelId).sid);
  return like(marketplace, channel, message, signedIn(context).id, liked);
};

export const chatResolvers = {
  Query: {
    messagesPaged: (
      _: unknown,
      {
        conversationSid,
        anchorMessageId,
        limit,
      }: { conversationSid: string; anchorMessageId?: string | null; limit: number },
      context: Context,
    ) => {
      const channel = ownChannel(context, conversationSid);
      // Marks the whole conversation as read, not just the page asked for.
      markAsRead(context.marketplace, channel, signedIn(context).id);
      // messagesOf filters into a new array, so reversing in place doesn't disturb the
      // marketplace's order.
      const newestFirst = messagesOf(context.marketplace, channel).reverse();
      // The page starts after the anchor. With messages 5, 4, 3, 2, 1, an anchor of 4 has index 1,
      // so start is 2 and a limit of 2 gives 3 and 2. After the oldest message the page is empty.
      const start = anchorMessageId
        ? newestFirst.indexOf(find(newestFirst, anchorMessageId, 'Message')) + 1
        : 0;
      return { collection: newestFirst.slice(start, start + limit) };
    },

    // The spot counts only if the conversation is new.
    channelWith: (
      _: unknown,
      { id, about }: { id: string; about?: { spotId?: string | null } | null },
      context: Context,
    ) => openChannel(context.marketplace, signedIn(context).id, id, about?.spotId),

    /** Reaches the host as a message. */
    requestMorePhotos: (_: unknown, { id }: { id: string }, context: Context) => {
      const { marketplace } = context;
      const viewer = signedIn(context);
      const spot = find(marketplace.spots, id, 'Spot');
      // The pair's existing conversation is used even if it began about another spot; the text
      // then names this one. Hosts who ask about their own spot are refused, as nobody can write
      // to themselves.
      const channel = openChannel(marketplace, viewer.id, spot.hostId, spot.id);
      send(marketplace, channel, viewer, {
        body: `I would love to see more photos of ${spot.title}!`,
        type: 'automatic',
      });
      return true;
    },
  },

  Mutation: {
    sendMessageV3: sendMessage,
    typingStart: typing(true),
    typingEnd: typing(false),
    unsubscribe: (_: unknown, { conversationSid }: { conversationSid: string }, context: Context) => {
      // The topic bears the viewer's id, so the other member's live updates go on.
      endMessages(context.marketplace, ownChannel(context, conversationSid), signedIn(context).id);
      return true;
    },
    likeMessageV2: (_: unknown, { id, liked }: { id: string; liked: boolean }, context: Context) =>
      likeMessage(id, liked, context),
    // True also when a like is taken back, because like returns the message either way.
    likeMessage: (
      _: unknown,
      { messageSid, liked }: { messageSid: string; liked: boolean },
      context: Context,
    ) => Boolean(likeMessage(messageSid, liked, context)),
    massMessage: (
      _: unknown,
      message: { spotId?: string | null; text: string; userGroup: string },
      context: Context,
    ) => {
      // Recipients are sought through the viewer's own spots, so somebody without a spot reaches
      // nobody, and the answer is still true.
      broadcast(context.marketplace, signedIn(context), message);
      return true;
    },
  },

  Subscription: chatSubscriptions,

  ...chatFields,
};
