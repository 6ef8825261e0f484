import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { closeLoginModal } from '@/flows/sign-in/closeLoginModal';
import { openLoginWithPostActions, type SignedInUser } from '@/flows/sign-in/postActions';

/** Lets a person sign in over the page, which stays as it is, and goes on from there. */
export const signInFirst = (
  navigation: Navigation,
  createdFrom: CreatedFrom,
  goOn: (user: SignedInUser) => void,
) =>
  openLoginWithPostActions(navigation, {
    createdFrom,
    fromReviews: true,
    onSignIn: (user) => {
      closeLoginModal();
      goOn(user);
    },
  });
