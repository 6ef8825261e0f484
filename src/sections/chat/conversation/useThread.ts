/*
 * Holds the thread of one conversation and merges three sources into it: the newest page, older
 * pages and live messages. The first page has to be there before the subscription starts, and live
 * messages are added to a known thread only. When the subscription ends the thread is marked as
 * interrupted, and while it is live but in doubt the newest page is read repeatedly. All changes
 * go through change, which works on the latest state, so answers may come in any order.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { askMeanwhile } from '@/data/client/askMeanwhile';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useSubsConversation } from '@/data/operations/chat/chatLive';
import { MESSAGE_QUERY, usePagedMessagesList } from '@/data/operations/chat/chatMessages';
import { useMessagesContext } from '@/data/operations/chat/MessagesProvider';
import { trackLoadMessageError } from '../chatReports';
import { useCurrentState } from '../useCurrentState';
import { isServersId } from './channelId';
import { interrupted, type Thread, withMessage, withNewestPage, withOlderPage } from './thread';

const PAGE = 20;
/** Between two attempts to read what may have been missed, in milliseconds. */
const PATIENCE = 5000;

/** Asks for the newest messages before their screen can: it has to know the two people first. */
export const askForThread = (conversationSid: string) =>
  askMeanwhile({ query: MESSAGE_QUERY, variables: { conversationSid, limit: PAGE } });

/** The messages of a conversation: read page by page, and kept up to date while the screen shows. */
export const useThread = (conversationSid: string, open: () => Promise<string>) => {
  const { isConnecing } = useMessagesContext();
  const { getMessages, fetchMore } = usePagedMessagesList({ conversationSid, limit: PAGE });

  const { value: thread, current, change } = useCurrentState<Thread | undefined>(undefined);
  // A ref, so that readNewest sees the state at the time the answer arrives without becoming a new
  // function when it changes.
  const isLiveNow = useRef(false);

  const isRead = !!thread;
  const { isLive } = useSubsConversation(
    conversationSid,
    isConnecing || !isServersId(conversationSid) || !isRead,
    (message) => change((known) => known && withMessage(known, message)),
  );
  useEffect(() => {
    isLiveNow.current = isLive;
    if (!isLive) return;
    // Runs when the connection drops and when the screen goes, since messages may be missed from
    // then on.
    return () => change((known) => known && interrupted(known));
  }, [isLive, change]);

  // Waits for open, because conversationSid may not be the server's yet. Failures are left to the
  // caller.
  const readNewest = useCallback(async () => {
    const { data } = await getMessages(await open());
    const page = data?.messagesPaged?.collection ?? [];
    change((known) => withNewestPage(known, page, isLiveNow.current));
  }, [getMessages, open, change]);

  useOnReturn(() => {
    if (isRead) readNewest().catch(trackLoadMessageError);
  });

  const mayMissSome = isLive && !!thread?.doubt;
  useEffect(() => {
    if (!mayMissSome) return;
    const read = () => void readNewest().catch(trackLoadMessageError);
    read();
    // The first read has just started, and others follow every 5 seconds until the doubt is gone
    // or the connection is.
    const timer = setInterval(read, PATIENCE);
    return () => clearInterval(timer);
  }, [mayMissSome, readNewest]);

  const [older, setOlder] = useState<'loading' | 'failed'>();
  // State would change only with the next render, so two calls in a row could both pass. The ref
  // stops the second at once.
  const isReadingOlder = useRef(false);
  const loadOlder = async () => {
    // The newest message is first, so the last one is the oldest known, and the next page
    // continues from it.
    const anchor = current.current?.messages.at(-1);
    if (!anchor || current.current?.isWhole || isReadingOlder.current) return;
    isReadingOlder.current = true;
    setOlder('loading');
    try {
      const { data } = await fetchMore({ variables: { anchorMessageId: anchor.id } });
      const page = data?.messagesPaged?.collection ?? [];
      change((known) => known && withOlderPage(known, anchor, page));
      setOlder(undefined);
    } catch {
      setOlder('failed');
    } finally {
      isReadingOlder.current = false;
    }
  };

  return {
    /** Missing until the first page is there. */
    messages: thread?.messages,
    current,
    change,
    readNewest,
    isLive,
    older: { loading: older === 'loading', failed: older === 'failed', load: () => void loadOlder() },
  };
};
