/*
 * Drives the host's reservation screens through the whole app, signed in as a host, against a
 * marketplace whose records the tests can read and change. Each test opens a route, presses what a
 * host would press, and then compares the screen with the stored records and the list of requests.
 * Failures are arranged beforehand: a mishap changes how one named operation is answered, and
 * cutOff keeps an operation from working until the function it returns is called.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SectionList } from 'react-native';
import { refetch } from '@/data/client/refetch';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { RefusedError } from '../../../server/refusal';
import { cutOff } from '../../../tests/marketplace';
import { HOST, open, openApp, shown } from '../../../tests/app';

type Server = Awaited<ReturnType<typeof openApp>>;

/** The latest visit that is over, with a spot of the host's. */
const pastVisit = ({ marketplace }: Server) =>
  marketplace.reservations
    .filter(({ spotId, status, date, length }) => {
      // The length is in hours and the date is the start: a visit of 0.5 hours that began at 10:00
      // is over after 10:30, since 0.5 * 3,600,000 ms is half an hour.
      const isOver = Date.parse(date) + length * 3_600_000 < Date.now();
      // Sorted by date with the latest first, the first match is taken. The tests rely on the
      // marketplace having at least one such visit.
      return ['101', '102', '103'].includes(spotId) && status === 'confirmed' && isOver;
    })
    .sort((one, other) => other.date.localeCompare(one.date))[0]!;

/**
 * Only the id is handed over, so everything else on the screen has to be read from the server
 * first.
 */
const openVisit = (id: string) =>
  open('Host', {
    screen: 'Reservations',
    params: { screen: 'Reservation', params: { reservation: { id } } },
  });

/**
 * Takes the last match, because screens further down the stack can stay mounted with a button of
 * the same name. It throws when there is no match, so each press also checks that the button
 * exists.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

/**
 * The author is compared as well as the reservation, so a review of the same visit by somebody
 * else isn't mistaken for the host's.
 */
const reviewOf = ({ marketplace }: Server, id: string) =>
  marketplace.reviews.find(({ reservationId, providedById }) => reservationId === id && providedById === '2');

// Goes through two ratings. The first is lost and must leave no trace on the screen; the second is
// held back on purpose, to show that the submission doesn't overtake the saving of stars and
// comment.
test('a host rates a guest: each save waits for the one before, and a failure takes its stars back', async () => {
  const server = await openApp(HOST);
  const { marketplace, requests } = server;
  const { id } = pastVisit(server);
  expect(reviewOf(server, id)).toBeUndefined();
  openVisit(id);
  await screen.findByText('Rate this visit');

  // Lost on its way to the server.
  marketplace.mishaps.set('updateReviewByHost', (_, hangUp) => hangUp());
  // The text for five stars is expected right after the press, without waiting, so the stars show
  // before the server has answered. Once the alert has come, the title from before the rating must
  // be back.
  press('5 of 5');
  expect(screen.getByText('Excellent!')).toBeOnTheScreen();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  await screen.findByText('Rate this visit');
  expect(screen.queryByText('Review submitted')).toBeNull();

  // finish is a placeholder until the mishap runs and puts the resolver of its promise there. The
  // save then hangs, and its work is done only after finish is called further down.
  let finish = () => {};
  marketplace.mishaps.set('updateReviewByHost', async (work) => {
    await new Promise<void>((resolve) => (finish = resolve));
    return work();
  });
  // The answer to the submission is lost, yet the screen must end at "Review submitted" and the
  // record must carry submittedAt.
  marketplace.mishaps.set('submitReviewByHost', 'lost answer');
  press('3 of 5');
  await waitFor(() => expect(shown()).toEqual(['GuestReviewComment']));
  fireEvent.changeText(screen.getByLabelText('Public comment'), ' Kind people. ');
  press('Save comment');
  // Lets pending promises run before the requests are counted. Without it, the empty list could
  // merely mean that the submission hadn't had its turn yet.
  await act(async () => undefined);
  expect(requests.filter(({ name }) => name === 'submitReviewByHost')).toEqual([]);
  act(() => finish());
  await screen.findByText('"Kind people."');
  await screen.findByText('Review submitted');
  await waitFor(() => expect(shown().at(-1)).toBe('Reservation'));
  // The comment was typed with a space on either side and is stored without them.
  expect(reviewOf(server, id)).toMatchObject({ stars: 3, comment: 'Kind people.' });
  expect(reviewOf(server, id)?.submittedAt).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Edit comment' })).toBeOnTheScreen();
});

// The spot is passed with its id alone, so the extras can't come from the params and must be found
// by the screen itself.
test('a visit says which extras the guest chose, also when its opener knows nothing of the spot’s', async () => {
  const server = await openApp(HOST);
  const { id, spotId } = pastVisit(server);
  open('Host', {
    screen: 'Reservations',
    params: { screen: 'Reservation', params: { reservation: { id }, spot: { id: spotId } } },
  });
  await screen.findByText('Added extras');
});

// The refund takes effect on the server although its answer is lost, so the app has to find out
// for itself that it went through instead of sending it again.
test('a refund is sent once, and isn’t offered again, even when its answer gets lost', async () => {
  const server = await openApp(HOST);
  const { marketplace, requests } = server;
  const visit = pastVisit(server);
  openVisit(visit.id);
  await screen.findByText('Past reservation');
  press('Refund this guest');
  press('Ok, continue');
  const reason = await screen.findByPlaceholderText('Please provide a reason...');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm refund' })).toBeEnabled());
  // Pressed with the reason still empty, to bring up the message that it is required. Typing must
  // take the message away again.
  press('Confirm refund');
  await screen.findByText('This is required');

  fireEvent.changeText(reason, 'The gate was locked. ');
  expect(screen.queryByText('This is required')).toBeNull();
  marketplace.mishaps.set('refundReservation', 'lost answer');
  press('Confirm refund');
  await screen.findByText('Changes saved');
  // Unlike the comment of a review, the reason is kept as typed, with its trailing space.
  expect(visit).toMatchObject({ fullRefund: true, cancelReason: 'The gate was locked. ' });
  expect(requests.filter(({ name }) => name === 'refundReservation')).toHaveLength(1);
  await screen.findByText(/We have issued a full refund to the guest/);
  expect(screen.queryByText('Refund this guest')).toBeNull();
  // The refund is also offered in this menu, so its absence is checked there as well as on the
  // page.
  press('More actions');
  await screen.findByText('Contact support');
  expect(screen.queryByText('Refund this guest')).toBeNull();
});

// Covers two cases with one visit: a form reopened while the first refund is still unanswered, and
// a refund that the app hasn't been told about.
test('a refund that is on its way, or was made elsewhere, isn’t sent again', async () => {
  const server = await openApp(HOST);
  const { marketplace, requests } = server;
  const visit = pastVisit(server);
  const openForm = () =>
    open('Host', {
      screen: 'HostCancelReservation',
      params: { reservation: { id: visit.id }, change: 'refund' },
    });
  const confirm = async () => {
    await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm refund' })).toBeEnabled());
    fireEvent.changeText(screen.getByPlaceholderText('Please provide a reason...'), 'Rain.');
    press('Confirm refund');
  };
  const sent = () => requests.filter(({ name }) => name === 'refundReservation').length;

  // Holds the request open until refuse is called and then turns it down, so that the first
  // attempt ends without a refund.
  let refuse = () => {};
  marketplace.mishaps.set('refundReservation', async () => {
    await new Promise<void>((resolve) => (refuse = resolve));
    throw new RefusedError('Not now.');
  });
  openForm();
  await confirm();
  await waitFor(() => expect(sent()).toBe(1));
  // Leaves the form while its request is under way. The reopened form must still know of that
  // request and offer no button for a second one.
  act(() => navigationRef.goBack());
  openForm();
  await screen.findByText(/We are checking whether the refund went through/);
  expect(screen.queryByRole('button', { name: 'Confirm refund' })).toBeNull();
  act(() => refuse());

  // Changes the record behind the app's back, as a refund from another device would. The form is
  // filled in and confirmed as usual, but it must close without a request: the count stays at the
  // one that was refused.
  visit.fullRefund = true;
  await confirm();
  await waitFor(() => expect(shown()).not.toContain('HostCancelReservation'));
  expect(sent()).toBe(1);
});

// The reservation is read successfully once, and only the second reading fails. Earnings stay
// visible, while the refund goes, as it depends on the present state; a successful retry brings it
// back.
test('a reservation that can’t be read again keeps what is shown, and offers no refund', async () => {
  const server = await openApp(HOST);
  openVisit(pastVisit(server).id);
  await screen.findByText('Refund this guest');
  const connect = cutOff('hostReservation');
  await act(() => refetch(['hostReservation']));
  await screen.findByText('We couldn’t check whether this reservation has changed.');
  expect(screen.getByText('Your earnings')).toBeOnTheScreen();
  expect(screen.queryByText('Refund this guest')).toBeNull();
  connect();
  press('Try again');
  await screen.findByText('Refund this guest');
});

// The params carry just a few fields and a spot that does have an extra. Statements drawn from the
// absent fields, such as that no extras were added, would be false, so none may appear until the
// reservation has been read.
test('of a reservation that isn’t read yet nobody is told extras, earnings or a first visit', async () => {
  const { id, date, length } = pastVisit(await openApp(HOST));
  const connect = cutOff('hostReservation');
  const known = { id, date, length, quantity: 1, status: 'confirmed' };
  const params = { reservation: known, spot: { id: '101', extras: [{ id: '1' }] } };
  open('Host', { screen: 'Reservations', params: { screen: 'Reservation', params } });
  await screen.findByText('We couldn’t check whether this reservation has changed.');
  expect(screen.queryByText(/hasn’t added any extras|Your earnings/)).toBeNull();
  fireEvent.press(screen.getByLabelText('About your guest'));
  await screen.findByText('Message guest');
  expect(screen.queryByText(/their first visit/)).toBeNull();
  act(() => navigationRef.goBack());
  connect();
  press('Try again');
  await screen.findByText('Your earnings');
});

// Once loaded, the loader must be gone from the stack, so that going back from the reservation
// doesn't lead to it.
test('a link to a reservation can be tried again when nobody answers', async () => {
  const server = await openApp(HOST);
  const connect = cutOff('hostReservation');
  open('Host', {
    screen: 'Reservations',
    params: { screen: 'HostReservationLoader', params: { reservation: { id: pastVisit(server).id } } },
  });
  await screen.findByText('This reservation couldn’t be loaded.');
  connect();
  press('Try again');
  await screen.findByText('Past reservation');
  expect(shown()).toEqual(['Host', 'Reservations', 'Reservation']);
});

// Total earnings are made to fail too: the heading is still expected, but no "$0", which would
// read as a real sum.
test('the list shows each tab, and tells when it failed', async () => {
  const { marketplace, requests } = await openApp(HOST);
  marketplace.mishaps.keep('totalEarnings', 'failure');
  const connect = cutOff('hostReservations');
  open('Host', { screen: 'HostTabs', params: { screen: 'Reservations' } });
  await screen.findByText('Your reservations couldn’t be loaded.');
  expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String));
  connect();
  press('Try again');
  await screen.findAllByText(/^Tomorrow, /);
  fireEvent.press(screen.getByRole('tab', { name: 'Past' }));
  await screen.findByText('Your total Fennock earnings');
  expect(screen.queryByText('$0')).toBeNull();
  // A later page that fails is asked for again by a press only.
  const connectAgain = cutOff('hostReservations');
  // Calls the list's own handler, as the test doesn't scroll or lay out anything that would
  // trigger it.
  const reachEnd = () => act(async () => screen.UNSAFE_getByType(SectionList).props.onEndReached?.());
  await reachEnd();
  await screen.findByText('Your reservations couldn’t be loaded.');
  connectAgain();
  // The connection works again, yet reaching the end must not load anything: the next press would
  // throw if the retry button had already gone.
  await reachEnd();
  press('Try again');
  await waitFor(() => expect(screen.queryByText('Your reservations couldn’t be loaded.')).toBeNull());
  fireEvent.press(screen.getByRole('tab', { name: 'Canceled' }));
  await screen.findByText(/^\d+ canceled reservations$/);
  expect(requests.filter(({ name }) => name === 'hostReservations').at(-1)?.variables).toMatchObject({
    status: ['declined', 'canceled'],
    sortOrder: 'DESC',
  });
  expect(requests.some(({ variables }) => variables.pushesCount === 0)).toBe(true);
});
