/*
 * Turns conversations from the server into list rows, either a page at a time or a single one that
 * came in live. Both ways collect spot ids, let `readVisits` make a lookup from them, and hand
 * that to the functions that build rows. A failed visit request costs only the badges, since the
 * lookup then finds nothing.
 */
import { customTrace } from '@/data/analytics/track';
import { graphqlClient } from '@/data/client/graphqlClient';
import { CHAT_MEMBERS } from '@/data/operations/chat/chatChannels';
import type { LiveChat } from '@/data/operations/chat/chatLive';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { collectSpotIdsAllChats, collectSpotIdsOneChat } from '@/data/rules/chat/chat';
import { type ChatChannel, entriesOf, liveEntry } from './chatEntries';
import { readVisits } from './readVisits';

/** Makes rows of what the server tells of conversations: each gets the next visit of the two. */
export const useChatEntries = (user: CurrentUser | undefined, isHosting: boolean) => {
  const ownId = user?.id ?? '';
  // Both functions are new on each render, so an effect that lists them as dependencies would run
  // each time.
  return {
    prepare: async (channels: readonly ChatChannel[]) => {
      if (!channels.length) return [];
      const trace = await customTrace('loading_chats_trace');
      const members = channels.flatMap(({ interlocutor }) => interlocutor ?? []);
      const memberIds = members.map(({ id }) => id);
      const spotIds = collectSpotIdsAllChats(members, user, isHosting);
      const visitWith = await readVisits(memberIds, spotIds, isHosting);
      trace.stop();
      return entriesOf(channels, ownId, visitWith);
    },
    prepareLive: async (chat: LiveChat) => {
      const id = chat.interlocutor?.id ?? '';
      // Has to come before the visits, as the spot ids are collected from this member. A failure
      // here rejects to the caller.
      const { data } = await graphqlClient.query({
        query: CHAT_MEMBERS,
        variables: { id, asHost: isHosting },
      });
      const spotIds = collectSpotIdsOneChat(user, data?.user, isHosting);
      const visitWith = await readVisits([id], spotIds, isHosting, 'cache-first');
      return liveEntry(chat, ownId, data?.user, visitWith(id));
    },
  };
};
