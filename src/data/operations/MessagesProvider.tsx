import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useState } from 'react';
import { graphqlClient } from '../client/graphqlClient';
import { createSplitLink } from '../client/splitTransport';
import { useGetUser } from './currentUser';

const SETTLING_TIME = 300;

/** `isConnecing` is true while subscriptions must not start. */
const MessagesContext = createContext({ isConnecing: true });

/** Switches the client to the web socket for the signed-in user. */
export const MessagesProvider = ({ children }: PropsWithChildren) => {
  const { user, loading } = useGetUser();
  const userId = user?.id;
  const [connectedUserId, setConnectedUserId] = useState<string>();
  if (!userId && connectedUserId) setConnectedUserId(undefined);

  useEffect(() => {
    if (!userId || loading) return;
    let gone = false;
    let timer: ReturnType<typeof setTimeout>;
    const connect = async () => {
      // Without a session that can be read, subscriptions go the way of all other operations.
      const transport = await createSplitLink().catch(() => undefined);
      if (gone) return;
      if (transport) graphqlClient.setLink(transport);
      timer = setTimeout(() => setConnectedUserId(userId), SETTLING_TIME);
    };
    void connect();
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, [userId, loading]);

  const isConnecing = !userId || connectedUserId !== userId;
  const value = useMemo(() => ({ isConnecing }), [isConnecing]);
  return <MessagesContext.Provider value={value}>{children}</MessagesContext.Provider>;
};

export const useMessagesContext = () => useContext(MessagesContext);
