import { StackActions } from '@react-navigation/native';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import { openScreens } from '../navigation/modes';
import { navigationRef } from '../navigation/navigationRef';
import type { Navigation } from '../navigation/types';
import { openLoginWithPostActions, type SignedInUser } from './postActions';

/**
 * Closes the sheet that a person signed in on. A plain "back" of the screen below could close that screen instead.
 */
const closeLoginModal = () => {
  const screens = openScreens('Guest');
  const sheet = screens?.routes.find(({ name }) => name === 'LoginModal');
  if (sheet) navigationRef.dispatch({ ...StackActions.pop(), source: sheet.key, target: screens?.key });
};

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
      closeLoginModal();
      goOn(user);
    },
  });
