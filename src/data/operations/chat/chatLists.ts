/*
 * Lists the viewer's conversations page by page and searches the host's latest ones for a message
 * just written. Both use the same query and bypass the cache, the hook through `useQueryOnDemand`
 * and `findLatest` directly on the client, so it also works outside of components.
 */
import { useCallback } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { ChannelFor } from '@/data/schema/enumerations';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';
import { useQueryOnDemand } from '../queryOnDemand';

export const PAGED_CHATS_LIST = graphql(`
  query getPagedChatsList($page: Int, $limit: Int, $channelType: ChannelFor) {
    me {
      id
      channelsPagedV2(page: $page, limit: $limit, channelType: $channelType) {
        collection {
          id sid attributes friendlyName uniqueName hasUnreadMessage hasManualMessage
          lastMessage {
            body createdAt hasPhoto
            from { id }
          }
          interlocutor {
            id avatar firstname lastInitial nameAndInitial
            spots { id live }
          }
        }
        metadata { currentPage limitValue totalCount totalPages }
      }
    }
  }
`);

type Chats = NonNullable<
  NonNullable<ResultOf<typeof PAGED_CHATS_LIST>['me']>['channelsPagedV2']
>['collection'];

/**
 * One shared array keeps `chats` identical between renders while there is no data; a new `[]` each
 * time would rerun effects that depend on it.
 */
const NO_CHATS: Chats = [];

/** The conversations of the viewer, page by page; never from the cache. */
export const usePagedChatsList = ({ page, limit, channelType }: VariablesOf<typeof PAGED_CHATS_LIST>) => {
  const [run, { data, loading, error, refetch, fetchMore }] = useQueryOnDemand(PAGED_CHATS_LIST, 'no-cache');
  // Changes only with the page, the limit, the channel type or `run`, so an effect that depends on
  // it loads again when one of them does.
  const getChats = useCallback(
    () => run({ variables: { page, limit, channelType } }),
    [run, page, limit, channelType],
  );
  const { collection, metadata } = data?.me?.channelsPagedV2 ?? {};
  return {
    chats: collection ?? NO_CHATS,
    loading,
    error,
    refetch,
    totalPages: metadata?.totalPages,
    currentPage: metadata?.currentPage,
    getChats,
    fetchMore,
  };
};

/** The host's conversations in which the latest message is this one of theirs, each with its time. */
export const findLatest = async (text: string) => {
  // Only the first 50 conversations are searched; a match further down isn't found.
  const { data } = await graphqlClient.query({
    query: PAGED_CHATS_LIST,
    variables: { page: 1, limit: 50, channelType: ChannelFor.ForHost },
    fetchPolicy: 'no-cache',
  });
  // Spaces at either end don't count: 'Hello ' matches 'Hello'. Once the other member has
  // answered, the conversation no longer matches.
  const isIt = ({ lastMessage }: Chats[number]) =>
    lastMessage?.from?.id === data?.me?.id && lastMessage?.body?.trim() === text.trim();
  // The time is part of each entry, so the same text sent again to the same conversation gives a
  // different entry.
  return (data?.me?.channelsPagedV2?.collection ?? [])
    .filter(isIt)
    .map(({ id, lastMessage }) => [id, lastMessage?.createdAt].join(' '));
};
