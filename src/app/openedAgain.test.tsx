/*
 * Starts the app as a guest or a host against a marketplace server, opens pages that may be open
 * already, and reads back the route names, the front page's parameters or the screen itself. The
 * expectations rest on `stackVerbs`: a page about the same visit, spot or person is returned to or
 * replaced, while one about another is added on top.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { find } from '../../server/refusal';
import { visitsToReview } from '../../server/reviews/reminders';
import { focusedParams, GUEST, HOST, modeStack, open, openApp, shown } from '../../tests/app';

// A link or a push message may open a page that is open already.

test('a rating goes to the visit for which the page was opened last', async () => {
  const { marketplace } = await openApp(GUEST);
  const [first = '', second = ''] = visitsToReview(marketplace, '1').map(({ id }) => id);
  const rate = (id: string, rating?: number) =>
    open('SpotReview', { screen: 'Review', params: { reservation: { id }, rating } });
  rate(first);
  await screen.findByText('Tap the stars to vote');
  // `subjectOf` looks through `screen` to the reservation inside, so the second id gets a page of
  // its own and its 5 stars don't reach the first visit.
  rate(second, 5);
  await screen.findByLabelText('5 of 5 stars');
  const written = marketplace.reviews.filter(({ reservationId }) => reservationId === first);
  expect(written).toEqual([]);
});

test('the membership’s offer leads on to the spot for which it was opened last', async () => {
  await openApp(GUEST);
  for (const id of ['101', '102']) {
    open('Roamcard', { createdFrom: 'APP_SPOT', source: 'APP_CHECKOUT', spot: { id } });
    await waitFor(() => expect(shown()).toEqual(['Guest', 'Roamcard', 'RoamcardOnboarding']));
    // Both rounds show the same three route names, so the spot in the parameters has to tell them
    // apart: 101 first, then 102.
    expect(focusedParams()).toMatchObject({ spot: { id } });
  }
});

test('what is written to the support about a visit isn’t sent about another one', async () => {
  await openApp(GUEST);
  const text = () => screen.findByLabelText('Tell us what’s going on');
  const write = (reservationId: string) =>
    open('CareRequest', { createdFrom: 'guest_reservation_screen', reservationId });
  write('201');
  fireEvent.changeText(await text(), 'The gate is locked');
  // The same `reservationId` finds the open page with its typed text; 202 differs and gets a new,
  // empty form.
  write('201');
  expect(await text()).toHaveDisplayValue('The gate is locked');
  write('202');
  expect(await text()).toHaveDisplayValue('');
});

test('a form for one visit leads back to that visit, and the one for another stays as it was left', async () => {
  await openApp(GUEST);
  const modify = (id: string) =>
    open('ReservationModify', { screen: 'ModifyBooking', params: { reservation: { id } } });
  const visit = (id: string) => open('GuestReservation', { reservation: { id } });
  visit('201');
  modify('201');
  visit('202');
  modify('202');
  // Four pages lie over the tabs here: visit 201, its form, visit 202, its form. Had 202 reused
  // the first `GuestReservation`, the form for 201 above it would have been cut off.
  act(() => navigationRef.goBack());
  expect(focusedParams()).toMatchObject({ reservation: { id: '202' } });
  expect(modeStack()).toEqual(['GuestTabs', 'GuestReservation', 'ReservationModify', 'GuestReservation']);
});

const VISIT = { reservation: { id: '201' } };
const SPOT = { spot: { id: '101' } };
const to = (screen: string, params: object) => ({ screen, params });

// Loaders are matched by the end of their name: `SpotDetailsScreen` drops `Screen` and gains
// `Loader`, and `Reservation` fits `HostReservationLoader`. The host's page also has a spot that
// the second opening lacks, but the reservation's id alone decides. The profile has no loader
// here; it counts as one page with or without its `user`.
test.each([
  ['visit', GUEST, 'Guest', to('GuestReservation', VISIT), to('GuestReservationLoader', VISIT)],
  [
    'review',
    GUEST,
    'Guest',
    to('SpotReview', to('Review', VISIT)),
    to('SpotReview', to('ReviewLoader', VISIT)),
  ],
  [
    'spot',
    GUEST,
    'Guest',
    to('SpotDetails', to('SpotDetailsScreen', SPOT)),
    to('SpotDetails', to('SpotDetailsLoader', SPOT)),
  ],
  [
    'reservation',
    HOST,
    'Host',
    to('Reservations', to('Reservation', { ...VISIT, ...SPOT })),
    to('Reservations', to('HostReservationLoader', VISIT)),
  ],
  [
    'profile',
    GUEST,
    'Guest',
    to('GuestProfile', { user: { id: '1' } }),
    to('GuestProfile', { focusEmail: true }),
  ],
])('a %s that is in front isn’t opened over itself', async (_, email, mode, page, again) => {
  await openApp(email);
  open(mode, page);
  await waitFor(() => expect(shown()[1]).toBe(page.screen));
  open(mode, again);
  act(() => navigationRef.goBack());
  // One step back must leave just the tabs; a second copy of the page would make it two.
  expect(modeStack()).toHaveLength(1);
});

test('a message about the visit in front shows what has become of it', async () => {
  const { marketplace } = await openApp(HOST);
  open('Host', to('Reservations', to('Reservation', VISIT)));
  await screen.findByText('Confirmed reservation');
  // Changed on the server after the page was drawn, so the new heading shows that the record was
  // read again. The loader takes the place of the page in front.
  find(marketplace.reservations, '201').status = 'cancelled_by_guest';
  open('Host', to('Reservations', to('HostReservationLoader', VISIT)));
  await screen.findByText('Canceled reservation');
});

test.each([
  [HOST, 'Host', 'Reservations', 'Reservation', { reservation: { id: '201' } }, 'Confirmed reservation'],
  [GUEST, 'Guest', 'SpotDetails', 'SpotDetailsLoader', { spot: { id: '101' } }, /^Share/],
])('the header of a page that is opened twice stays: %s', async (email, mode, stack, page, params, name) => {
  await openApp(email);
  for (const _ of [1, 2]) {
    open(mode, { screen: stack, params: { screen: page, params } });
    // The second opening brings parameters without what the page added for its header, so that has
    // to be there again. The host's header is known by its title, the guest's by a button.
    await screen.findByRole(name instanceof RegExp ? 'button' : 'heading', { name });
  }
});

test('the buttons of a header work on a page that a browser’s “forward” brings back', async () => {
  await openApp(GUEST);
  open('MyDogs');
  await screen.findByRole('heading', { name: 'My dogs' });
  // The state is copied once the handler is in the parameters, so the copy carries a function of a
  // page that is about to go.
  await waitFor(() => expect(focusedParams()).toHaveProperty('onAddPress'));
  const state = navigationRef.getRootState();
  act(() => navigationRef.goBack());
  // `hidden` also finds what is merely covered, so null means that the page has really gone.
  await waitFor(() => expect(screen.queryByText('My dogs', { hidden: true })).toBeNull());
  act(() => navigationRef.dispatch(CommonActions.reset(state)));
  // The restored route may hold the old handler at first, so the press is repeated until the form
  // opens.
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: 'Add' }));
    expect(screen.getByLabelText('Dog’s name')).toBeOnTheScreen();
  });
});
