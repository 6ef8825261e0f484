import { useEffect, useEffectEvent } from 'react';
import { leaveSignIn } from '@/data/client/session/session';
import { useOneAtATime } from '@/data/client/useOneAtATime';

/** The lock of a button that signs somebody in. Whoever closes its screen meanwhile has left the sign-in. */
export const useSignInLock = () => {
  const lock = useOneAtATime();
  const leave = useEffectEvent(() => {
    if (lock.busy) leaveSignIn();
  });
  useEffect(() => () => leave(), []);
  return lock;
};
