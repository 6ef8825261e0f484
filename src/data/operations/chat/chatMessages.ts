/*
 * Holds the GraphQL operations of a conversation and the hooks that run them, from reading and
 * sending to typing notices, likes and texts to a group. Reading happens on demand: `getMessages`
 * starts it, and the answer arrives both in its promise and in `messages`. The mutation hooks
 * share one shape, a function to call beside its `loading` and `error`. Sending has no step here
 * that puts the new message into the list that was read.
 */
import { useMutation } from '@apollo/client/react';
import { useCallback } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { useRefetchingMutation } from '@/data/client/refetch';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { useQueryOnDemand } from '../queryOnDemand';
import { READ_AGAIN } from '../readAgain';

/**
 * The next page is anchored at the last message of the page before. With 62 messages and a limit
 * of 50, the first call yields 50 and one anchored at the last of these yields the other 12.
 */
export const MESSAGE_QUERY = graphql(`
  query messagesPaged($conversationSid: ID!, $anchorMessageId: ID, $limit: Int!) {
    messagesPaged(conversationSid: $conversationSid, anchorMessageId: $anchorMessageId, limit: $limit) {
      collection {
        id body createdAt
        from { id nameAndInitial }
        hasPhoto photoUrls readAt
        to { id nameAndInitial }
        likedBy
      }
    }
  }
`);

/**
 * All variables are nullable, so type checking lets a message with neither text nor photo through;
 * the refusal comes back as an error. The reply lacks `likedBy`, which MESSAGE_QUERY selects, so
 * it isn't a complete list entry.
 */
export const SEND_MESSAGE_MUTATION = graphql(`
  mutation sendMessageV3(
    $body: String, $spotId: ID, $channelSid: String, $mentor: Boolean, $image: Upload,
    $targetUserId: ID, $msgType: Message
  ) {
    sendMessageV3(
      body: $body, spotId: $spotId, channelSid: $channelSid, mentor: $mentor, image: $image,
      targetUserId: $targetUserId, msgType: $msgType
    ) {
      id body createdAt
      from { id nameAndInitial }
      to { id nameAndInitial }
      hasPhoto photoUrls readAt
    }
  }
`);

export const TYPING_START_MUTATION = graphql(`
  mutation typingStart($conversationSid: ID!) {
    typingStart(conversationSid: $conversationSid)
  }
`);

export const TYPING_END_MUTATION = graphql(`
  mutation typingEnd($conversationSid: ID!) {
    typingEnd(conversationSid: $conversationSid)
  }
`);

export const UNSUB_CHAT_MUTATION = graphql(`
  mutation unsubscribe($conversationSid: ID!) {
    unsubscribe(conversationSid: $conversationSid)
  }
`);

/**
 * The reply carries the id alone, so it leaves the cached `likedBy` as it was; the new value has
 * to come from another read or a live event.
 */
export const CHAT_LIKE_MESSAGE_V2 = graphql(`
  mutation likeMessageV2($id: ID!, $liked: Boolean!) {
    likeMessageV2(id: $id, liked: $liked) { id }
  }
`);

/**
 * Finds the message by channel and message sid instead of by id, and returns a bare value without
 * fields.
 */
export const CHAT_LIKE_MESSAGE = graphql(`
  mutation likeChatMessage($channelSid: String!, $messageSid: String!, $liked: Boolean!) {
    likeMessage(channelSid: $channelSid, messageSid: $messageSid, liked: $liked)
  }
`);

export const MASS_MESSAGE = graphql(`
  mutation massMessage($spotId: ID, $text: String!, $userGroup: MassGuest!) {
    massMessage(spotId: $spotId, text: $text, userGroup: $userGroup)
  }
`);

/** The messages of a conversation, newest first; with an anchor those before it. Always from the server. */
export const usePagedMessagesList = ({
  conversationSid,
  anchorMessageId,
  limit,
}: VariablesOf<typeof MESSAGE_QUERY>) => {
  // With `network-only` the cache isn't consulted first, but the answer is still written to it.
  // `loading` stays false while `fetchMore` is under way, so a list that shows older pages
  // arriving needs its own flag.
  const [run, { data, loading, error, fetchMore, refetch }] = useQueryOnDemand(MESSAGE_QUERY, 'network-only');
  // The function changes when the conversation, the anchor or the limit does, so an effect that
  // depends on it runs again then.
  const getMessages = useCallback(
    // A conversation that has just begun has its name before the next render.
    (sid = conversationSid) => run({ variables: { conversationSid: sid, anchorMessageId, limit } }),
    [run, conversationSid, anchorMessageId, limit],
  );
  return { getMessages, messages: data?.messagesPaged, loading, error, fetchMore, refetch };
};

/** The server wants to be told that there is no photo: `image` is null then, never left out. */
export const useSendMessage = () => {
  const [send, { loading, error }] = useMutation(SEND_MESSAGE_MUTATION);
  // `image` stands after the spread so that it also replaces an explicit undefined, which JSON
  // would drop: `{ body: 'Hi' }` goes out as `{ body: 'Hi', image: null }`. A failed send rejects
  // the promise besides filling `error`, so callers have to handle the rejection too.
  const sendMessageV3 = useCallback(
    ({ variables }: { variables: VariablesOf<typeof SEND_MESSAGE_MUTATION> }) =>
      send({ variables: { ...variables, image: variables.image ?? null } }),
    [send],
  );
  return { sendMessageV3, loading, error: graphqlErrorString(error) };
};

/**
 * Nothing here sends the end of typing by itself; whoever calls this must also call the function
 * of `useTypingEnd`.
 */
export const useTypingStart = () => {
  const [typingStart, { loading, error }] = useMutation(TYPING_START_MUTATION);
  return { typingStart, loading, error: graphqlErrorString(error) };
};

export const useTypingEnd = () => {
  const [typingEnd, { loading, error }] = useMutation(TYPING_END_MUTATION);
  return { typingEnd, loading, error: graphqlErrorString(error) };
};

/** Ends a conversation's live updates for the viewer. */
export const useUnsubscribeChats = () => {
  const [unsubscribeChats, { loading, error }] = useMutation(UNSUB_CHAT_MUTATION);
  return { unsubscribeChats, loading, error: graphqlErrorString(error) };
};

/**
 * Gives the error object as it is, as `useLikeMessage` and `useMassMessage` do, whereas the hooks
 * above turn it into text.
 */
export const useLikeMessageV2 = () => {
  const [likeMessageV2, { loading, error }] = useMutation(CHAT_LIKE_MESSAGE_V2);
  return { likeMessageV2, loading, error };
};

export const useLikeMessage = () => {
  const [likeMessage, { loading, error }] = useMutation(CHAT_LIKE_MESSAGE);
  return { likeMessage, loading, error };
};

/** One text of a host to a group of guests. */
export const useMassMessage = () => {
  const [massMessage, { loading, error }] = useRefetchingMutation(MASS_MESSAGE, READ_AGAIN.broadcast);
  return { massMessage, loading, error };
};
