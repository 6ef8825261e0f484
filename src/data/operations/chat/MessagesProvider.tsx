import { useReactiveVar } from '@apollo/client/react';
import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useState } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { sessionCount } from '@/data/client/session/storedSession';
import { createSplitLink } from '@/data/client/transport/splitTransport';
import { useGetUser } from '../people/currentUser';

const SETTLING_TIME = 300;

/** `isConnecing` is true while subscriptions must not start. */
const MessagesContext = createContext({ isConnecing: true });

/** Switches the client to the web socket for the signed-in user. */
export const MessagesProvider = ({ children }: PropsWithChildren) => {
  const { user, loading } = useGetUser();
  const userId = user?.id;
  const sessions = useReactiveVar(sessionCount);
  // The same person may sign in again while their screens stay.
  const session = userId && `${userId} ${sessions}`;
  const [connectedSession, setConnectedSession] = useState<string>();
  if (!session && connectedSession) setConnectedSession(undefined);

  useEffect(() => {
    if (!session || loading) return;
    let gone = false;
    let timer: ReturnType<typeof setTimeout>;
    const connect = async () => {
      // Without a session that can be read, subscriptions go the way of all other operations.
      const transport = await createSplitLink().catch(() => undefined);
      if (gone) return;
      if (transport) graphqlClient.setLink(transport);
      timer = setTimeout(() => setConnectedSession(session), SETTLING_TIME);
    };
    void connect();
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, [session, loading]);

  const isConnecing = !session || connectedSession !== session;
  const value = useMemo(() => ({ isConnecing }), [isConnecing]);
  return <MessagesContext.Provider value={value}>{children}</MessagesContext.Provider>;
};

export const useMessagesContext = () => useContext(MessagesContext);
