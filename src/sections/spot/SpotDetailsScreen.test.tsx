/*
 * Opens the whole app on a spot's screen and checks two paths: a booking that a sign-in
 * interrupts, and a request for the spot that fails. In the second, the screen has only what the
 * opener passed in the route.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { storeSession } from '@/data/client/storedSession';
import { GET_USER_FOR_SIGN_IN } from '@/data/operations/currentUser';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { focusedNavigation, focusedParams, modeStack, open, openApp, shown } from '../../../tests/app';

const MEMBER = 'lena.novak@fennock.example';

const openSpot = (spot: object) =>
  open('Guest', { screen: 'SpotDetails', params: { screen: 'SpotDetailsScreen', params: { spot } } });

/** What a sign-in screen does once the server has let the person in. */
const signIn = ({ session }: Awaited<ReturnType<typeof openApp>>) =>
  act(async () => {
    // The order matters: the server has to know the member and the session has to be stored before
    // the query asks who is signed in. The 'network-only' policy passes over answers cached while
    // signed out, and backupHistory needs the person from that answer.
    session.email = MEMBER;
    await storeSession({ userToken: 'token', userUuid: 'uuid' });
    const { data } = await graphqlClient.query({ query: GET_USER_FOR_SIGN_IN, fetchPolicy: 'network-only' });
    await backupHistory(focusedNavigation(), data!.me!);
  });

test('a signed-out guest is warned of the spot, signs in and goes on to book it', async () => {
  const server = await openApp();
  openSpot({ id: '113' });
  fireEvent.press((await screen.findAllByText('Find an available time'))[0]!);
  fireEvent.press((await screen.findAllByText('Continue to booking'))[0]!);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
  expect(focusedParams()).toMatchObject({ createdFrom: 'APP_CALENDAR' });

  await signIn(server);
  // The calendar opens without another press on the booking button.
  await waitFor(() => expect(modeStack()).toEqual(['SpotDetails', 'SpotCalendar']));
});

// With only an id there is nothing to show but the error, while live and a title are enough for
// the page with its prices.
test.each([
  ['only the id', { id: '999' }, 'Something went wrong'],
  ['that it can be booked', { id: '999', live: true, title: 'Hilltop' }, 'Pricing'],
])('after a failed request the opener knows %s', async (_, spot, text) => {
  await openApp(MEMBER);
  openSpot(spot);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  // A failed request leaves it unknown whether the spot is live, which must not read as
  // unavailable.
  expect(screen.queryByText(/indefinitely unavailable/)).toBeNull();
});
