import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import { openScreens } from '../navigation/modes';
import type { RouteEntry } from '../navigation/navigationRef';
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
  /** Runs once the screens are back where the person left off. */
  onNavigationReady?: (navigation: Navigation, user: SignedInUser) => void;
  createdFrom?: CreatedFrom;
  // With either of them `onSignIn` opens a screen of its own, and nothing is brought back.
  fromReviews?: boolean;
  fromOnboarding?: boolean;
}

export interface RememberedActions extends LoginPostActions {
  /** The guest's screens at that moment. */
  state: RouteEntry['state'];
}

let remembered: RememberedActions | undefined;

/** A full-screen sign-in starts clean: the next account must not go on with somebody else's action. */
export const resetLoginPostActions = () => {
  remembered = undefined;
};

/** An action runs for one sign-in only, and not after the sheet that was opened for it has been closed. */
export const takeLoginPostActions = () => {
  const actions = remembered;
  remembered = undefined;
  return openScreens('Guest')?.routes.some(({ name }) => name === 'LoginModal') ? actions : undefined;
};

/** Opens the sign-up sheet over the guest's screens. */
export const openLoginModal = (navigation: Navigation, createdFrom?: CreatedFrom, onboarding?: boolean) =>
  navigation.navigate('Guest', {
    screen: 'LoginModal',
    params: { screen: 'SignUpSocials', params: { modalMode: true, createdFrom, onboarding } },
  });

/** Asks a signed-out person to sign in and remembers what to do afterwards. */
export const openLoginWithPostActions = (navigation: Navigation, actions: LoginPostActions) => {
  remembered = { ...actions, state: openScreens('Guest') };
  openLoginModal(navigation, actions.createdFrom, actions.fromOnboarding);
};
