/*
 * Keeps the id of one conversation and the single request that obtains it. Callers await `open`,
 * which gives them the server's id and puts it into state, so that what depends on
 * `conversationSid` follows.
 */
import { useCallback, useRef, useState } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { currentGuest } from '@/data/operations/people/currentGuest';
import { MSGS_CREATE_CHANNEL } from '@/data/operations/people/otherUsers';
import { With } from '@/data/schema/enumerations';
import { trackCreateChannelError } from '../chatReports';
import { channelUniqueName, isServersId } from './channelId';
import type { ConversationParams, Me, Member } from './conversation';

/**
 * The server's id of the conversation. Until it is known there is a key of our own; `open` then asks for it, and begins
 * the conversation if the two have none yet.
 */
export const useChannel = (
  member: Member,
  me: Me,
  { channelSid, spot_id, chatType = With.User }: ConversationParams,
) => {
  // Without an id in the route, members 2 and 1 get "s-1-2", whichever of them is the viewer.
  const [conversationSid, setConversationSid] = useState(channelSid ?? channelUniqueName(member.id, me.id));
  // A known id counts as opened, so `open` makes no request for it.
  const opening = useRef(isServersId(conversationSid) ? Promise.resolve(conversationSid) : undefined);
  const memberId = member.id;
  const membersSpotId = member.spots?.[0]?.id;

  const open = useCallback(() => {
    const create = async () => {
      const spotId = spot_id ?? currentGuest()?.spots?.[0]?.id ?? membersSpotId;
      const variables = { id: memberId, about: { type: chatType, spotId } };
      try {
        const { data } = await graphqlClient.query({
          query: MSGS_CREATE_CHANNEL,
          variables,
          fetchPolicy: 'network-only',
        });
        const sid = data?.channelWith?.sid;
        // Thrown inside the `try`, so an answer without an id is reported and can be repeated like
        // a failed request.
        if (!sid) throw new Error('The conversation could not be opened.');
        setConversationSid(sid);
        return sid;
      } catch (error) {
        // Without this, later calls would get the same rejected promise, and no retry could
        // succeed.
        opening.current = undefined;
        trackCreateChannelError(error, variables);
        throw error;
      }
    };
    // Calls made while the request is running share it.
    opening.current ??= create();
    return opening.current;
  }, [memberId, membersSpotId, chatType, spot_id]);

  return { conversationSid, open };
};
