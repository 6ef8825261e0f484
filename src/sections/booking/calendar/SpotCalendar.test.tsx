/*
 * Drives the calendar inside the whole app against a test server, whose data and recorded requests
 * the tests can reach. Each test begins with `openCalendar`, then presses buttons by their text or
 * label and checks the times on screen, the route that is reached and its params. The device's
 * zone is set apart from the spot's for the whole file, so a date taken from the device would
 * often be wrong.
 */
import { ApolloLink } from '@apollo/client';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { throwError } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { addDays, today } from '@/data/rules/days';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { focusedParams, GUEST, modeStack, open, openApp, shown, signIn } from '../../../../tests/app';

const SPOT = { id: '101' };

// Already tomorrow, when the spot has its morning: the calendar goes by the spot's days.
beforeAll(() => setTimeZone('Asia/Tokyo'));
// The zone holds for all tests of the file, so it is set to UTC once the last of them is done.
afterAll(() => setTimeZone('UTC'));

/** The app with the calendar of a spot that nobody has booked. */
const openCalendar = async (email?: string, params: object = {}) => {
  // Bookings and blocks are emptied in place before the calendar opens, so that none of them takes
  // a time that a test looks for. The wait for one route in the stack lets the app settle before
  // the calendar is opened on it.
  const server = await openApp(email);
  server.marketplace.reservations.length = 0;
  server.marketplace.blocks.length = 0;
  await waitFor(() => expect(modeStack()).toHaveLength(1));
  open('Guest', { screen: 'SpotCalendar', params: { spot: SPOT, createdFrom: 'APP_SPOT', ...params } });
  await screen.findByText('Select date and time');
  return server;
};

/**
 * Reckoned by Los Angeles and not by the device: at 10 am on a Tuesday there, it is already
 * Wednesday in Tokyo. Seven days on is where one press of "Next week" leads.
 */
const nextWeek = () => addDays(today('America/Los_Angeles'), 7);

test('the chosen time goes to checkout as the spot’s clock has it', async () => {
  const { requests } = await openCalendar(GUEST, { dogsCount: 2 });
  fireEvent.press(screen.getByLabelText('Next week'));
  fireEvent.press(await screen.findByText('9am - 10am'));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Booking', 'SpotBooking']));
  expect(focusedParams()).toMatchObject({
    details: { spot: { id: '101', price: 12 }, createdFrom: 'APP_SPOT' },
    dogsCount: 2,
    availableTime: { startDate: nextWeek(), startTime: 9, length: 1 },
  });
  // The calendar may have asked for its opening week too, so the last request is the one that
  // belongs to the week turned to.
  expect(requests.findLast(({ name }) => name === 'availableTimes')?.variables).toMatchObject({
    date: nextWeek(),
    period: 'WEEKLY',
  });
});

test('a signed-out guest signs in and books the chosen time at the spot that it was chosen for', async () => {
  const server = await openCalendar();
  // A second calendar, for spot 102, goes on top of that for 101, so both are there during the
  // sign-in. The checks at the end show that the choice reaches checkout with 102 and that both
  // calendars still lie beneath it.
  act(() => navigationRef.dispatch(StackActions.push('SpotCalendar', { spot: { id: '102' } })));
  fireEvent.press(await screen.findByLabelText('Next week'));
  fireEvent.press(await screen.findByText('9am - 10am'));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));

  await signIn(server);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Booking', 'SpotBooking']));
  expect(focusedParams()).toMatchObject({
    details: { spot: { id: '102' } },
    availableTime: { startDate: nextWeek(), startTime: 9 },
  });
  expect(modeStack()).toEqual(['SpotCalendar', 'SpotCalendar', 'Booking']);
});

test('early times show once they are asked for, until another day', async () => {
  await openCalendar(GUEST);
  fireEvent.press(screen.getByLabelText('Next week'));
  fireEvent.press(await screen.findByText('See times before 7am'));
  // Found without waiting: the early times were loaded with the others and merely filtered out, so
  // the press needs no request.
  screen.getByText('6am - 7am');
  // Switching to the month keeps the day, and with it the `TimeList` that is keyed by the day, so
  // the early times stay open. The next month brings another day, a new list and the button again.
  fireEvent.press(screen.getByText('Month'));
  await screen.findByText('6am - 7am');
  fireEvent.press(screen.getAllByLabelText('Next month')[0]!);
  await screen.findByText('See times before 7am');
});

test('times that cannot be had are not those of another day, and can be asked for again', async () => {
  await openCalendar(GUEST);
  // Read anew for each request, so setting it to false mends the connection without replacing the
  // link.
  let isCut = true;
  const cut = new ApolloLink((operation, forward) =>
    isCut && operation.operationName === 'availableTimes'
      ? throwError(() => new TypeError('Network request failed'))
      : forward(operation),
  );
  fireEvent.press(screen.getByLabelText('Next week'));
  await screen.findByText('9am - 10am');
  // Put in front of the existing link after the first times have shown, so the failure meets a
  // calendar that already has times of another week to mix up. Other operations still pass
  // through.
  graphqlClient.setLink(cut.concat(graphqlClient.link));
  fireEvent.press(screen.getByLabelText('Next week'));
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('9am - 10am')).toBeNull();
  isCut = false;
  fireEvent.press(retry);
  await screen.findByText('9am - 10am');
});

test('an opener that asks for a time gets one, however often it is pressed', async () => {
  const onTimePress = jest.fn();
  await openCalendar(GUEST, {
    onTimePress,
    modalMode: true,
    dogsCount: 3,
    availableTime: { startDate: nextWeek(), startTime: 12, length: 2 },
  });
  // With a length of 2 hours, the button for 9 ends at 11.
  const time = await screen.findByText('9am - 11am');
  fireEvent.press(time);
  fireEvent.press(time);
  // The pressed start, 9, takes the place of the 12 that the calendar was opened with, while the
  // length of 2 and the 3 dogs carry over. The outer array has a single entry, so the second press
  // must not cause another call.
  expect(onTimePress.mock.calls).toEqual([[{ startDate: nextWeek(), startTime: 9, length: 2 }, 3]]);
  expect(modeStack()).toEqual(['GuestTabs']);
});
