import { useEffect, useState } from 'react';
import { readSession } from '@/data/client/storedSession';

/** Whether the device keeps a sign-in; undefined until its store has answered. */
export const useHasSession = () => {
  const [hasSession, setHasSession] = useState<boolean>();
  useEffect(() => {
    readSession().then(
      ({ userToken }) => setHasSession(Boolean(userToken)),
      () => setHasSession(false),
    );
  }, []);
  return hasSession;
};
