import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { readSession } from '@/data/client/session/storedSession';
import { USER_ID } from '@/data/operations/people/currentUser';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { openLoginWithPostActions } from '@/flows/sign-in/postActions';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import { store } from '@/platform/store';
import {
  focusedNavigation,
  focusedParams,
  GUEST,
  HOST,
  modeStack,
  open,
  openApp,
  shown,
  signIn,
} from '../../tests/app';
import { triggerNotificationEvent } from './push/notifications';

const GUEST_HOME = ['Guest', 'GuestTabs', 'Explore', 'Home'];
const HOST_HOME = ['Host', 'HostTabs', 'Home'];
const SPOT = { spot: { id: '110' } };

/** A link is tapped elsewhere. */
const followLink = (address: string) => {
  const [arrive] = jest.mocked(links.subscribe).mock.calls[0]!;
  act(() => arrive(address));
};

/** Someone who is signed out looks at a spot and wants to do what takes an account. */
const askToSignIn = async (actions: Parameters<typeof openLoginWithPostActions>[1]) => {
  open('Guest', { screen: 'SpotDetails', params: { screen: 'SpotDetailsLoader', params: SPOT } });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SpotDetails', 'SpotDetailsLoader']));
  act(() => openLoginWithPostActions(focusedNavigation(), actions));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
};

test('a signed-out guest goes on where the sign-in came in between, once', async () => {
  const server = await openApp();
  const onSignIn = jest.fn();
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
  expect(onSignIn).toHaveBeenCalledTimes(1);
});

test('what was to follow a sign-in is forgotten when its sheet closes unused', async () => {
  const server = await openApp();
  const onSignIn = jest.fn();
  await askToSignIn({ onSignIn });
  act(() => navigationRef.goBack());
  open('Guest', { screen: 'GuestTabs', params: { screen: 'Account' } });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Account']));

  await signIn(server);
  expect(onSignIn).not.toHaveBeenCalled();
  expect(shown()).toEqual(['Guest', 'GuestTabs', 'Account']);
});

test('a search goes on after a sign-in over it, also where it lies on top of another', async () => {
  const server = await openApp();
  open('Guest', { screen: 'GuestTabs', params: { screen: 'Explore', params: { screen: 'ExploreSpots' } } });
  fireEvent.press((await screen.findAllByRole('button', { name: /Search location/ })).at(-1)!);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
  await signIn(server);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'ExploreSpots']));
  expect(await screen.findByRole('button', { name: 'Search' })).toBeTruthy();
});

test('a guest with earlier visits goes on in the search that they signed in over, with their home beneath', async () => {
  const server = await openApp();
  open('Guest', { screen: 'GuestTabs' });
  const openNow = await screen.findByRole('checkbox', { name: 'Open now' });
  fireEvent.press(openNow);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
  await signIn(server);
  await waitFor(() => expect(openNow).toBeChecked());
  expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'ExploreSpots']);
  act(() => navigationRef.goBack());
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
  await waitFor(() => expect(screen.getByRole('button', { name: 'Favorite' })).toBeSelected());
  // The page is still the one that was left, as far down as it was scrolled.
  expect(screen.getByRole('button', { name: 'Favorite' }) === heart).toBe(true);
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
    expect(shown()).toEqual(['SignUp', 'SignUpTest']);
    if (page) open('Guest', page);
    const landing = navigationRef.getRootState();
    await signIn(server, options, email);
    await waitFor(() => expect(shown()).toEqual(screens));
    // What "back" does in a browser.
    act(() => navigationRef.resetRoot(landing));
    expect(shown()).toEqual(screens);
    while (navigationRef.canGoBack()) act(() => navigationRef.goBack());
    expect(shown()[0]).toBe(screens[0]);
  },
);

test.each([
  [
    'that a link opened over another one',
    async () => {
      await askToSignIn({});
      followLink('fennock://visit/5');
      await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'SignIn']));
    },
  ],
  [
    'over a page that lies over another one',
    async () => {
      open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
      await askToSignIn({});
    },
  ],
])('a sign-in %s leaves none beneath', async (_, askTwice) => {
  const server = await openApp();
  await askTwice();
  await signIn(server);
  await waitFor(() => expect(modeStack().join()).not.toMatch('Login'));
});

test('nobody waits for the sign-in while a permission is asked for, though its answer never comes', async () => {
  const server = await openApp();
  open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'SignIn']));
  jest.mocked(permissions.notifications).mockReturnValueOnce(new Promise(() => undefined));
  await signIn(server);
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
  expect(focusedParams()).toEqual({ firstSpot: true });
  expect(server.marketplace.people[0]).toMatchObject({ hostMode: true, firstHear });
});

test.each([
  [GUEST, GUEST_HOME],
  [HOST, HOST_HOME],
])('a link leads %s to the sign-in, to its screen, and back home', async (email, home) => {
  const server = await openApp();
  jest.mocked(links.open).mockImplementationOnce(async (address) => followLink(address));
  followLink('http://localhost:4000/visit/5');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'SignIn']));

  const { redirectTo } = focusedParams() as { redirectTo: string };
  await signIn(server, { redirect: redirectTo }, email);
  await waitFor(() => expect(modeStack()).toEqual(['GuestTabs', 'GuestReservationLoader']));
  expect(focusedParams()).toEqual({ reservation: { id: '5' } });
  while (navigationRef.canGoBack()) act(() => navigationRef.goBack());
  await waitFor(() => expect(shown()).toEqual(home));
});

test('a sign-out ends the session and stands on guest mode, also without the server', async () => {
  const server = await openApp(HOST);
  expect(shown()[0]).toBe('Host');
  const leftovers = ['fcmToken', 'install_the_app_source', 'chats', 'tosAgree', 'savedDogsCount'];
  for (const key of [...leftovers, 'uuid']) await store.setItem(key, 'before');
  followLink('fennock://host_account/reservation');
  await waitFor(() => expect(shown()).toEqual(['Host', 'Reservations', 'ReservationsList']));
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No network'));
  open('Host', { screen: 'HostTabs', params: { screen: 'Settings' } });
  server.session.email = undefined;

  fireEvent.press(await screen.findByText('Sign out'));
  await waitFor(() => expect(shown()).toEqual(GUEST_HOME));
  expect(await readSession()).toEqual({});
  expect(await Promise.all(leftovers.map(store.getItem))).toEqual(leftovers.map(() => null));
  expect(await store.getItem('uuid')).toMatch(/^[\da-f-]{36}$/);
  // The server couldn't be told to send this phone nothing more.
  expect(push.dropToken).toHaveBeenCalled();
});

/** The server forgets the session, and the next answer shows it. */
const loseSession = async (server: Awaited<ReturnType<typeof openApp>>) => {
  server.session.email = undefined;
  await act(() => refetch(['GetUser']));
  await waitFor(() => expect(shown()).toEqual(['SignIn']));
};

test.each<[string, (server: Awaited<ReturnType<typeof openApp>>) => Promise<void>]>([
  [
    'a sign-out',
    async () => {
      open('Guest', { screen: 'GuestTabs', params: { screen: 'Account' } });
      fireEvent.press(await screen.findByText('Sign out'));
      await waitFor(() => expect(shown()).toEqual(GUEST_HOME));
    },
  ],
  [
    'an ended session, when somebody else signs in',
    async (server) => {
      await loseSession(server);
      await signIn(server, {}, HOST);
    },
  ],
  [
    'an ended session, when nobody signs in',
    async (server) => {
      await loseSession(server);
      act(() => navigationRef.goBack());
      await waitFor(() => expect(shown()).toEqual(GUEST_HOME));
    },
  ],
])('after %s nobody finds the last person’s search', async (_, leave) => {
  const server = await openApp(GUEST);
  const search = (params?: object) =>
    open('Guest', {
      screen: 'GuestTabs',
      params: { screen: 'Explore', params: { screen: 'ExploreSpots', params } },
    });
  search({ filter: { distance: 5 }, location: 'Austin', 'center.lat': '30.27', 'center.lng': '-97.74' });
  await screen.findByText('Austin');
  await leave(server);

  server.requests.length = 0;
  search();
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  const asked = server.requests.filter(({ name }) => name === 'getSpotsPagedWithBox');
  expect(new Set(asked.map(({ variables }) => JSON.stringify(variables.filtersNew)))).toEqual(
    new Set(['{}']),
  );
  expect(screen.queryByText('Austin')).toBeNull();
});

describe('a session that ended elsewhere', () => {
  /** The server forgets the session while the person looks at a visit, and the next answer shows it. */
  const endSession = async () => {
    // The push service never answers, and nobody waits for it.
    jest.mocked(push.dropToken).mockReturnValueOnce(new Promise(() => undefined));
    const server = await openApp(GUEST);
    open('Guest', { screen: 'GuestReservationLoader', params: { reservation: { id: '201' } } });
    await screen.findByText('How to get there');
    // A sheet would cover the sign-in.
    fireEvent.press(screen.getByRole('button', { name: 'Payment info' }));
    await screen.findByText(/^List price/);
    server.session.email = undefined;
    await act(() => refetch(['GetUser']));
    const notice = 'You have been signed out. Sign in again to go on where you were.';
    await screen.findByText(notice, {}, { timeout: 4000 });
    await waitFor(() => expect(screen.queryByText(/^List price/)).toBeNull());
    expect(await readSession()).toEqual({});
    return server;
  };

  test('the same person signs in again and goes on where they were', async () => {
    const server = await endSession();
    const visit = screen.getByText('How to get there', { hidden: true });
    await signIn(server);
    await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestReservation']));
    expect(screen.getByText('How to get there') === visit).toBe(true);
  });

  test('a push message that is tapped meanwhile opens its page after the sign-in', async () => {
    const server = await endSession();
    act(() => triggerNotificationEvent('notification-opened', { id: '1', data: { type: 'payments' } }));
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    expect(shown()).toEqual(['SignIn']);
    await signIn(server);
    await waitFor(() => expect(shown()).toEqual(['Guest', 'Payments', 'Payments']));
  });

  test.each<[string, (server: Awaited<ReturnType<typeof openApp>>) => unknown, string[]]>([
    [
      'the link to a new password closes the sign-in',
      () => followLink('fennock://users/password/edit?reset_password_token=a'),
      ['Guest', 'Login', 'ChangePassword'],
    ],
    ['somebody else signs in', (server) => signIn(server, {}, HOST), HOST_HOME],
    ['nobody signs in', () => act(() => navigationRef.goBack()), GUEST_HOME],
  ])('a push message that revealed it opens nothing when %s', async (_, leave, screens) => {
    const server = await openApp(GUEST);
    server.session.email = undefined;
    act(() => triggerNotificationEvent('notification-opened', { id: '1', data: { type: 'payments' } }));
    await waitFor(() => expect(shown()).toEqual(['SignIn']));
    await leave(server);
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    expect(shown()).toEqual(screens);
  });

  test('the link to a new password takes the place of the sign-in, and nothing of the person stays', async () => {
    await endSession();
    const [arrive] = jest.mocked(links.subscribe).mock.calls[0]!;
    act(() => arrive('fennock://users/password/edit?reset_password_token=a'));
    await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'ChangePassword']));
    expect(graphqlClient.readQuery({ query: USER_ID })?.me ?? null).toBeNull();
  });

  const CHAT = { screen: 'SingleChat', params: { chat_member_id: '2' } };
  const PAST_VISIT = { screen: 'Reservation', params: { reservation: { id: '216' } } };
  test.each([
    ['a form that is saved', 'Guest', { screen: 'GuestProfile' }, 'Save changes', 'Save changes'],
    ['a message that is sent', 'Guest', CHAT, 'Send', /^Message not sent/],
    ['a star that is given', 'Host', { screen: 'Reservations', params: PAST_VISIT }, '5 of 5', /^Hello, /],
  ])('%s then leaves it to the sign-in to speak', async (_, mode, page, button, whatIsLeft) => {
    const server = await openApp(mode === 'Host' ? HOST : GUEST);
    open(mode, page);
    if (page === CHAT) fireEvent.changeText(await screen.findByLabelText('Message'), 'The gate is stuck.');
    const pressed = await screen.findByRole('button', { name: button });
    server.session.email = undefined;
    fireEvent.press(pressed);
    await waitFor(() => expect(shown()).toEqual(['SignIn']));
    await screen.findByText(whatIsLeft, { hidden: true });
    await waitFor(() => expect(screen.queryByRole('button', { busy: true, hidden: true })).toBeNull());
    expect(screen.queryByText('You need to sign in first.', { hidden: true })).toBeNull();
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('a sheet that is still at work makes way for the sign-in, and comes back after it', async () => {
    const server = await openApp(GUEST);
    open('Guest', { screen: 'GuestReservationLoader', params: { reservation: { id: '203' } } });
    fireEvent.press(await screen.findByText('1 confirmed guest'));
    fireEvent.press(await screen.findByRole('button', { name: /^Remove/ }));
    server.marketplace.mishaps.set('declineInvite', 'no answer');
    fireEvent.press(await screen.findByRole('button', { name: 'Remove guest' }));
    server.session.email = undefined;
    await act(() => refetch(['GetUser']));
    await waitFor(() => expect(shown()).toEqual(['SignIn']));
    expect(screen.queryByText(/from this visit\?$/, { hidden: true })).toBeNull();
    await signIn(server);
    expect(await screen.findByText(/from this visit\?$/)).toBeTruthy();
  });

  test.each([
    ['comes back to its person with what they typed', HOST, 1],
    ['never shows to somebody else', GUEST, 0],
  ])('a sheet that stands outside the screens %s', async (_, email, count) => {
    const server = await openApp(HOST);
    open('Host', { screen: 'HostTabs', params: { screen: 'Chat' } });
    fireEvent.press(await screen.findByRole('button', { name: 'Chat settings' }));
    fireEvent(await screen.findByRole('switch', { name: 'Welcome message' }), 'valueChange', true);
    fireEvent.changeText(screen.getByPlaceholderText(/welcome message/), 'Mind the gate');
    server.session.email = undefined;
    await act(() => refetch(['GetUser']));
    await waitFor(() => expect(shown()).toEqual(['SignIn']));
    await waitFor(() => expect(screen.queryByDisplayValue('Mind the gate')).toBeNull());
    await signIn(server, {}, email);
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    expect(screen.queryAllByDisplayValue('Mind the gate')).toHaveLength(count);
  });

  test.each([
    ['comes back to its person', GUEST, undefined, true],
    ['makes way for the page of a push message tapped meanwhile', GUEST, 'payments', false],
    ['never shows to somebody else', HOST, undefined, false],
    ['goes when nobody signs in', undefined, undefined, false],
  ])('the choice where a picture comes from %s', async (_, email, type, isThere) => {
    const server = await openApp(GUEST);
    open('Guest', { screen: 'GuestProfile' });
    fireEvent.press(await screen.findByRole('button', { name: 'Change profile picture' }));
    await screen.findByText('Select image');
    server.session.email = undefined;
    await act(() => refetch(['GetUser']));
    await waitFor(() => expect(shown()).toEqual(['SignIn']));
    if (type) act(() => triggerNotificationEvent('notification-opened', { id: '1', data: { type } }));
    if (email) await signIn(server, {}, email);
    else act(() => navigationRef.goBack());
    await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
    expect(!!screen.queryByText('Select image')).toBe(isThere);
    if (type) expect(shown()).toEqual(['Guest', 'Payments', 'Payments']);
  });

  test('somebody else starts on their own first screen', async () => {
    const server = await endSession();
    await signIn(server, {}, HOST);
    await waitFor(() => expect(shown()).toEqual(HOST_HOME));
    expect(screen.queryByText('How to get there')).toBeNull();
  });

  test('nothing of the person stays when the sign-in is closed unused', async () => {
    await endSession();
    act(() => navigationRef.goBack());
    await waitFor(() => expect(shown()).toEqual(GUEST_HOME));
    expect(graphqlClient.readQuery({ query: USER_ID })?.me ?? null).toBeNull();
    // Nor do their push messages come any more.
    expect(push.dropToken).toHaveBeenCalled();
  });
});
