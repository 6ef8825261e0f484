import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '../navigation/types';
import { closeSignInSheet, openLoginWithPostActions, type SignedInUser } from './postActions';

/** Lets a person sign in over the screen, which stays as it is, and goes on from there. */
export const signInFirst = (
  navigation: Navigation,
  createdFrom: CreatedFrom,
  goOn: (user: SignedInUser) => void,
) =>
  openLoginWithPostActions(navigation, {
    createdFrom,
    fromReviews: true,
    onSignIn: (user) => {
      closeSignInSheet();
      goOn(user);
    },
  });
