import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '../navigation/types';
import type { SignedInUser } from './postActions';
import { signInFirst } from './signInFirst';

/** Until the screen below the sign-in shows again. */
const CLOSING_TIME = 200;

/**
 * Runs what takes an account: at once, or after a sign-in over the screen. Other screens may keep such an action, so
 * it goes by who is signed in at the press; what it changes may be another by the time it runs.
 */
export const useSignInGate = () => {
  const navigation = useNavigation<Navigation>();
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
