/*
 * Wraps four GraphQL subscriptions in hooks that return the latest event, not a history. A new
 * event replaces the one before, so a caller that needs them all must take up each as it arrives.
 * A skipped hook opens no subscription, and changed variables start a new one. The user and
 * conversation hooks also hand out `restart`, while the typing hooks return the event alone.
 */
import { skipToken, useSubscription } from '@apollo/client/react';
import type { ChannelFor } from '../schema/enumerations';
import { graphql } from '../schema/graphql';

/**
 * Asks for a page of one, so the collection holds a single conversation at most.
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

/**
 * Selects the same message fields as the paged message query, so an event can fill a complete list
 * entry.
 */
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
  // `no-cache` keeps this one-entry page and the few user fields out of the shared cache, where
  // they could disturb fuller reads of the same user. An empty `userId` waits just as an undefined
  // one does.
  const { data, loading, error, restart } = useSubscription(
    USER_SUBSCRIPTION,
    skip || !userId ? skipToken : { variables: { channelType, userId }, fetchPolicy: 'no-cache', context },
  );
  const { channelsPagedV2, unreadConversationCount } = data?.userSubscription ?? {};
  // Undefined before the first event, and also when the viewer has no conversation of this type.
  return { chat: channelsPagedV2?.collection[0], unreadConversationCount, loading, error, restart };
};

/** The latest new or changed message of a conversation. */
export const useSubsConversation = (conversationSid: string, skip: boolean) => {
  // No fetch policy is set, so events are also written to the cache. A message already known there
  // by its id can thus get a new `readAt` or `likedBy` wherever it is shown.
  const { data, loading, restart } = useSubscription(
    MESSAGE_SUBSCRIPTION,
    skip ? skipToken : { variables: { conversationSid }, context },
  );
  return { message: data?.conversationSubscription?.lastMessage, loading, restart };
};

/** `userId` is the viewer's own; the events tell of the other member. */
export const useSubsTypingStart = (conversationSid: string, userId: string, skip: boolean) => {
  // The last start event stays here after typing has ended, since the end arrives through
  // `useSubsTypingEnd`. Whoever combines the two must react to a new event, not to the presence of
  // one.
  const { data } = useSubscription(
    START_TYPING_MESSAGE_SUBSCRIPTION,
    skip ? skipToken : { variables: { conversationSid, userId }, context },
  );
  return { typingStart: data?.conversationTypingStartSubscription };
};

export const useSubsTypingEnd = (conversationSid: string, userId: string, skip: boolean) => {
  const { data } = useSubscription(
    STOP_TYPING_MESSAGE_SUBSCRIPTION,
    skip ? skipToken : { variables: { conversationSid, userId }, context },
  );
  return { typingEnd: data?.conversationTypingEndSubscription };
};
