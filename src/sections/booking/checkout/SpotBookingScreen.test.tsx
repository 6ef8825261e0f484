/*
 * Drives the whole checkout screen against a test marketplace: `openCheckout` prepares the
 * server's data and opens the page, the test presses "Book", and the checks compare what was sent,
 * what the marketplace holds and what the guest sees. Counting `reserve` requests as well as
 * reservations tells a booking that was found again from one that was made twice. A saved intent
 * in `marketplace.intents` stands for a checkout that was kept.
 */
import { Observable } from '@apollo/client';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { httpTransport } from '@/data/client/transport/httpTransport';
import { dayjs } from '@/data/rules/dayjs';
import { unitDateAndTime } from '@/data/rules/days';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { payments } from '@/platform/payments';
import { focusedParams, open, shown } from '../../../../tests/app';
import { findBook, isAtVisit, openCheckout, openScreen } from '../../../../tests/checkout';
import { bookings } from './sentBookings';

/** Keeps the answers to that operation back until the result is called. */
const holdBack = (name: string) => {
  // Taken before the method is replaced below, and bound to its object, so a held request goes on
  // to the earlier method and not back into the replacement.
  const answer = httpTransport.request.bind(httpTransport);
  let release = () => undefined as void;
  // The promise runs its callback at once, so `release` is already the resolving function when it
  // is returned.
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The named operation isn't passed on at all until the release, so the server does nothing for
  // it before then. Other operations go straight through.
  httpTransport.request = (operation, forward) =>
    operation.operationName === name
      ? new Observable((observer) => void released.then(() => answer(operation, forward).subscribe(observer)))
      : answer(operation, forward);
  return release;
};

test('two presses in one frame book one visit, at the price shown', async () => {
  const { marketplace, book, sent } = await openCheckout();
  expect(screen.getByLabelText('Total')).toHaveTextContent('$2');
  // One `act` around both presses keeps the page from rendering in between, so a button disabled
  // by the first press can't be what stops the second.
  act(() => {
    fireEvent.press(book);
    fireEvent.press(book);
  });
  await isAtVisit();
  expect(sent('reserve')).toHaveLength(1);
  // The payment of 2 is the $2 read from the page before the press.
  expect(marketplace.reservations).toEqual([expect.objectContaining({ spotId: '101', payments: [2] })]);
  expect(focusedParams()).toMatchObject({ open_from: 'BookingScreen', completedBooking: true });
  expect(sent('updateIntent')).toHaveLength(0);

  // The time is taken then, and the visit isn't what the next booking has made.
  openScreen();
  // A refused booking is looked for among the guest's visits, and the first one has the same spot,
  // day and time. Its id among the earlier visits is what keeps it from passing for this booking.
  fireEvent.press(await findBook());
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('no longer')));
  expect(shown()).toContain('SpotBooking');
});

test('a slot taken meanwhile costs nothing, and the checkout is kept', async () => {
  const { marketplace, book, sent } = await openCheckout();
  // The block covers the next nine days and is added after the page has opened, so it takes the
  // server's answer to `reserve` to reveal it.
  marketplace.blocks.push({
    id: '1',
    spotId: '101',
    starts: dayjs().toISOString(),
    ends: dayjs().add(9, 'day').toISOString(),
    stops: null,
    weekDays: [],
    recurrentType: null,
  });
  fireEvent.press(book);
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('no longer')));
  expect(marketplace.reservations).toHaveLength(0);
  await waitFor(() => expect(marketplace.intents).toHaveLength(1));
  expect(sent('reserve')).toHaveLength(1);
  // After the failure the same button can be pressed again, without opening the checkout anew.
  await waitFor(() => expect(book).toBeEnabled());
});

test('a visit that became too late to cancel is booked only once its guest has been told', async () => {
  const { marketplace, book, sent } = await openCheckout();
  const day = dayjs().add(3, 'day').format('YYYY-MM-DD');
  // The time is given in minutes of the day: 9 * 60 = 540 is 09:00 in Los Angeles, three days from
  // now.
  const anHourBefore = unitDateAndTime(day, 9 * 60, 'America/Los_Angeles').getTime();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(anHourBefore);
  // The later clock alone brings up no warning; it takes the press for the page to notice that the
  // time has moved on.
  expect(screen.queryByText('Heads up!')).toBeNull();
  fireEvent.press(book);
  await screen.findByText('Heads up!');
  expect(sent('reserve')).toHaveLength(0);
  // The second press is the one that books, now that the warning has been shown.
  fireEvent.press(await findBook());
  await isAtVisit();
  expect(marketplace.reservations).toHaveLength(1);
  clock.mockRestore();
});

test('a declined card leads to the payment methods', async () => {
  const { marketplace, book } = await openCheckout(({ marketplace: { people } }) => {
    people[0]!.cards[0]!.declines = true;
  });
  fireEvent.press(book);
  expect(await screen.findByText('Your payment method failed')).toBeVisible();
  expect(screen.getByText(/^Your card was declined\. Please update/)).toBeVisible();
  expect(marketplace.reservations).toHaveLength(0);
});

test('a guest who leaves while the server is at work is told what became of the booking', async () => {
  const { marketplace, book } = await openCheckout();
  const release = holdBack('reserve');
  fireEvent.press(book);
  // Leaving has to wait until the request is under way. A guest who leaves before that ends up
  // with no booking, as a later test shows.
  await waitFor(() => expect(bookings.phaseOf('1')).toBe('sent'));
  act(() => navigationRef.goBack());
  release();
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('You are booked', expect.anything(), expect.anything()),
  );
  // The alert's third argument is its list of buttons; the last one opens the visit.
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall!;
  act(() => buttons!.at(-1)!.onPress!());
  await isAtVisit();
  expect(focusedParams()).toMatchObject({ reservation: { id: marketplace.reservations[0]!.id } });
});

test('a card sheet doesn’t outlive its page: it closes, or saves nothing any more', async () => {
  const { marketplace, book } = await openCheckout(({ marketplace: { people } }) =>
    Object.assign(people[0]!, { cards: [] }),
  );
  const refused = jest.fn();
  jest.mocked(payments.presentCardSheet).mockImplementationOnce(async ({ saveCard }) => {
    open('Guest', { screen: 'FavoritesScreen' });
    expect(payments.dismissCardSheet).toHaveBeenCalled();
    await saveCard('pm_card_visa').catch(refused);
    return false;
  });
  fireEvent.press(book);
  await waitFor(() => expect(refused).toHaveBeenCalled());
  expect(marketplace.people[0]!.cards).toEqual([]);
  expect(marketplace.reservations).toEqual([]);
});

test('a guest who goes back at once is asked for no card, and the checkout is kept', async () => {
  const { marketplace, book } = await openCheckout(({ marketplace: { people } }) =>
    Object.assign(people[0]!, { cards: [] }),
  );
  fireEvent.press(book);
  // Follows the press without waiting, so the guest is gone before the card sheet could be
  // presented.
  act(() => navigationRef.goBack());
  await waitFor(() => expect(marketplace.intents).toHaveLength(1));
  expect(payments.presentCardSheet).not.toHaveBeenCalled();
  expect(marketplace.reservations).toHaveLength(0);
});

test('a booking whose answer gets lost is found, not made again', async () => {
  // The marketplace makes the reservation but its answer doesn't arrive, so the app has to look
  // for the visit instead of sending `reserve` again.
  const { marketplace, book, sent } = await openCheckout((server) =>
    server.marketplace.mishaps.set('reserve', 'lost answer'),
  );
  fireEvent.press(book);
  await isAtVisit();
  expect(focusedParams()).toMatchObject({ reservation: { id: marketplace.reservations[0]!.id } });
  expect(marketplace.reservations).toHaveLength(1);
  expect(sent('reserve')).toHaveLength(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a first-time guest answers, agrees and adds a card', async () => {
  const { marketplace, book, sent } = await openCheckout(({ marketplace: { people } }) =>
    Object.assign(people[0]!, { cards: [], firstHear: null, tosAgree: false }),
  );
  fireEvent.press(book);
  // One mark for each of the two questions; a missing card isn't marked here.
  expect(screen.getAllByText('This is required')).toHaveLength(2);
  await waitFor(() => expect(book).toBeEnabled());

  fireEvent.press(screen.getByRole('option', { name: 'Other' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree to the terms' }));
  fireEvent.changeText(screen.getByLabelText('Specify which other'), 'A neighbour');
  // Switching from "Other" after typing a text must leave that text out: the saved answer below is
  // "Tiktok" alone.
  fireEvent.press(screen.getByRole('option', { name: 'Tiktok' }));
  fireEvent.press(book);
  await isAtVisit();
  expect(marketplace.people[0]).toMatchObject({ firstHear: 'Tiktok', tosAgree: true });
  expect(marketplace.people[0]!.cards).toEqual([expect.objectContaining({ default: true })]);
  expect(sent('reserve')).toHaveLength(1);
});

test('a guest whose record arrives late isn’t asked for what it says', async () => {
  let release = () => undefined as void;
  // Not awaited yet: `openCheckout` gives back the "Book" button, which doesn't appear until the
  // guest's record is released further down.
  const opened = openCheckout(async () => {
    // Nothing older is on its way after that.
    await act(() => refetch(['GetUser']));
    // Has to be in place before the store is cleared, so that the next reading of the guest is the
    // one held back.
    release = holdBack('GetUser');
    await act(() => graphqlClient.clearStore());
  });
  await waitFor(() => expect(shown()).toContain('SpotBooking'));
  // Gives the page 300 ms to show the button or the questions too early, if it were going to.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.queryByRole('button', { name: 'Book' })).toBeNull();
  release();
  const { book, marketplace } = await opened;
  expect(screen.queryByText(/How did you first hear/)).toBeNull();
  fireEvent.press(book);
  await isAtVisit();
  expect(marketplace.reservations).toHaveLength(1);
});

test('opened for another visit, checkout starts afresh', async () => {
  await openCheckout();
  // Same spot with three dogs: the total must come from the new parameters, $14, and not from the
  // $2 checkout opened before.
  openScreen({ dogsCount: 3 });
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent('$14'));
});
