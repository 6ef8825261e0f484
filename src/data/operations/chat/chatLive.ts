/*
 * Brings the live events of the chat into components: the unread count with the conversation that
 * changed last, the messages of one conversation, and the typing of its other member. Hooks that
 * must pass on each message or conversation use `useLiveEvents` with a callback; the others use
 * `useSubscription`, whose state holds the latest event. Each hook takes `skip`, which holds its
 * subscription back. `USER_SUBSCRIPTION` feeds both `useSubsUser` and `useChangedChats`, so a
 * change to its fields touches both.
 */
import { skipToken, useSubscription } from '@apollo/client/react';
import { ChannelFor } from '@/data/schema/enumerations';
import { graphql, type ResultOf } from '@/data/schema/graphql';
import { useLiveEvents } from './useLiveEvents';

/**
 * With `page: 1, limit: 1` an event carries at most one conversation, and the hooks below read no
 * further than the first.
 */
export const USER_SUBSCRIPTION = graphql(`
  subscription userSubscription($channelType: ChannelFor, $userId: ID!) {
    userSubscription(userId: $userId) {
      id unreadConversationCount
      channelsPagedV2(page: 1, limit: 1, channelType: $channelType) {
        collection {
          sid attributes hasUnreadMessage
          interlocutor { id firstname lastInitial avatarAws }
          spot { id }
          lastMessage {
            body createdAt hasPhoto
            from { id firstname lastInitial }
          }
        }
        metadata { totalPages totalCount }
      }
    }
  }
`);

export const MESSAGE_SUBSCRIPTION = graphql(`
  subscription conversationSubscription($conversationSid: ID!) {
    conversationSubscription(conversationSid: $conversationSid) {
      id
      lastMessage {
        id body createdAt likedBy
        from { id nameAndInitial }
        hasPhoto photoUrls readAt
        to { id nameAndInitial }
      }
    }
  }
`);

export const START_TYPING_MESSAGE_SUBSCRIPTION = graphql(`
  subscription startTypingMessageSubscription($conversationSid: ID!, $userId: ID!) {
    conversationTypingStartSubscription(conversationSid: $conversationSid, userId: $userId) {
      conversationSid userId typing
    }
  }
`);

export const STOP_TYPING_MESSAGE_SUBSCRIPTION = graphql(`
  subscription stopTypingMessageSubscription($conversationSid: ID!, $userId: ID!) {
    conversationTypingEndSubscription(conversationSid: $conversationSid, userId: $userId) {
      conversationSid userId typing
    }
  }
`);

/** Left to itself the client joins equal subscriptions, and the later one would wait for its first event. */
const context = { queryDeduplication: false };

/** The unread count, and the conversation that changed last. */
export const useSubsUser = (channelType: ChannelFor, userId: string | undefined, skip: boolean) => {
  // A missing user id holds the subscription back just as `skip` does, because `$userId` is
  // required. `no-cache` keeps the one-entry page of an event out of the stored data.
  const { data, loading, error, restart } = useSubscription(
    USER_SUBSCRIPTION,
    skip || !userId ? skipToken : { variables: { channelType, userId }, fetchPolicy: 'no-cache', context },
  );
  const { channelsPagedV2, unreadConversationCount } = data?.userSubscription ?? {};
  // `chat` is undefined before the first event and also when an event has an empty collection,
  // even if that event brings a count. `UnreadMessagesProvider` relies on this to pass over such
  // counts, and on `loading` to call `restart` until the first event.
  return { chat: channelsPagedV2?.collection[0], unreadConversationCount, loading, error, restart };
};

type LiveUser = NonNullable<ResultOf<typeof USER_SUBSCRIPTION>['userSubscription']>;
export type LiveChat = NonNullable<LiveUser['channelsPagedV2']>['collection'][number];

/** Hands on each conversation of the viewer in which something changed. */
export const useChangedChats = (
  userId: string | undefined,
  skip: boolean,
  onChat: (chat: LiveChat) => void,
) =>
  useLiveEvents(
    USER_SUBSCRIPTION,
    skip || !userId ? undefined : { channelType: ChannelFor.ForBoth, userId },
    ({ userSubscription }) => userSubscription?.channelsPagedV2?.collection.slice(0, 1).forEach(onChat),
  );

type LiveMessage = NonNullable<
  NonNullable<ResultOf<typeof MESSAGE_SUBSCRIPTION>['conversationSubscription']>['lastMessage']
>;

/** The latest new or changed message of a conversation; `onMessage` gets each. */
export const useSubsConversation = (
  conversationSid: string,
  skip: boolean,
  onMessage?: (message: LiveMessage) => void,
) => {
  // Undefined variables take the place of `skipToken` here, as in `useChangedChats`.
  const { data, isLive } = useLiveEvents(
    MESSAGE_SUBSCRIPTION,
    skip ? undefined : { conversationSid },
    ({ conversationSubscription }) => {
      // An event without a last message isn't handed on, so `onMessage` can count on getting one.
      // The returned `message` can still be null or undefined.
      if (conversationSubscription?.lastMessage) onMessage?.(conversationSubscription.lastMessage);
    },
  );
  return { message: data?.conversationSubscription?.lastMessage, isLive };
};

/**
 * Taken from the start subscription but used for the end as well, which works as long as both
 * select the same three fields.
 */
type Typing = ResultOf<typeof START_TYPING_MESSAGE_SUBSCRIPTION>['conversationTypingStartSubscription'];

/** Each event is a new record, though it says the same as the one before: from the cache it would be the same. */
const eachEvent = { fetchPolicy: 'no-cache', context } as const;

/** `userId` is the viewer's own; the events tell of the other member. */
export const useSubsTypingStart = (
  conversationSid: string,
  userId: string,
  skip: boolean,
  onStart?: (typing: Typing) => void,
) => {
  const { data } = useSubscription(
    START_TYPING_MESSAGE_SUBSCRIPTION,
    skip
      ? skipToken
      : {
          variables: { conversationSid, userId },
          ...eachEvent,
          // The outer `data` is the state of the subscription, the inner one the payload. If the
          // payload is missing, the callback still runs and gets null.
          onData: (event) => onStart?.(event.data.data?.conversationTypingStartSubscription ?? null),
        },
  );
  // Holds the last start event even after the member has stopped typing. The stop arrives only
  // through `useSubsTypingEnd`, so a caller needs both to know the present state.
  return { typingStart: data?.conversationTypingStartSubscription };
};

export const useSubsTypingEnd = (
  conversationSid: string,
  userId: string,
  skip: boolean,
  onEnd?: (typing: Typing) => void,
) => {
  const { data } = useSubscription(
    STOP_TYPING_MESSAGE_SUBSCRIPTION,
    skip
      ? skipToken
      : {
          variables: { conversationSid, userId },
          ...eachEvent,
          onData: (event) => onEnd?.(event.data.data?.conversationTypingEndSubscription ?? null),
        },
  );
  // Undefined until the member has stopped for the first time; later it keeps the last stop, even
  // while they type again.
  return { typingEnd: data?.conversationTypingEndSubscription };
};
