/*
 * Turns the marketplace's topics into GraphQL subscriptions. Subscribing checks what the viewer
 * may follow and picks a topic that bears the viewer's own id; resolving then makes an answer of
 * each event. The list of conversations and the single conversation begin with an event of their
 * own, and the latter ends when END is published on its topic.
 */
import { type Context, signedIn } from '../context';
import { RefusedError } from '../refusal';
import { messagesOf, ownChannel } from './channels';
import { END, topics } from './events';
import { markAsRead } from './messages';
import type { MessageRecord } from './records';

/** A first event at once, because clients take a subscription without one for lost; then what is followed. */
const startingWith = <Event>(first: Event, events: AsyncIterableIterator<Event | typeof END>) => {
  // An array, because the first event may itself be undefined and must still be delivered, once.
  const waiting = [first];
  const live: AsyncIterableIterator<Event> = {
    next: async () => {
      if (waiting.length) return { value: waiting.pop() as Event };
      const { value, done } = await events.next();
      // Going through return also closes the followed events, which END alone leaves open.
      return done || value === END ? live.return!() : { value };
    },
    return: async () => {
      await events.return?.();
      return { value: undefined, done: true };
    },
    [Symbol.asyncIterator]: () => live,
  };
  return live;
};

/**
 * publishTyping publishes under the other member's id, so nobody is told of their own typing.
 */
const typing = (topic: (sid: string, personId: string) => string) => ({
  subscribe: (_: unknown, { conversationSid }: { conversationSid: string }, context: Context) => {
    const { sid } = ownChannel(context, conversationSid);
    return context.marketplace.follow(topic(sid, signedIn(context).id));
  },
  resolve: (event: unknown) => event,
});

export const chatSubscriptions = {
  userSubscription: {
    subscribe: (_: unknown, { userId }: { userId: string }, context: Context) => {
      const { id } = signedIn(context);
      if (userId !== id) throw new RefusedError('You can only follow your own conversations.');
      return startingWith(undefined, context.marketplace.follow(topics.user(id)));
    },
    resolve: (_: unknown, __: unknown, { viewer }: Context) => viewer,
  },

  conversationSubscription: {
    subscribe: (_: unknown, { conversationSid }: { conversationSid: string }, context: Context) => {
      const { marketplace } = context;
      const channel = ownChannel(context, conversationSid);
      return startingWith(
        messagesOf(marketplace, channel).at(-1),
        marketplace.follow<MessageRecord>(topics.messages(channel.sid, signedIn(context).id)),
      );
    },
    resolve: (
      message: MessageRecord | undefined,
      { conversationSid }: { conversationSid: string },
      context: Context,
    ) => {
      const channel = ownChannel(context, conversationSid);
      // The first event marks messages as read too. markAsRead publishes them again on this very
      // topic, but the next round finds nothing unread, so it stops there.
      markAsRead(context.marketplace, channel, signedIn(context).id);
      // A copy, so that the stored channel doesn't get a lastMessage.
      return { ...channel, lastMessage: message };
    },
  },

  conversationTypingStartSubscription: typing(topics.typingStart),
  conversationTypingEndSubscription: typing(topics.typingEnd),
};
