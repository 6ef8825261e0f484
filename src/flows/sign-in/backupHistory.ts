import { attempt } from '@/data/analytics/attempt';
import { graphqlClient } from '@/data/client/graphqlClient';
import { refetchAll } from '@/data/client/refetch';
import { within } from '@/data/client/within';
import { askLocationPermission, askPushNotificationAndroid } from '@/data/device/permissions';
import { UPDATE_USER } from '@/data/operations/people/currentUser';
import { CreatedFrom } from '@/data/schema/createdFrom';
import type { VariablesOf } from '@/data/schema/graphql';
import { links } from '@/platform/links';
import { localNotifications } from '@/platform/notifications';
import { keepOnlyMode, navigateToDrawer, openFirstSpot, openInMode } from '../navigation/modes';
import { navigationRef } from '../navigation/navigationRef';
import { unmountStack } from '../navigation/stacks';
import type { Navigation } from '../navigation/types';
import { registerDeviceToken } from '../push-token/registerDeviceToken';
import { goOnAfterEnd } from './endedSession';
import { drawnPlaymatesGroup, isNewUser, reportRegistration, storeRequiredRoamcard } from './newUser';
import {
  closeSignInSheet,
  type LoginPostActions,
  type SignedInUser,
  takeLoginPostActions,
} from './postActions';
import { FROM_HOST_PROFILE, ownLink } from './redirect';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Nothing may keep a person who is signed in on the sign-in screen: a request or a question may never end. */
const LIMIT = 10_000;

interface SignInEnd {
  /** An address to open afterwards, or the mark of the host's sign-up. */
  redirect?: string | null;
  createdFrom?: CreatedFrom;
  // What a new host answers to the question how they heard of us.
  firstHear?: string | null;
  firstHearSocialMedia?: string | null;
}

/** Tells the server what it learns only from this device: test groups, host mode, a host's answers. */
const updateNewUser = async (user: SignedInUser, becomesHost: boolean, answers: SignInEnd) => {
  void attempt(() => storeRequiredRoamcard(user));
  const testGroups = await drawnPlaymatesGroup(user);
  const changes: Partial<VariablesOf<typeof UPDATE_USER>> = {
    ...(testGroups && { testGroups }),
    ...(becomesHost && { hostMode: true }),
    ...answers,
  };
  if (!Object.keys(changes).length) return;
  await graphqlClient.mutate({ mutation: UPDATE_USER, variables: { id: user.id, ...changes } });
};

const askPushPermission = () =>
  attempt(async () => {
    await localNotifications.askPermission();
    await askPushNotificationAndroid();
  });

/** From the welcome page: straight into the app, and to the membership whoever has none. */
const startFromWelcome = async (user?: SignedInUser) => {
  await within(LIMIT, askLocationPermission().then(askPushPermission)).catch(() => undefined);
  navigateToDrawer(user?.hostMode ? 'Host' : 'Guest');
  if (user?.hostMode || user?.activeRoamcard) return;
  await wait(100);
  const params = { createdFrom: CreatedFrom.HomelpApp, source: CreatedFrom.HomelpApp };
  openInMode('Guest', { screen: 'Roamcard', params });
};

/** Goes on with what the person wanted to do before the sign-in. */
const resume = async (actions: LoginPostActions, user: SignedInUser) => {
  await attempt(() => actions.onSignIn?.(user));
  closeSignInSheet();
  // With either of them `onSignIn` has gone on by itself.
  if (actions.fromReviews || actions.fromOnboarding) return;
  await attempt(() => actions.onNavigationReady?.(navigationRef, user));
};

/**
 * Ends every sign-in and sign-up: tells the server and the services, brings all data on screen up to date, and
 * goes on with what the person wanted to do, or to the mode they work in.
 */
export const backupHistory = async (
  navigation: Navigation,
  user: SignedInUser | undefined,
  { redirect, createdFrom, firstHear, firstHearSocialMedia }: SignInEnd = {},
) => {
  const isHostSignUp = createdFrom === CreatedFrom.HostApp;
  const becomesHost = isHostSignUp && redirect === FROM_HOST_PROFILE;
  const actions = takeLoginPostActions();

  if (user) {
    if (isNewUser(user)) reportRegistration(user.id);
    const answers = isHostSignUp ? { firstHear, firstHearSocialMedia } : {};
    await attempt(() => within(LIMIT, updateNewUser(user, becomesHost, answers)));
  }
  registerDeviceToken();
  if (createdFrom !== CreatedFrom.HomelpApp) void askPushPermission();
  await attempt(() => within(LIMIT, refetchAll()));

  if (goOnAfterEnd(user)) return;
  if (createdFrom === CreatedFrom.HomelpApp && !actions) return startFromWelcome(user);

  // Back must not lead to a sign-in again, whatever road led to this one.
  const mode = user?.hostMode && !actions && !becomesHost ? 'Host' : 'Guest';
  keepOnlyMode(mode);
  const link = ownLink(redirect);
  if (actions && user) await resume(actions, user);
  else if (becomesHost) openFirstSpot();
  else if (link) await attempt(() => links.open(link));
  else openInMode(mode, { screen: `${mode}Tabs` });
  unmountStack(navigation, 'Login', 'LoginModal');
};
