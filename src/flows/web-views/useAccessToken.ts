import { useEffect, useState } from 'react';
import { readSession, type StoredSession } from '@/data/client/session/storedSession';

/** The stored session; one that can't be read counts as none. */
export const useAccessToken = () => {
  const [session, setSession] = useState<StoredSession>();
  useEffect(() => {
    readSession().then(
      (stored) => setSession(stored ?? {}),
      () => setSession({}),
    );
  }, []);
  return {
    accessToken: session?.userToken || null,
    email: session?.userEmail || null,
    uuid: session?.userUuid || null,
    loading: !session,
  };
};
