/*
 * Runs the visit page, and the link that leads to it, in a real navigation container against a
 * test marketplace. The tests look at what a guest is offered, what reaches maps, clipboard,
 * calendar and analytics, and which pages remain on the stack. They sign in first through
 * openMarketplace; those that need a particular visit change its record before opening a stack, so
 * that the first request already finds it.
 */
import {
  createNavigatorFactory,
  type DefaultRouterOptions,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { ShowModalContext } from '@/flows/named-modals/useShowModal';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { analytics } from '@/platform/analytics';
import { addCalendarEvent } from '@/platform/calendar';
import { copyText } from '@/platform/clipboard';
import { links } from '@/platform/links';
import { find } from '../../../../server/refusal';
import { cutOff, openMarketplace, WithClient } from '../../../../tests/marketplace';
import { GuestReservationLoader } from './GuestReservationLoader';
import { GuestReservationScreen } from './GuestReservationScreen';

const HOUR = 3_600_000;
const GUEST = 'guest@fennock.example';

/**
 * Takes fractions and negative numbers: -1.3 is 78 minutes ago.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

/** A stack without animations, which would go on after the end of a test. */
const StillStack = (props: DefaultRouterOptions & { children: ReactNode }) => {
  // Draws the focused route and no other, so texts of pages lower in the stack can't be found by a
  // query.
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
};
const { Navigator, Screen } = createNavigatorFactory(StillStack)();

/**
 * A route has to be registered before the stack can hold it. The pages around a visit matter here
 * just by name, so they draw nothing.
 */
const SCREENS: Record<string, ComponentType<never>> = {
  SpotDetails: () => null,
  SpotCalendar: () => null,
  SpotCalendarLoader: () => null,
  Booking: () => null,
  GuestReservationLoader,
  GuestReservation: GuestReservationScreen,
};

/**
 * Takes the place of the real opener of modals, so a test can read which ones were asked for.
 */
const showModal = jest.fn();

/**
 * The routes go from bottom to top. As the state names no index, the stack focuses the last one.
 */
const openStack = (...routes: { name: string; params?: object }[]) =>
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <ShowModalContext value={showModal}>
        <Navigator>
          {Object.entries(SCREENS).map(([name, component]) => (
            <Screen key={name} name={name} component={component as ComponentType<object>} />
          ))}
        </Navigator>
      </ShowModalContext>
    </NavigationContainer>,
    { wrapper: WithClient },
  );

/**
 * Names of the open pages, the visible one last.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * Passes an id and nothing more, so whatever the page shows has to come from the server.
 */
const followLink = (id: string) =>
  openStack({ name: 'GuestReservationLoader', params: { reservation: { id } } });

/**
 * Filtering this list keeps its order, so the expected lists below follow it and not the order on
 * the page. queryByText throws when a text occurs twice, so a mark has to be unique on the page.
 */
const MARKS = [
  'Confirmed',
  'Please rate this visit!',
  'How to get there',
  'Book another time',
  'Modify/extend booking',
  'Select extras',
  'Cancel this visit',
  'Read more here.',
  'Need help or having issues?',
  'Book now!',
  'Report this spot/host',
];
const WAY = 'How to get there';
const CHANGES = ['Modify/extend booking', 'Select extras'];
const REPORT = 'Report this spot/host';
const HELP = 'Need help or having issues?';

// Each row gives the hours until the visit, the changes to its record and the marks that should
// remain. The signed-in guest is person 1. In the last row someone else booked and person 1 is a
// guest, so modifying, canceling and reporting disappear. At -800 hours, some 33 days ago, rating
// and modifying are gone as well.
test.each([
  ['tomorrow', 24, {}, ['Confirmed', WAY, 'Book another time', ...CHANGES, 'Cancel this visit', REPORT]],
  [
    'unpaid',
    24,
    { status: 'requires_payment_confirmation' },
    [WAY, 'Book another time', ...CHANGES, 'Cancel this visit', REPORT],
  ],
  ['soon', 1, {}, ['Confirmed', WAY, 'Book another time', ...CHANGES, 'Read more here.', HELP, REPORT]],
  ['just over', -1.3, {}, ['Please rate this visit!', ...CHANGES, 'Book now!', REPORT]],
  ['long over', -800, {}, ['Book now!', REPORT]],
  ['unanswered', 24, { status: 'waiting' }, [WAY, ...CHANGES, 'Cancel this visit', HELP, REPORT]],
  ['unanswered and soon', 1, { status: 'waiting' }, [WAY, ...CHANGES, 'Read more here.', HELP, REPORT]],
  ['failed', 24, { status: 'failed' }, [WAY, ...CHANGES, HELP, REPORT]],
  ['called off', 24, { status: 'cancelled_by_guest' }, ['Book now!', REPORT]],
  ['called off by its host', 24, { status: 'cancelled_by_host' }, [...CHANGES, 'Book now!', REPORT]],
  ['an invitation', 24, { userId: '3', guestIds: ['1'] }, ['Confirmed', WAY, 'Book another time']],
])('a visit that is %s offers what can be done with it', async (_, hours, change, offered) => {
  const { marketplace } = await openMarketplace(GUEST);
  Object.assign(find(marketplace.reservations, '201'), { date: inHours(hours), ...change });
  followLink('201');
  // Waits for the page to be drawn; before that, a missing mark would prove nothing.
  await screen.findByText('Payment info');
  expect(MARKS.filter((text) => screen.queryByText(text))).toEqual(offered);
  // The loader must have given up its place, not stayed beneath the visit.
  expect(stack()).toEqual(['GuestReservation']);
});

test("a stranger's visit is not found", async () => {
  const { marketplace } = await openMarketplace(GUEST);
  find(marketplace.reservations, '201').userId = '3';
  followLink('201');
  expect(await screen.findByText('Woof! Page not found')).toBeTruthy();
});

// Whether someone takes part depends on both the visit and the current user, so losing either
// answer has to lead to the same retry.
test.each(['reservation', 'GetUser'])(
  'without an answer to "%s" a link to a visit can be tried again',
  async (request) => {
    await openMarketplace(GUEST);
    // Returns the function that restores the connection, called below before the second try.
    const connect = cutOff(request);
    followLink('201');
    await screen.findByText('This visit couldn’t be loaded.');
    connect();
    fireEvent.press(screen.getByText('Try again'));
    await waitFor(() => expect(stack()).toEqual(['GuestReservation']));
  },
);

// No visit has the id 0. With an id alone there is nothing to show but the error; a date, a length
// and a spot are enough to show the visit as far as it is known.
test.each([
  [{ id: '0' }, 'Something went wrong'],
  [{ id: '0', date: inHours(24), length: 1, spot: { id: '101', title: 'Hilltop meadow' } }, 'Hilltop meadow'],
])('when the request fails %j shows "%s"', async (known, text) => {
  await openMarketplace(GUEST);
  openStack({ name: 'GuestReservation', params: { reservation: known } });
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a visit of which only a part is known says so without a connection, and is there once it can be read', async () => {
  await openMarketplace(GUEST);
  const connect = cutOff('reservation');
  const known = { id: '201', date: inHours(24), length: 1, spot: { id: '101', title: 'Hilltop meadow' } };
  openStack({ name: 'GuestReservation', params: { reservation: known } });
  await screen.findByText('The rest of this visit couldn’t be loaded.');
  // What hasn't been read must not look like an empty value: neither missing instructions nor "0
  // dogs" may be claimed yet.
  expect(screen.queryByText('No written access instructions provided')).toBeNull();
  expect(screen.queryByText('0 dogs')).toBeNull();
  connect();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText(/^Access instructions:/)).toBeTruthy();
});

test('a visit opened again is read again, and stays when that fails', async () => {
  const { marketplace } = await openMarketplace(GUEST);
  const visit = { name: 'GuestReservation', params: { reservation: { id: '201' } } };
  const { unmount } = openStack(visit);
  await screen.findByText('Confirmed');
  unmount();

  // Changed behind the app's back, while its cache still holds the confirmed visit.
  find(marketplace.reservations, '201').status = 'cancelled_by_host';
  const second = openStack(visit);
  // Doesn't wait, so this text can come only from the cache. The new status follows with the
  // server's answer.
  expect(screen.getByText('Confirmed')).toBeTruthy();
  await screen.findByText('Canceled by host');
  second.unmount();

  // From here on the server can't find the visit, so reading it again fails.
  marketplace.reservations.length = 0;
  openStack(visit);
  // Gives the failed answer time to arrive. Without the pause the check would pass before an error
  // had any chance to replace the page.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText('Canceled by host')).toBeTruthy();
});

test('maps, clipboard and calendar get the whole address and time', async () => {
  const { marketplace } = await openMarketplace(GUEST);
  // An hour and a half from 17:00 gives the end at 18:30 expected below, and the far year keeps
  // the visit ahead.
  Object.assign(find(marketplace.reservations, '201'), { date: '2099-05-04T17:00:00.000Z', length: 1.5 });
  // Unencoded, "&" and "#" would end the destination early in a web address.
  find(marketplace.spots, '101').street = '5th & Pine #4';
  followLink('201');

  fireEvent.press(await screen.findByText('Get directions'));
  const address = '5th & Pine #4, Seattle, WA 98199';
  expect(links.open).toHaveBeenCalledWith(
    expect.stringContaining(`destination=${encodeURIComponent(address)}`),
  );
  fireEvent.press(screen.getByLabelText('Copy the address'));
  expect(copyText).toHaveBeenCalledWith(address);
  expect(await screen.findByText('Copied!')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Add to calendar'));
  expect(addCalendarEvent).toHaveBeenCalledWith({
    title: 'Hilltop meadow with a Sound view',
    startDate: '2099-05-04T17:00:00.000Z',
    endDate: '2099-05-04T18:30:00.000Z',
    url: 'http://localhost:4000/visit/201',
    notes: 'Spot: Hilltop meadow with a Sound view\nHost: Henry S.',
  });
});

// The steps of booking are dropped from the middle of the stack, so back goes to the spot and not
// into a finished booking.
test('a booking ends on its visit, and back leads to where it began', async () => {
  await openMarketplace(GUEST);
  const params = { reservation: { id: '201' }, completedBooking: true };
  openStack(
    { name: 'SpotDetails' },
    { name: 'SpotCalendarLoader' },
    { name: 'SpotCalendar' },
    { name: 'Booking' },
    { name: 'GuestReservation', params },
  );
  await screen.findByText('Payment info');
  await waitFor(() => expect(stack()).toEqual(['SpotDetails', 'GuestReservation']));
  const events = jest.mocked(analytics.logEvent).mock.calls.map(([name]) => name);
  // Compares the whole list, so an event logged twice would fail as well.
  expect(events).toEqual(['booking', 'screen_booking_confirmed']);
});

// A survey record exists in both rows; what counts is whether its level has been filled in.
test.each([
  [null, [[{ name: ModalsName.Survey }]]],
  ['VERY_DISAPPOINTED', []],
])('after a review a guest whose survey says %s is asked %j', async (disappointmentLevel, asked) => {
  const { marketplace } = await openMarketplace(GUEST);
  find(marketplace.people, '1').fennockSurveys = {
    id: '1',
    createdAt: inHours(-24),
    submittedAt: null,
    disappointmentLevel,
  };
  openStack({ name: 'GuestReservation', params: { reservation: { id: '201' }, open_from: 'review' } });
  await screen.findByText('Payment info');
  expect(showModal.mock.calls).toEqual(asked);
});

// The last column serves twice: as the number of pages that still show the visit, and as what
// remains on the stack above SpotDetails. Whoever booked stays on the page, giving 1, while a
// guest who leaves has it closed, giving 0.
test.each([
  ['whoever booked takes off a guest', { userId: '1', guestIds: ['10', '3'] }, 'Remove guest', ['10'], 1],
  ['a guest leaves the visit', { userId: '3', guestIds: ['1', '10'] }, 'Remove myself', ['10'], 0],
])('%s, though the answer gets lost', async (_, people, button, left, pages) => {
  const { marketplace } = await openMarketplace(GUEST);
  // The removal takes effect on the server though its reply is lost, as the check on guestIds
  // shows. The page has to end up right without that reply.
  marketplace.mishaps.set('declineInvite', 'lost answer');
  const visit = Object.assign(find(marketplace.reservations, '201'), { date: inHours(24), ...people });
  openStack({ name: 'SpotDetails' }, { name: 'GuestReservation', params: { reservation: { id: '201' } } });

  fireEvent.press(await screen.findByText('2 confirmed guests'));
  // The last such button belongs to person 3 in the first row. In the second, pressing it leads to
  // "Remove myself".
  fireEvent.press(screen.getAllByRole('button', { name: /^Remove / }).at(-1)!);
  await screen.findByText(button);
  fireEvent.press(screen.getByText(button));
  await waitFor(() => expect(visit.guestIds).toEqual(left));
  await waitFor(() => expect(screen.queryAllByText('1 confirmed guest')).toHaveLength(pages));
  await waitFor(() => expect(stack()).toHaveLength(1 + pages));
});
