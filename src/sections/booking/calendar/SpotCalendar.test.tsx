import { ApolloLink } from '@apollo/client';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { throwError } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { storeSession } from '@/data/client/storedSession';
import { GET_USER_FOR_SIGN_IN } from '@/data/operations/currentUser';
import { patternDate } from '@/data/rules/days';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { focusedNavigation, focusedParams, modeStack, open, openApp, shown } from '../../../../tests/app';

const GUEST = 'guest@fennock.example';
const SPOT = { id: '101' };

// Already tomorrow, when the spot has its afternoon.
beforeAll(() => setTimeZone('Asia/Tokyo'));
afterAll(() => setTimeZone('UTC'));

/** The app with the calendar of a spot that nobody has booked. */
const openCalendar = async (email?: string, params: object = {}) => {
  const server = await openApp(email);
  server.marketplace.reservations.length = 0;
  server.marketplace.blocks.length = 0;
  await waitFor(() => expect(modeStack()).toHaveLength(1));
  open('Guest', { screen: 'SpotCalendar', params: { spot: SPOT, createdFrom: 'APP_SPOT', ...params } });
  await screen.findByText('Select date and time');
  return server;
};

const nextWeek = () => patternDate(dayjs().add(7, 'day'));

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
  expect(requests.findLast(({ name }) => name === 'availableTimes')?.variables).toMatchObject({
    date: nextWeek(),
    period: 'WEEKLY',
  });
});

test('a signed-out guest signs in and goes on to checkout with the chosen time', async () => {
  const server = await openCalendar();
  fireEvent.press(screen.getByLabelText('Next week'));
  fireEvent.press(await screen.findByText('9am - 10am'));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));

  server.session.email = GUEST;
  await storeSession({ userToken: 'token', userUuid: 'uuid' });
  const { data } = await graphqlClient.query({ query: GET_USER_FOR_SIGN_IN, fetchPolicy: 'network-only' });
  await act(() => backupHistory(focusedNavigation(), data!.me!));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Booking', 'SpotBooking']));
  expect(focusedParams()).toMatchObject({ availableTime: { startDate: nextWeek(), startTime: 9 } });
  expect(modeStack()).toEqual(['SpotCalendar', 'Booking']);
});

test('times that cannot be had are not those of another day, and can be asked for again', async () => {
  await openCalendar(GUEST);
  let isCut = true;
  const cut = new ApolloLink((operation, forward) =>
    isCut && operation.operationName === 'availableTimes'
      ? throwError(() => new TypeError('Network request failed'))
      : forward(operation),
  );
  fireEvent.press(screen.getByLabelText('Next week'));
  await screen.findByText('9am - 10am');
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
  const time = await screen.findByText('9am - 11am');
  fireEvent.press(time);
  fireEvent.press(time);
  expect(onTimePress.mock.calls).toEqual([[{ startDate: nextWeek(), startTime: 9, length: 2 }, 3]]);
  expect(modeStack()).toEqual(['GuestTabs']);
});
