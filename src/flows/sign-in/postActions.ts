import { StackActions } from '@react-navigation/native';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import { openScreens } from '../navigation/modes';
import { navigationRef } from '../navigation/navigationRef';
import type { Navigation } from '../navigation/types';

/** As much of the signed-in user as a fresh sign-in knows. */
export type SignedInUser = Pick<CurrentUser, 'id'> &
  Partial<Pick<CurrentUser, 'createdAt' | 'testGroups' | 'hostMode' | 'activeRoamcard'>> & {
    reservations?: readonly object[] | null;
    dogs?: readonly object[] | null;
  };

/** What a signed-out person wanted to do, to go on with after the sign-in. */
export interface LoginPostActions {
  /** Runs once the user is known, before any screen changes. */
  onSignIn?: (user: SignedInUser) => void | Promise<void>;
  /** Runs once the sign-in has closed. */
  onNavigationReady?: (navigation: Navigation, user: SignedInUser) => void;
  createdFrom?: CreatedFrom;
  // With either of them `onSignIn` closes the sign-in itself.
  fromReviews?: boolean;
  fromOnboarding?: boolean;
}

let remembered: LoginPostActions | undefined;

/** A full-screen sign-in starts clean: the next account must not go on with somebody else's action. */
export const resetLoginPostActions = () => {
  remembered = undefined;
};

/** The sign-in over a guest's screens, while it is open. */
export const signInSheet = () => openScreens('Guest')?.routes.find(({ name }) => name === 'LoginModal');

/** What lies beneath stays as it is. A plain "back" of the screen below could close that screen instead. */
export const closeSignInSheet = () => {
  const sheet = signInSheet();
  const target = openScreens('Guest')?.key;
  if (sheet) navigationRef.dispatch({ ...StackActions.pop(), source: sheet.key, target });
};

/** An action runs for one sign-in only, and not after the sheet that was opened for it has been closed. */
export const takeLoginPostActions = () => {
  const actions = remembered;
  remembered = undefined;
  return signInSheet() ? actions : undefined;
};

/** Opens the sign-up sheet over the guest's screens. */
export const openLoginModal = (navigation: Navigation, createdFrom?: CreatedFrom, onboarding?: boolean) =>
  navigation.navigate('Guest', {
    screen: 'LoginModal',
    params: { screen: 'SignUpSocials', params: { modalMode: true, createdFrom, onboarding } },
  });

/** Asks a signed-out person to sign in and remembers what to do afterwards. */
export const openLoginWithPostActions = (navigation: Navigation, actions: LoginPostActions) => {
  remembered = actions;
  openLoginModal(navigation, actions.createdFrom, actions.fromOnboarding);
};
