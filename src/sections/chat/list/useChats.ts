/*
 * Holds the rows of the conversation list and merges three sources into them: the first page,
 * which is read again on several occasions, the further pages, and live changes. Rows stay
 * undefined until the first page has been prepared, and live changes wait in `early` until then.
 * After that each source goes through a merge function from chatEntries, which settles order and
 * duplicates. Blocked people are taken out only at the end.
 */
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { handled } from '@/data/client/handled';
import { useOnReturn } from '@/data/device/useOnReturn';
import { usePagedChatsList } from '@/data/operations/chat/chatLists';
import { type LiveChat, useChangedChats } from '@/data/operations/chat/chatLive';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useHostSpots } from '@/data/operations/spots/hostSpots';
import { useMessagesContext } from '@/data/operations/chat/MessagesProvider';
import { ChannelFor } from '@/data/schema/enumerations';
import { trackLoadMessageError } from '../chatReports';
import { useCurrentState } from '../useCurrentState';
import {
  type ChatListEntry,
  withChanged,
  withFirstPage,
  withNew,
  withNextPage,
  withRead,
} from './chatEntries';
import { useChatEntries } from './useChatEntries';
import { useNextPages } from './useNextPages';

const FIRST_PAGE = { page: 1, limit: 20, channelType: ChannelFor.ForBoth };
/** How often an empty list is asked for again when the viewer must have conversations. */
const MOST_REPEATS = 2;

type Rows = readonly ChatListEntry[];

/** The viewer's conversations: read page by page, and kept up to date for as long as their screen is there. */
export const useChats = () => {
  const { user } = useGetUser();
  const ownId = user?.id ?? '';
  const { publishedSpots, loading: loadingSpots } = useHostSpots();
  const isHosting = publishedSpots.length > 0;
  const { prepare, prepareLive } = useChatEntries(user, isHosting);

  const { value: rows, current, change } = useCurrentState<Rows | undefined>(undefined);
  const early = useRef<LiveChat[]>([]);
  const follow = (chat: LiveChat) => {
    // Undefined means not read yet, while an empty list counts as read. Before the first page
    // there is nothing to compare a change with, so it is kept for `join`.
    if (!current.current) early.current.push(chat);
    else if (current.current.some(({ sid }) => sid === chat.sid))
      change((listed = []) => withChanged(listed, chat, ownId));
    else
      prepareLive(chat).then(
        (entry) => change((listed = []) => withNew(listed, entry)),
        // The next message in it tries again.
        trackLoadMessageError,
      );
  };

  const {
    chats,
    currentPage,
    totalPages = 1,
    error,
    getChats,
    refetch,
    fetchMore,
  } = usePagedChatsList(FIRST_PAGE);
  useEffect(() => void handled(getChats()), [getChats]);

  const [repeats, setRepeats] = useState(0);
  const isAnswered = currentPage !== undefined;
  // With repeats at 0 and 1 an empty answer is asked for again; at 2 it is accepted, and the empty
  // list can show.
  const isUnlikely = isAnswered && !chats.length && !!user?.reservations?.length && repeats < MOST_REPEATS;
  // The count goes up after a failed try too, so the repeats come to an end.
  useEffect(() => {
    if (isUnlikely)
      handled(refetch())
        .finally(() => setRepeats(repeats + 1))
        .catch(() => undefined);
  }, [isUnlikely, repeats, refetch]);

  const nextPages = useNextPages(totalPages, async (page) => {
    // `updateQuery` gives back the first page unchanged. Otherwise `chats` would change with each
    // further page, and the effect below would treat it as a new first page.
    const { data } = await fetchMore({ variables: { page }, updateQuery: (first) => first });
    const entries = await prepare(data?.me?.channelsPagedV2?.collection ?? []);
    // Taken after the waiting, right before the merge, so that rows which arrived live meanwhile
    // don't pass for new ones of this page.
    const before = current.current?.length;
    change((listed = []) => withNextPage(listed, entries));
    return current.current?.length !== before;
  });

  const prepareFirst = useEffectEvent(() => prepare(chats));
  // The rows must be set before the waiting changes are followed, or `follow` would put them
  // straight back into `early`. Paging starts over at page 2, and `withNextPage` drops what is
  // listed already.
  const join = useEffectEvent((entries: Rows) => {
    change((listed = []) => withFirstPage(listed, entries));
    nextPages.startOver();
    early.current.splice(0).forEach(follow);
  });
  // Waits for the spots, because being a host decides which visits are asked for.
  const isReady = isAnswered && !isUnlikely && !loadingSpots;
  useEffect(() => {
    if (!isReady) return;
    // When a newer first page arrives during the preparation, the older result is dropped.
    let isCurrent = true;
    void prepareFirst().then((entries) => isCurrent && join(entries));
    return () => {
      isCurrent = false;
    };
  }, [isReady, chats, isHosting]);

  const { isConnecing } = useMessagesContext();
  const { isLive } = useChangedChats(user?.id, isConnecing, follow);
  const wasLive = useRef(false);
  // The first connection needs no second reading unless the first one failed. Each later one reads
  // again, for what was missed while disconnected.
  const catchUp = useEffectEvent(() => {
    if (wasLive.current || error) void handled(refetch());
    wasLive.current = true;
  });
  useEffect(() => {
    if (isLive) catchUp();
  }, [isLive]);
  useOnReturn(() => void handled(refetch()));

  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    try {
      await refetch();
    } finally {
      setRefreshing(false);
    }
  };

  const markAsRead = useCallback((sid: string) => change((listed = []) => withRead(listed, sid)), [change]);
  const blocked = user?.blockedUsers;
  // Filtering the output leaves `rows` whole, so somebody who is unblocked shows again without
  // another request.
  const visible = useMemo(
    () => rows?.filter(({ chat_member_id }) => !blocked?.some(({ id }) => id === chat_member_id)),
    [rows, blocked],
  );
  // An error is passed on only while there are no rows; a later failure leaves the list standing.
  return {
    chats: visible,
    ownId,
    isHosting,
    markAsRead,
    paging: {
      loading: !rows && (!error || refreshing),
      error: rows ? undefined : error,
      fetchingMore: nextPages.isReading,
      refreshing: refreshing && !!rows,
      loadNextPage: nextPages.load,
      refetch: refresh,
    },
  };
};
