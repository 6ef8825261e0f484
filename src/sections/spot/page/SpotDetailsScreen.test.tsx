/*
 * Opens the spot page through the whole app and checks what it shows with a working, failing or
 * cut-off request, depending on how much the opener passed along. cutOff stops one operation until
 * the function it returned is called, which lets a test go from a dead network to a retry that
 * works. Several checks look for texts that must be absent, since a missing field must not turn
 * into a statement about the spot.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_SPOT } from '@/data/operations/spots/spots';
import { focusedParams, modeStack, open, openApp, shown, signIn } from '../../../../tests/app';
import { cutOff } from '../../../../tests/marketplace';

const MEMBER = 'lena.novak@fennock.example';

/**
 * The object is what the page knows before its request has ended.
 */
const openSpot = (spot: object) =>
  open('Guest', { screen: 'SpotDetails', params: { screen: 'SpotDetailsScreen', params: { spot } } });

test('a signed-out guest is warned of the spot, signs in and goes on to book it', async () => {
  const server = await openApp();
  openSpot({ id: '113' });
  fireEvent.press((await screen.findAllByText('Find an available time'))[0]!);
  fireEvent.press((await screen.findAllByText('Continue to booking'))[0]!);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
  // The source of the request travels along into the sign-up flow.
  expect(focusedParams()).toMatchObject({ createdFrom: 'APP_CALENDAR' });

  // Signing in resumes the booking: the calendar opens on top of the spot without another press.
  await signIn(server, {}, MEMBER);
  await waitFor(() => expect(modeStack()).toEqual(['SpotDetails', 'SpotCalendar']));
});

// An id alone doesn't tell whether the spot can be booked, so the page fails as a whole. With live
// given, the shortened page and its prices can stand.
test.each([
  ['only the id', { id: '999' }, 'Something went wrong'],
  ['that it can be booked', { id: '999', live: true, title: 'Hilltop' }, 'Pricing'],
])('after a failed request the opener knows %s', async (_, spot, text) => {
  await openApp(MEMBER);
  openSpot(spot);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/indefinitely unavailable/)).toBeNull();
});

test('without a network the page shows a spot as it was seen last, and of a new one what the opener knows', async () => {
  await openApp(MEMBER);
  // Reads spot 101 before the cut, so there is a last seen copy to fall back on.
  await graphqlClient.query({ query: GET_SPOT, variables: { id: '101' } });
  const connect = cutOff('getSpot');
  openSpot({ id: '101' });
  expect(await screen.findByText('Meet your host')).toBeOnTheScreen();
  expect(screen.getByLabelText('All 10 photos')).toBeOnTheScreen();

  openSpot({ id: '102', live: true, host: { id: '2' } });
  // Waits until spot 101 has left the screen, or its texts could answer for spot 102.
  await waitFor(() => expect(screen.queryByLabelText('All 10 photos')).toBeNull());
  expect(await screen.findByText('Pricing')).toBeOnTheScreen();
  expect(screen.queryByText(/Request more photos|No reviews yet|Hosted by/)).toBeNull();

  // Neither read before nor described by the opener, so nothing can be shown until the retry.
  openSpot({ id: '103' });
  await screen.findByText('This page couldn’t be loaded.');
  connect();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Meet your host')).toBeOnTheScreen();
});

test('a spot of which only a part is known says so without a network, and is there once it can be read', async () => {
  await openApp(MEMBER);
  const connect = cutOff('getSpot');
  openSpot({ id: '101', live: true, title: 'Hilltop meadow', reviewsCount: 0 });
  await screen.findByText('Some details of this spot couldn’t be loaded.');
  // Texts that the whole page would show for fields that were simply not read.
  const claims = /no data about cleanliness|No information provided|hasn’t gotten any|For a limited time/;
  expect(screen.queryByText(claims)).toBeNull();
  connect();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Amenities')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('what the server says in words that this version does not know is left out', async () => {
  await openApp(MEMBER);
  // Values without a wording in the app; they must not come out as “undefined”, while the host's
  // own text still shows.
  const unknown = { enclosureType: 'INVISIBLE', fenceHeight: 'FT_9', dogsPresent: 'ON_SUNDAYS' };
  openSpot({ id: '999', live: true, title: 'Hilltop', fencingDetail: 'A ditch', ...unknown });
  expect(await screen.findByText('A ditch')).toBeOnTheScreen();
  expect(screen.queryByText(/undefined/)).toBeNull();
  expect(screen.queryByText(/lowest point/)).toBeNull();
});
