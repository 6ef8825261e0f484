import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useState } from 'react';
import { ChannelFor } from '@/data/schema/enumerations';
import { useSubsUser } from './chatLive';
import { useGetUser } from '../people/currentUser';
import { useMessagesContext } from './MessagesProvider';

const RESTART_INTERVAL = 5000;

export const UnreadMessagesContext = createContext({ totalUnread: 0 });

/** Follows how many conversations hold unread messages. Belongs directly inside `MessagesProvider`. */
export const UnreadMessagesProvider = ({ children }: PropsWithChildren) => {
  const userId = useGetUser().user?.id;
  const { isConnecing } = useMessagesContext();
  const { chat, unreadConversationCount, loading, restart } = useSubsUser(
    ChannelFor.ForBoth,
    userId,
    isConnecing,
  );

  // A subscription can get lost on its way to the server; its first event says that it stands.
  useEffect(() => {
    if (!loading) return;
    const timer = setInterval(restart, RESTART_INTERVAL);
    return () => clearInterval(timer);
  }, [loading, restart]);

  // Each event with a conversation counts; between events, and after an error, the last count stands.
  const [lastUnread, setLastUnread] = useState(0);
  const totalUnread = !userId ? 0 : chat ? (unreadConversationCount ?? 0) : lastUnread;
  if (totalUnread !== lastUnread) setLastUnread(totalUnread);

  const unread = useMemo(() => ({ totalUnread }), [totalUnread]);
  return <UnreadMessagesContext.Provider value={unread}>{children}</UnreadMessagesContext.Provider>;
};

export const useUnreadMessagesCount = () => useContext(UnreadMessagesContext).totalUnread;
