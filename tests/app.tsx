import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { App } from '@/app/App';
import { FastStore } from '@/data/client/fastStore';
import { graphqlClient } from '@/data/client/graphqlClient';
import { startSession } from '@/data/client/session/session';
import { storeSession } from '@/data/client/session/storedSession';
import { FIRST_SCREEN } from '@/data/client/storageKeys';
import { GET_USER_FOR_SIGN_IN } from '@/data/operations/people/currentUser';
import { navigationRef } from '@/flows/navigation/navigationRef';
import type { Navigation } from '@/flows/navigation/types';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { links } from '@/platform/links';
import { openMarketplace } from './marketplace';

type State = NavigationState | PartialState<NavigationState>;

const focusedRoute = ({ routes, index }: State) => routes[index ?? 0]!;

/** The navigators on the way to the focused screen, the root first. */
const navigators = (state: State | undefined): State[] =>
  state ? [state, ...navigators(focusedRoute(state).state)] : [];

const focusedNavigators = () =>
  navigators(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The focused screens from the mode down. */
export const shown = () =>
  focusedNavigators()
    .slice(2)
    .map((state) => focusedRoute(state).name);

/** The screens in the stack of the mode that shows, the focused one last. */
export const modeStack = () => focusedNavigators()[3]!.routes.map(({ name }) => name);

export const focusedParams = () => focusedRoute(focusedNavigators().at(-1)!).params;

/** What the focused screen is given as its navigation. */
export const focusedNavigation = () =>
  focusedNavigators().reduce<Navigation | undefined>(
    (parent, state) => ({
      getParent: () => parent as never,
      getState: () => state as NavigationState,
      navigate: ((name: string, params?: object) =>
        navigationRef.dispatch(CommonActions.navigate(name, params))) as Navigation['navigate'],
    }),
    undefined,
  )!;

/** Opens a route by its name, as any screen does. */
export const open = (name: string, params?: object) =>
  act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));

/** A link is tapped elsewhere. */
export const followLink = (address: string) => {
  act(() => jest.mocked(links.subscribe).mock.lastCall![0](address));
};

/** The whole app before a marketplace of the test's own, signed in with that e-mail address or signed out. */
export const openApp = async (email?: string) => {
  const server = await openMarketplace(email);
  // The screen of an earlier test would be asked for ahead.
  FastStore.remove(FIRST_SCREEN);
  await storeSession(email ? { userToken: 'token', userUuid: email } : {});
  render(<App />);
  await waitFor(() => expect(shown()).not.toHaveLength(0));
  return server;
};

export const GUEST = 'guest@fennock.example';
export const HOST = 'host@fennock.example';

/** What a sign-in screen does once the server has let the person in. */
export const signIn = async (
  server: Awaited<ReturnType<typeof openApp>>,
  options: Parameters<typeof backupHistory>[2] = {},
  email = GUEST,
) => {
  server.session.email = email;
  await startSession({ userToken: 'token', userUuid: email });
  const { data } = await graphqlClient.query({ query: GET_USER_FOR_SIGN_IN, fetchPolicy: 'network-only' });
  const ended = jest.fn();
  void backupHistory(focusedNavigation(), data!.me!, options).finally(ended);
  // Not all of it in one `act`, in which no screen would come before the end.
  await waitFor(() => expect(ended).toHaveBeenCalled());
};
