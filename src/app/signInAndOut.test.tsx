/*
 * Runs sign-in and sign-out through the whole app against a test server, and checks which screens
 * are open afterwards. A test starts the app with openApp, reaches a sign-in by a button, a link
 * or `open`, lets signIn complete it, and then reads shown(), focusedParams() or the navigation's
 * own state. Direct moves on navigationRef stand in act, so that React has redrawn before the next
 * line reads the screens. What depends on an answer is awaited with waitFor instead.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readSession } from '@/data/client/session/storedSession';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { openLoginWithPostActions } from '@/flows/sign-in/postActions';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import { store } from '@/platform/store';
import {
  focusedNavigation,
  focusedParams,
  followLink,
  GUEST,
  HOST,
  modeStack,
  open,
  openApp,
  shown,
  signIn,
} from '../../tests/app';

/**
 * In the form that shown() returns: route names from the outermost navigator down to the screen in
 * view.
 */
const GUEST_HOME = ['Guest', 'GuestTabs', 'Explore', 'Home'];
const HOST_HOME = ['Host', 'HostTabs', 'Home'];
const SPOT = { spot: { id: '110' } };

/** Someone who is signed out looks at a spot and wants to do what takes an account. */
const askToSignIn = async (actions: Parameters<typeof openLoginWithPostActions>[1]) => {
  open('Guest', { screen: 'SpotDetails', params: { screen: 'SpotDetailsLoader', params: SPOT } });
  // The sign-in is opened with the navigation of the focused screen, so the spot's page has to be
  // in view before that is read.
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SpotDetails', 'SpotDetailsLoader']));
  act(() => openLoginWithPostActions(focusedNavigation(), actions));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
};

// Both actions have to run after the sign-in, and the sheet has to be gone from the stack: one
// step back from the profile leads to the spot. A second sign-in then shows that the actions were
// used up by the first.
test('a signed-out guest goes on where the sign-in came in between, once', async () => {
  const server = await openApp();
  const onSignIn = jest.fn();
  // It navigates somewhere else, so that its effect can be told from merely closing the sheet.
  const onNavigationReady = jest.fn((navigation) =>
    navigation.navigate('UserProfile', { user: { id: '3' } }),
  );
  await askToSignIn({ onSignIn, onNavigationReady });

  await signIn(server);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'UserProfile']));
  expect(onSignIn).toHaveBeenCalledWith(expect.objectContaining({ id: '1' }));
  act(() => navigationRef.goBack());
  expect(shown()).toEqual(['Guest', 'SpotDetails', 'SpotDetailsLoader']);
  expect(focusedParams()).toMatchObject(SPOT);

  // As a browser's history brings it back.
  open('Guest', { screen: 'LoginModal', params: { screen: 'SignUpSocials', params: { modalMode: true } } });
  await signIn(server);
  // Still one call after two sign-ins; actions kept beyond the first would make it two.
  expect(onSignIn).toHaveBeenCalledTimes(1);
});

test('what was to follow a sign-in is forgotten when its sheet closes unused', async () => {
  const server = await openApp();
  const onSignIn = jest.fn();
  await askToSignIn({ onSignIn });
  // Closes the sheet without a sign-in, which is what has to drop the waiting action.
  act(() => navigationRef.goBack());
  // The later sign-in happens in another place, where an action left over from the spot's page
  // would be out of context.
  open('Guest', { screen: 'GuestTabs', params: { screen: 'Account' } });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Account']));

  await signIn(server);
  expect(onSignIn).not.toHaveBeenCalled();
  expect(shown()).toEqual(['Guest', 'GuestTabs', 'Account']);
});

test('a search goes on after a sign-in over it, also where it lies on top of another', async () => {
  const server = await openApp();
  open('Guest', { screen: 'GuestTabs', params: { screen: 'Explore', params: { screen: 'ExploreSpots' } } });
  // Where one search lies on top of another, both may have such a button; the last in the tree is
  // taken. findAllByRole rejects when nothing matches, so there is a last one.
  fireEvent.press((await screen.findAllByRole('button', { name: /Search location/ })).at(-1)!);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
  await signIn(server);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'ExploreSpots']));
  // Being back on the screen isn't enough: this button shows that the search which the press asked
  // for has opened.
  expect(await screen.findByRole('button', { name: 'Search' })).toBeTruthy();
});

test('a guest with earlier visits goes on in the search that they signed in over, with their home beneath', async () => {
  const server = await openApp();
  open('Guest', { screen: 'GuestTabs' });
  const openNow = await screen.findByRole('checkbox', { name: 'Open now' });
  fireEvent.press(openNow);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
  await signIn(server);
  // This asks the element found before the sign-in, not a new one, so the filter has to take
  // effect in the very search that was left.
  await waitFor(() => expect(openNow).toBeChecked());
  expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'ExploreSpots']);
  act(() => navigationRef.goBack());
  // The home has been put beneath the search, so a single step back reaches it.
  expect(shown()).toEqual(GUEST_HOME);
  expect(await screen.findByText(/^Happy/)).toBeTruthy();
});

test('a heart pressed before the sign-in adds the spot, also one that is a favorite already', async () => {
  const server = await openApp();
  const spot = { id: '107', title: 'Meadow' };
  open('Guest', { screen: 'SpotDetails', params: { screen: 'SpotDetailsScreen', params: { spot } } });
  const heart = await screen.findByRole('button', { name: 'Favorite' });
  fireEvent.press(heart);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));

  await signIn(server);
  // Looked up again on each try, since the button may be redrawn while the favorite is being
  // added.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Favorite' })).toBeSelected());
  // The page is still the one that was left, as far down as it was scrolled.
  expect(screen.getByRole('button', { name: 'Favorite' }) === heart).toBe(true);
  // Nobody presses the heart a second time, so this request can only come from the press before
  // the sign-in. Other requests around it don't matter.
  expect(server.requests).toContainEqual({ name: 'addFavoriteSpot', variables: { id: '107' } });
  // Not even to the app's first screen, from which a link led here.
  expect(navigationRef.canGoBack()).toBe(false);
});

test.each([
  ['a guest', GUEST, {}, GUEST_HOME],
  ['a host', HOST, {}, HOST_HOME],
  ['a host in guest mode', HOST, {}, HOST_HOME, { screen: 'Login', params: { screen: 'SignIn' } }],
  [
    'a guest without a membership',
    GUEST,
    { createdFrom: CreatedFrom.HomelpApp },
    ['Guest', 'Roamcard', 'RoamcardOnboarding'],
  ],
])(
  '%s who signs in doesn’t get back to the sign-in',
  async (_, email, options, screens, page: object | null = null) => {
    const server = await openApp();
    // Without an email openApp starts signed out, on the landing page.
    expect(shown()).toEqual(['SignUp', 'SignUpTest']);
    if (page) open('Guest', page);
    // Kept while the sign-in is still in it, to be put back after the person has signed in.
    const landing = navigationRef.getRootState();
    await signIn(server, options, email);
    await waitFor(() => expect(shown()).toEqual(screens));
    // What "back" does in a browser.
    act(() => navigationRef.resetRoot(landing));
    // Nothing is awaited here: the restored state must be turned away from at once, before a
    // sign-in page could be seen.
    expect(shown()).toEqual(screens);
    // Goes back as far as possible. The outermost route has to stay the same, so a host who signed
    // in from guest mode still ends under Host.
    while (navigationRef.canGoBack()) act(() => navigationRef.goBack());
    expect(shown()[0]).toBe(screens[0]);
  },
);

test.each([
  [
    'that a link opened over another one',
    async () => {
      // Leaves two sign-ins on the stack: the sheet over the spot's page, and on top of it the
      // full page that the link opens.
      await askToSignIn({});
      followLink('fennock://visit/5');
      await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'SignIn']));
    },
  ],
  [
    'over a page that lies over another one',
    async () => {
      // Here the full page lies at the bottom, then the spot's page, then the sheet.
      open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
      await askToSignIn({});
    },
  ],
])('a sign-in %s leaves none beneath', async (_, askTwice) => {
  const server = await openApp();
  await askTwice();
  await signIn(server);
  // The names are joined into one text and searched for "Login", which finds LoginModal as well as
  // Login. "GuestTabs,SpotDetails" would pass, "GuestTabs,LoginModal" would not.
  await waitFor(() => expect(modeStack().join()).not.toMatch('Login'));
});

test('nobody waits for the sign-in while a permission is asked for, though its answer never comes', async () => {
  const server = await openApp();
  open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'SignIn']));
  // A promise that never settles, for one call only; later calls get the mock's usual answer.
  jest.mocked(permissions.notifications).mockReturnValueOnce(new Promise(() => undefined));
  await signIn(server);
  // Without this check the test would also pass if no permission had been asked for, and would
  // prove nothing.
  expect(permissions.notifications).toHaveBeenCalled();
  await waitFor(() => expect(shown()).toEqual(GUEST_HOME));
});

test('a new host starts with their first spot, and the server learns how they heard of us', async () => {
  const server = await openApp();
  open('Guest', { screen: 'CreateHostProfile' });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'CreateHostProfile']));
  const firstHear = 'A friend';
  await signIn(server, { createdFrom: CreatedFrom.HostApp, redirect: 'fromHostProfile', firstHear });
  await waitFor(() => expect(shown()).toEqual(['Host', 'SpotCreate', 'PublishSpot']));
  // toEqual allows no further defined parameter, so the page opens without a spot.
  expect(focusedParams()).toEqual({ firstSpot: true });
  // The server's own record is read, since the screens alone don't show that the answer was sent.
  expect(server.marketplace.people[0]).toMatchObject({ hostMode: true, firstHear });
});

test.each([
  [GUEST, GUEST_HOME],
  [HOST, HOST_HOME],
])('a link leads %s to the sign-in, to its screen, and back home', async (email, home) => {
  const server = await openApp();
  // Where the app hands an address to the platform, this brings it back in as a link, once.
  jest.mocked(links.open).mockImplementationOnce(async (address) => followLink(address));
  followLink('http://localhost:4000/visit/5');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'SignIn']));

  // The sign-in page carries the link's target in its parameters. It is read from there, not
  // written out here, so the test covers how the link was translated.
  const { redirectTo } = focusedParams() as { redirectTo: string };
  await signIn(server, { redirect: redirectTo }, email);
  // A host gets the same stack as a guest, since the visit is a page of guest mode. The guest tabs
  // lie beneath it.
  await waitFor(() => expect(modeStack()).toEqual(['GuestTabs', 'GuestReservationLoader']));
  expect(focusedParams()).toEqual({ reservation: { id: '5' } });
  while (navigationRef.canGoBack()) act(() => navigationRef.goBack());
  // Stepping out of the visit leads a host on to host mode. That switch comes after the last step
  // back, so it is awaited.
  await waitFor(() => expect(shown()).toEqual(home));
});

test('a sign-out ends the session and stands on guest mode, also without the server', async () => {
  const server = await openApp(HOST);
  expect(shown()[0]).toBe('Host');
  const leftovers = ['fcmToken', 'install_the_app_source', 'chats', 'tosAgree', 'savedDogsCount'];
  // The values are planted by hand, so each key surely has something to lose.
  for (const key of [...leftovers, 'uuid']) await store.setItem(key, 'before');
  followLink('fennock://host_account/reservation');
  await waitFor(() => expect(shown()).toEqual(['Host', 'Reservations', 'ReservationsList']));
  // From here on each fetch fails, so the sign-out has to finish on the device alone. Set earlier,
  // it would keep the host's pages from loading.
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No network'));
  open('Host', { screen: 'HostTabs', params: { screen: 'Settings' } });
  server.session.email = undefined;

  fireEvent.press(await screen.findByText('Sign out'));
  await waitFor(() => expect(shown()).toEqual(GUEST_HOME));
  expect(await readSession()).toEqual({});
  // A removed item reads as null.
  expect(await Promise.all(leftovers.map(store.getItem))).toEqual(leftovers.map(() => null));
  // The identifier is replaced, not just removed. The planted "before" can't match: it has 6
  // characters instead of 36, and letters beyond f.
  expect(await store.getItem('uuid')).toMatch(/^[\da-f-]{36}$/);
  // The server couldn't be told to send this phone nothing more.
  expect(push.dropToken).toHaveBeenCalled();
});
