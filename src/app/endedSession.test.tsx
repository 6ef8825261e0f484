/*
 * Plays what happens when the server stops knowing a session: the app puts a sign-in in front, and
 * what follows depends on who signs in, if anybody does. The same person goes on with the screen,
 * sheet or text they had; somebody else, or a sign-in that is closed, finds nothing of it. To end
 * a session, a test clears `server.session.email` and then causes a request, because the app
 * learns of the loss only from an answer. Fixed waits give anything late the time to show.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { readSession } from '@/data/client/session/storedSession';
import { USER_ID } from '@/data/operations/people/currentUser';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { push } from '@/platform/push';
import { followLink, GUEST, HOST, open, openApp, shown, signIn } from '../../tests/app';
import { triggerNotificationEvent } from './push/notifications';

/**
 * Route names from the outermost navigator to the innermost screen, in the order in which `shown`
 * gives them.
 */
const GUEST_HOME = ['Guest', 'GuestTabs', 'Explore', 'Home'];
const HOST_HOME = ['Host', 'HostTabs', 'Home'];

/** The server forgets the session, and the next answer shows it. */
const loseSession = async (server: Awaited<ReturnType<typeof openApp>>) => {
  server.session.email = undefined;
  await act(() => refetch(['GetUser']));
  // Callers go on only with the sign-in in front; a step taken earlier would still meet the old
  // screens.
  await waitFor(() => expect(shown()).toEqual(['SignIn']));
};

// Each way of leaving ends with the person gone, and the test then searches again as whoever comes
// next.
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
      // Going back from the sign-in is how a person closes it without using it.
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
  // Leaves both a filter and a place behind, so that either could leak into the next search.
  search({ filter: { distance: 5 }, location: 'Austin', 'center.lat': '30.27', 'center.lng': '-97.74' });
  await screen.findByText('Austin');
  await leave(server);

  // Drops the requests of the first search, so that only those sent after leaving are counted
  // below.
  server.requests.length = 0;
  // Opens the search without parameters: a filter or place that turns up now can only have been
  // kept from before.
  search();
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  const asked = server.requests.filter(({ name }) => name === 'getSpotsPagedWithBox');
  // The set must hold exactly '{}'. A filter left over, such as a distance of 5, would add a
  // second entry or replace the first, and no request at all would give an empty set; both fail.
  expect(new Set(asked.map(({ variables }) => JSON.stringify(variables.filtersNew)))).toEqual(
    new Set(['{}']),
  );
  expect(screen.queryByText('Austin')).toBeNull();
});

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
  // The payment sheet has to be gone altogether, not just out of sight behind the sign-in.
  await waitFor(() => expect(screen.queryByText(/^List price/)).toBeNull());
  // The stored session is emptied as well, so that a restart would not bring the ended one back.
  expect(await readSession()).toEqual({});
  return server;
};

test('the same person signs in again and goes on where they were', async () => {
  const server = await endSession();
  // The visit lies under the sign-in and counts as hidden, so the query has to ask for hidden
  // elements too.
  const visit = screen.getByText('How to get there', { hidden: true });
  await signIn(server);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestReservation']));
  // Compares the element itself. A screen built anew would show the same text in another element,
  // and whatever the person had done on it would be lost.
  expect(screen.getByText('How to get there') === visit).toBe(true);
});

test('who signs up instead reads why the server refuses', async () => {
  await loseSession(await openApp(GUEST));
  open('SignInAgain', { screen: 'SignUpEmail' });
  // The host's address already has an account, which is what makes the server refuse.
  fireEvent.changeText(await screen.findByLabelText('Email address'), HOST);
  fireEvent.changeText(screen.getByLabelText('First name'), 'Bo');
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Wolf');
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret');
  fireEvent.press(screen.getByRole('button', { name: 'Create account' }));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'Email has already been taken'));
});

test('a push message that is tapped meanwhile opens its page after the sign-in', async () => {
  const server = await endSession();
  act(() => triggerNotificationEvent('notification-opened', { id: '1', data: { type: 'payments' } }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  // The tapped message must neither cover the sign-in nor get lost; its page opens only after the
  // same person has signed in.
  expect(shown()).toEqual(['SignIn']);
  await signIn(server);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Payments', 'Payments']));
});

// Here the tapped message itself brings the loss to light, and its page belongs to the person who
// tapped it. Each row ends the sign-in in a way that doesn't bring that person back.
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
  // There is no refetch before this, so opening the message's page is what first meets the
  // server's refusal.
  act(() => triggerNotificationEvent('notification-opened', { id: '1', data: { type: 'payments' } }));
  await waitFor(() => expect(shown()).toEqual(['SignIn']));
  await leave(server);
  // The page could still open late, after the expected screens have shown, so the check waits.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(shown()).toEqual(screens);
});

test('the link to a new password takes the place of the sign-in, and nothing of the person stays', async () => {
  await endSession();
  followLink('fennock://users/password/edit?reset_password_token=a');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Login', 'ChangePassword']));
  // The query gives null when the cache lacks the user and `me: null` when it holds nobody; either
  // will do.
  expect(graphqlClient.readQuery({ query: USER_ID })?.me ?? null).toBeNull();
});

/**
 * A constant of its own, because the test below recognises the chat row by this very object and
 * types a message only there.
 */
const CHAT = { screen: 'SingleChat', params: { chat_member_id: '2' } };
const PAST_VISIT = { screen: 'Reservation', params: { reservation: { id: '216' } } };
// The last column is what must still be found under the sign-in: the button ready for another try,
// the note that the message was not sent, or the page's greeting.
test.each([
  ['a form that is saved', 'Guest', { screen: 'GuestProfile' }, 'Save changes', 'Save changes'],
  ['a message that is sent', 'Guest', CHAT, 'Send', /^Message not sent/],
  ['a star that is given', 'Host', { screen: 'Reservations', params: PAST_VISIT }, '5 of 5', /^Hello, /],
])('%s then leaves it to the sign-in to speak', async (_, mode, page, button, whatIsLeft) => {
  const server = await openApp(mode === 'Host' ? HOST : GUEST);
  open(mode, page);
  if (page === CHAT) fireEvent.changeText(await screen.findByLabelText('Message'), 'The gate is stuck.');
  const pressed = await screen.findByRole('button', { name: button });
  // The session ends between the page's loading and the press, so the request of the press itself
  // is the one refused.
  server.session.email = undefined;
  fireEvent.press(pressed);
  await waitFor(() => expect(shown()).toEqual(['SignIn']));
  await screen.findByText(whatIsLeft, { hidden: true });
  // A button left busy would greet the person with an endless wait when they come back.
  await waitFor(() => expect(screen.queryByRole('button', { busy: true, hidden: true })).toBeNull());
  // This is the server's own text for a request without a session. Neither the page nor an alert
  // may repeat it, since the sign-in already tells the person.
  expect(screen.queryByText('You need to sign in first.', { hidden: true })).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
});

test('a sheet that is still at work makes way for the sign-in, and comes back after it', async () => {
  const server = await openApp(GUEST);
  open('Guest', { screen: 'GuestReservationLoader', params: { reservation: { id: '203' } } });
  fireEvent.press(await screen.findByText('1 confirmed guest'));
  fireEvent.press(await screen.findByRole('button', { name: /^Remove/ }));
  // With no answer to the removal, the sheet is still at work when the session ends, which is the
  // case tested here.
  server.marketplace.mishaps.set('declineInvite', 'no answer');
  fireEvent.press(await screen.findByRole('button', { name: 'Remove guest' }));
  server.session.email = undefined;
  await act(() => refetch(['GetUser']));
  await waitFor(() => expect(shown()).toEqual(['SignIn']));
  // Hidden elements are searched too, so the sheet must really have been taken away, not merely
  // covered.
  expect(screen.queryByText(/from this visit\?$/, { hidden: true })).toBeNull();
  await signIn(server);
  expect(await screen.findByText(/from this visit\?$/)).toBeTruthy();
});

// The typed text is the evidence: it must be found once after the host signs in again and not at
// all after the guest does.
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
  // The sheet has to leave before anybody signs in; otherwise finding the text later would not
  // show that it came back.
  await waitFor(() => expect(screen.queryByDisplayValue('Mind the gate')).toBeNull());
  await signIn(server, {}, email);
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryAllByDisplayValue('Mind the gate')).toHaveLength(count);
});

// A row without an e-mail address closes the sign-in instead of using it, and a row with a type
// has a push message tapped while the sign-in is in front.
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
  // Three of the four rows expect the choice to stay away, which means little unless it has had
  // time to come back.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(!!screen.queryByText('Select image')).toBe(isThere);
  if (type) expect(shown()).toEqual(['Guest', 'Payments', 'Payments']);
});

test('somebody else starts on their own first screen', async () => {
  const server = await endSession();
  await signIn(server, {}, HOST);
  await waitFor(() => expect(shown()).toEqual(HOST_HOME));
  // The first person's visit must be gone from the tree, not kept beneath the host's first screen.
  expect(screen.queryByText('How to get there')).toBeNull();
});

test('nothing of the person stays when the sign-in is closed unused', async () => {
  await endSession();
  act(() => navigationRef.goBack());
  await waitFor(() => expect(shown()).toEqual(GUEST_HOME));
  // The cached user has to go too, or the guest's home would still take the person for signed in.
  expect(graphqlClient.readQuery({ query: USER_ID })?.me ?? null).toBeNull();
  // Nor do their push messages come any more.
  expect(push.dropToken).toHaveBeenCalled();
});
