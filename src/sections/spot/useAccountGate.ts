import { useEffect, useRef } from 'react';
import { useGetUser } from '@/data/operations/currentUser';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import type { SignedInUser } from '@/flows/sign-in/postActions';
import { signInFirst } from './signInFirst';

/** Until the page shows again under the sign-in. */
const CLOSING_TIME = 200;

/**
 * Runs what takes an account: at once, or after a sign-in over the page. Screens that the page has opened keep such
 * actions, so it goes by who is signed in at the press.
 */
export const useAccountGate = (navigation: Navigation) => {
  const { user } = useGetUser();
  const viewer = useRef(user);
  useEffect(() => {
    viewer.current = user;
  }, [user]);

  return (createdFrom: CreatedFrom, action: (user: SignedInUser, afterSignIn: boolean) => void) => {
    if (viewer.current?.id) return action(viewer.current, false);
    signInFirst(navigation, createdFrom, (signedIn) => {
      setTimeout(() => action(signedIn, true), CLOSING_TIME);
    });
  };
};
