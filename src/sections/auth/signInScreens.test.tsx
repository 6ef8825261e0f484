/*
 * Runs the app against a test server and goes through its sign-in and sign-up screens as a person
 * would: open a route, fill fields by label, press buttons by title. Results are read from the
 * routes on show, the stored session, the alerts and the server's list of people. Most of the
 * cases are about timing: double presses, answers that come late or get lost, and screens left
 * while a request is under way. A test starts the app with openApp before it opens a screen, and
 * sets the server's session to the person whom the next sign-in is meant to let in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readSession, sessionCount } from '@/data/client/session/storedSession';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { openLoginWithPostActions } from '@/flows/sign-in/postActions';
import { showAlert } from '@/platform/alert';
import { appleSignIn } from '@/platform/apple-sign-in';
import { googleSignIn } from '@/platform/google-sign-in';
import { store } from '@/platform/store';
import { focusedNavigation, open, openApp, shown } from '../../../tests/app';

const GUEST = 'guest@fennock.example';

/**
 * Throws when no field or more than one has that label, so the screen has to be on show first.
 */
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const press = (title: string) => fireEvent.press(screen.getByRole('button', { name: title }));
/** Before the button can show that it is busy. */
const pressTwice = (title: string) =>
  act(() => {
    // The outer act holds React's updates back until both presses are done, so the second one
    // meets the handlers of the same render. A button that relied on its next render to refuse it
    // would let it through.
    press(title);
    press(title);
  });

// Puts back what a test spied on, such as fetch, so that its faked replies don't reach the next
// test.
afterEach(() => jest.restoreAllMocks());

test('a refused sign-in says why and keeps what was typed; the next one lets the person in', async () => {
  const server = await openApp();
  open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
  await screen.findByTestId('SignInScreen');
  type('Email address', GUEST);
  type('Password', 'wrong');

  const fetch = jest.spyOn(globalThis, 'fetch');
  // Builds a new Response for each call, because a body can be read only once.
  fetch.mockImplementation(async () => Response.json({ error: 'Invalid email or password.' }));
  press('Sign in');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'Invalid email or password.'));
  expect(screen.getByLabelText('Password').props.value).toBe('wrong');

  // The form still holds the password from before, and nothing is typed again: the changed reply
  // alone makes the second press succeed.
  fetch.mockImplementation(async () => Response.json({ userEmail: GUEST, userToken: 'token' }));
  server.session.email = GUEST;
  press('Sign in');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'Home']));
});

test('two quick presses open a service’s dialog once', async () => {
  await openApp();
  open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
  await screen.findByTestId('SignInScreen');
  // Resolving with nothing stands for a person who cancels the dialog.
  const ask = jest.spyOn(googleSignIn, 'signIn').mockResolvedValue(undefined);
  pressTwice('Sign in with Google');
  expect(ask).toHaveBeenCalledTimes(1);
  // A cancel lets the person try again.
  await act(async () => undefined);
  // The empty async act before this lets the cancel run its course. Without it, this press could
  // be refused like the second of the pair, and the count would stay at 1.
  press('Sign in with Google');
  expect(ask).toHaveBeenCalledTimes(2);
});

test('who signs up by e-mail for an action gets one account and goes on with the action', async () => {
  const server = await openApp();
  // The sign-up is expected to take this stored uuid: it comes back below in the request and in
  // the session.
  await store.setItem('uuid', 'device');
  const onNavigationReady = jest.fn();
  open('Guest', { screen: 'FavoritesScreen' });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'FavoritesScreen']));
  act(() => openLoginWithPostActions(focusedNavigation(), { onNavigationReady, createdFrom: 'APP_SPOT' }));
  // Focus alone, with no text typed, brings up the password part.
  fireEvent(await screen.findByLabelText('Email address'), 'focus');
  await screen.findByText('Set a password');
  expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpEmail']);

  const email = 'nia@example.com';
  server.session.email = email;
  type('Email address', email);
  type('First name', 'Nia');
  type('Last name', 'Wolf');
  type('Password', 'secret');
  const password = screen.getByLabelText('Password');
  // Both calls use the handler of one render, as when a keyboard submits twice before the screen
  // can update.
  act(() => {
    password.props.onSubmitEditing();
    password.props.onSubmitEditing();
  });

  await waitFor(() => expect(onNavigationReady).toHaveBeenCalledTimes(1));
  expect(shown()).toEqual(['Guest', 'FavoritesScreen']);
  const signUps = server.requests.filter(({ name }) => name === 'signUp');
  // Comparing the whole list also checks its length: a second signUp request would fail here.
  expect(signUps.map(({ variables }) => variables)).toEqual([
    expect.objectContaining({ email, uuid: 'device', createdFrom: 'APP_SPOT' }),
  ]);
  expect(await readSession()).toEqual({
    userEmail: email,
    userToken: expect.any(String),
    userUuid: 'device',
  });
});

/**
 * Returns right after the press, without waiting for an answer, so that a caller can look at the
 * app while the request is pending.
 */
const signUpByEmail = async (email = 'bo@example.com') => {
  open('Guest', { screen: 'Login', params: { screen: 'SignUpEmail' } });
  await screen.findByText('Set a password');
  type('Email address', email);
  type('First name', 'Bo');
  type('Last name', 'Wolf');
  type('Password', 'secret');
  press('Create account');
};

test.each([
  ['e-mail', signUpByEmail],
  [
    'Apple',
    async () => {
      // Has the same first name that signUpByEmail types, so that one check on the marketplace's
      // people fits both ways.
      const account = { identityToken: 'identity', user: 'bo', givenName: 'Bo', familyName: 'Wolf' };
      jest.spyOn(appleSignIn, 'signIn').mockResolvedValue(account);
      open('Guest', { screen: 'Login', params: { screen: 'SignUpSocials' } });
      fireEvent.press(await screen.findByRole('button', { name: 'Sign up with Apple' }));
    },
  ],
])('who signs up by %s while somebody is signed in gets a uuid of their own', async (_, signUp) => {
  const { marketplace } = await openApp(GUEST);
  // Makes the uuid on the device that of the person signed in. A sign-up that simply took the
  // stored one would share it with them.
  await store.setItem('uuid', GUEST);
  await signUp();
  await waitFor(async () => expect((await readSession()).userUuid).not.toBe(GUEST));
  const { userUuid } = await readSession();
  // Exactly one person may have the new uuid, and it has to be the newcomer.
  expect(marketplace.people.filter(({ uuid }) => uuid === userUuid)).toMatchObject([{ firstname: 'Bo' }]);
  expect(await store.getItem('uuid')).toBe(userUuid);
});

test('who leaves a sign-up with a mistyped address gets another uuid with the right one', async () => {
  const { marketplace, session } = await openApp();
  // The server opens the account, as the wait for one "Bo" below shows, but the app isn't told.
  marketplace.mishaps.set('signUp', 'no answer');
  await signUpByEmail('bo@exmaple.com');
  // A function, because the list has to be read again after the second sign-up.
  const accounts = () => marketplace.people.filter(({ firstname }) => firstname === 'Bo');
  await waitFor(() => expect(accounts()).toHaveLength(1));
  act(() => navigationRef.goBack());

  session.email = 'bo@example.com';
  await signUpByEmail(session.email);
  await waitFor(async () => expect((await readSession()).userUuid).toBeTruthy());
  const { userUuid } = await readSession();
  // With a reused uuid the mistyped account would match as well, and the list would hold two
  // people instead of one.
  expect(accounts().filter(({ uuid }) => uuid === userUuid)).toMatchObject([session]);
});

const signInByEmail = async () => {
  open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
  await screen.findByTestId('SignInScreen');
  type('Email address', 'host@fennock.example');
  type('Password', 'walkies');
  press('Sign in');
};

/**
 * Unlike the two e-mail helpers, this one waits for the home screen, so the other sign-in is
 * complete when it returns.
 */
const signUpWithGoogle = async () => {
  open('Guest', { screen: 'Login', params: { screen: 'SignUpSocials' } });
  fireEvent.press(await screen.findByRole('button', { name: 'Sign up with Google' }));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'Home']));
};

// Two ways of leaving times three things begun make six cases.
describe.each([
  ['left for another one', signUpWithGoogle],
  ['closed', async () => act(() => navigationRef.goBack())],
])('once it was %s', (_, leave) => {
  test.each([
    ['a sign-up', signUpByEmail, {}],
    ['a sign-in', signInByEmail, { userEmail: 'host@fennock.example', userToken: 'token', userUuid: 'host' }],
    ['a refused sign-in', signInByEmail, { error: 'Invalid email or password.' }],
  ])('%s does nothing when its answer comes', async (_name, begin, lateReply) => {
    const { marketplace, session } = await openApp();
    let answer = () => {};
    const late = new Promise<void>((resolve) => {
      answer = resolve;
    });
    // Tells that the slow request has arrived, and holds its answer back until the test calls
    // answer.
    const ask = jest.fn(() => late);
    marketplace.mishaps.set('signUp', (work) => ask().then(work));
    jest.spyOn(googleSignIn, 'signIn').mockResolvedValue('code');
    // Only addresses with "google" in them are answered at once. The e-mail sign-in waits for the
    // late promise, as the signUp operation does through its mishap.
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
      if (!(address as string).includes('google')) return ask().then(() => Response.json(lateReply));
      session.email = GUEST;
      return Response.json({ userEmail: GUEST, userToken: 'token', userUuid: 'guest' });
    });
    await begin();
    // Leaving has to happen while the request is under way; any sooner, there would be no late
    // answer to ignore.
    await waitFor(() => expect(ask).toHaveBeenCalled());
    await leave();

    open('Guest', { screen: 'FavoritesScreen' });
    // Counted after the leave, since the Google sign-up may itself have added a session.
    const sessions = sessionCount();
    answer();
    // Nothing is expected to happen, so there is no change to wait for. Half a second of real time
    // gives the late answer its chance to navigate, alert or store a session.
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    expect(sessionCount()).toBe(sessions);
    expect(shown()).toEqual(['Guest', 'FavoritesScreen']);
    expect(showAlert).not.toHaveBeenCalled();
  });
});

test('who got no answer to a sign-up is signed in to the account that it opened', async () => {
  const { marketplace, session } = await openApp();
  open('Guest', { screen: 'Login', params: { screen: 'SignUpEmail' } });
  const email = 'nia@example.com';
  await screen.findByText('Set a password');
  type('Email address', email);
  type('First name', 'Nia');
  type('Last name', 'Wolf');
  type('Password', 'secret');
  // With fetch failing too, the first press can't end in a sign-in and shows the alert.
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No network'));
  marketplace.mishaps.set('signUp', 'lost answer');
  press('Create account');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));

  fetch.mockImplementation(async () => {
    session.email = email;
    return Response.json({ userEmail: email, userToken: 'token', userUuid: 'uuid' });
  });
  press('Create account');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'Home']));
  // One person with this address means that the second press didn't open another account.
  expect(marketplace.people.filter((person) => person.email === email)).toHaveLength(1);
});

test('a tab signs up who has no account yet under its own name, and stays', async () => {
  const server = await openApp();
  open('Guest', { screen: 'GuestTabs', params: { screen: 'Visits' } });
  await screen.findByText('Create a free account to start using Fennock');
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue('code');
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    server.session.email = GUEST;
    return Response.json({ userEmail: GUEST, userToken: 'token', userUuid: 'uuid' });
  });
  pressTwice('Sign up with Google');
  expect(googleSignIn.signIn).toHaveBeenCalledTimes(1);
  // While one service is being asked, the button of the other is locked too.
  expect(screen.getByRole('button', { name: 'Sign up with Apple' })).toBeDisabled();

  await waitFor(() => expect(screen.queryByText('Create a free account to start using Fennock')).toBeNull());
  // The address tells the server which tab the sign-up came from.
  expect(fetch).toHaveBeenCalledWith(expect.stringContaining('created_from=APP_VISIT'), expect.anything());
  expect(shown()).toEqual(['Guest', 'GuestTabs', 'Visits']);
});
