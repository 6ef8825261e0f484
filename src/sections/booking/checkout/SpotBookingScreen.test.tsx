import { Observable } from '@apollo/client';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { httpTransport } from '@/data/client/transport/httpTransport';
import { dayjs } from '@/data/rules/dayjs';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { payments } from '@/platform/payments';
import { updateIntent } from '../../../../server/bookings/intents';
import { find } from '../../../../server/refusal';
import { focusedParams, modeStack, open, openApp, shown } from '../../../../tests/app';
import { bookings } from './sentBookings';

/** An hour with one dog costs 12 dollars at this spot, of which the guest's credits pay 10. */
const SPOT = { id: '101', title: 'Spot', price: 12, timezone: 'America/Los_Angeles', maximumDogsAllowed: 8 };
const TIME = { startDate: dayjs().add(3, 'day').format('YYYY-MM-DD'), startTime: 10, length: 1 };

const openScreen = (params = {}) =>
  open('Booking', {
    screen: 'SpotBooking',
    params: { details: { spot: SPOT }, dogsCount: 1, availableTime: TIME, ...params },
  });

const findBook = async () => {
  const book = await screen.findByRole('button', { name: 'Book' }, { timeout: 10_000 });
  await waitFor(() => expect(book).toBeEnabled());
  return book;
};

const openCheckout = async (
  arrange: (server: Awaited<ReturnType<typeof openApp>>) => unknown = () => undefined,
) => {
  const server = await openApp('guest@fennock.example');
  const { marketplace, requests } = server;
  marketplace.reservations.length = 0;
  marketplace.blocks.length = 0;
  Object.assign(marketplace.people[0]!, { firstHear: 'Reddit', tosAgree: true });
  await arrange(server);
  openScreen();
  const book = await findBook();
  return { ...server, book, sent: (name: string) => requests.filter((request) => request.name === name) };
};

/** Keeps the answers to that operation back until the result is called. */
const holdBack = (name: string) => {
  const answer = httpTransport.request.bind(httpTransport);
  let release = () => undefined as void;
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  httpTransport.request = (operation, forward) =>
    operation.operationName === name
      ? new Observable((observer) => void released.then(() => answer(operation, forward).subscribe(observer)))
      : answer(operation, forward);
  return release;
};

/** The finished checkout goes from beneath the visit. */
const isAtVisit = async () => {
  await waitFor(() => expect(shown()).toContain('GuestReservation'));
  await waitFor(() => expect(modeStack()).not.toContain('Booking'));
};

test('two presses in one frame book one visit, at the price shown', async () => {
  const { marketplace, book, sent } = await openCheckout();
  expect(screen.getByLabelText('Total')).toHaveTextContent('$2');
  act(() => {
    fireEvent.press(book);
    fireEvent.press(book);
  });
  await isAtVisit();
  expect(sent('reserve')).toHaveLength(1);
  expect(marketplace.reservations).toEqual([expect.objectContaining({ spotId: '101', payments: [2] })]);
  expect(focusedParams()).toMatchObject({ open_from: 'BookingScreen', completedBooking: true });
  expect(sent('updateIntent')).toHaveLength(0);
});

test('a slot taken meanwhile costs nothing, and the checkout is kept', async () => {
  const { marketplace, book, sent } = await openCheckout();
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
  await waitFor(() => expect(book).toBeEnabled());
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

test('after a failed preview nobody pays a price that the screen never showed', async () => {
  const { marketplace, book } = await openCheckout((server) =>
    server.marketplace.mishaps.set('tryReserve', 'failure'),
  );
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Total')).toHaveTextContent('–');

  fireEvent.press(book);
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent('$2'));
  expect(showAlert).toHaveBeenLastCalledWith('Please check the total', expect.stringContaining('$2'));
  expect(marketplace.reservations).toHaveLength(0);

  await waitFor(() => expect(book).toBeEnabled());
  fireEvent.press(book);
  await isAtVisit();
  expect(marketplace.reservations).toHaveLength(1);
});

test('credits that are gone meanwhile show in the total before anybody is charged', async () => {
  const { marketplace, book } = await openCheckout();
  marketplace.creditGrants.length = 0;
  fireEvent.press(book);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Please check the total', expect.stringContaining('$12')),
  );
  expect(screen.getByLabelText('Total')).toHaveTextContent('$12');
  expect(marketplace.reservations).toHaveLength(0);
});

test.each([
  ['a higher price', { price: 20 }, 'Please check the total'],
  ['one extra less', { extras: [] }, 'Please check the extras'],
])('%s is told when it comes while the card is entered, and nothing is booked', async (_, changes, title) => {
  const { marketplace } = await openCheckout(({ marketplace: { people } }) =>
    Object.assign(people[0]!, { cards: [] }),
  );
  const spot = find(marketplace.spots, '101');
  fireEvent.press(screen.getByText('Extras'));
  fireEvent.press(screen.getByRole('checkbox', { name: spot.extras[0]!.title }));
  const total = 2 + spot.extras[0]!.price;
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent(`$${total}`));
  jest.mocked(payments.presentCardSheet).mockImplementationOnce(async ({ buttonLabel, saveCard }) => {
    expect(buttonLabel).toBe(`Pay ${total}`);
    await saveCard('pm_card_visa');
    Object.assign(spot, changes);
    return true;
  });
  fireEvent.press(await findBook());
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith(title, expect.any(String)));
  expect(marketplace.reservations).toHaveLength(0);
});

test('what the host changes meanwhile shows in the sums, and an extra that is gone is named', async () => {
  const { marketplace, book } = await openCheckout();
  const spot = find(marketplace.spots, '101');
  const [extra] = spot.extras;
  spot.price = 30;
  fireEvent.press(book);
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Please check the total', expect.any(String)));
  expect(await screen.findByText('30 credits')).toBeVisible();

  fireEvent.press(screen.getByText('Extras'));
  fireEvent.press(screen.getByRole('checkbox', { name: extra!.title }));
  expect(await screen.findByText(`${30 + extra!.price} credits`)).toBeVisible();
  await findBook();
  spot.extras = [];
  fireEvent.press(await findBook());
  await waitFor(() =>
    expect(showAlert).toHaveBeenLastCalledWith(expect.any(String), expect.stringContaining(extra!.title)),
  );
  expect(await screen.findByText('30 credits')).toBeVisible();
  expect(marketplace.reservations).toHaveLength(0);
  fireEvent.press(await findBook());
  await isAtVisit();
});

/** The guest has left a checkout of that spot before. */
const leaveCheckout = (
  { marketplace }: Awaited<ReturnType<typeof openApp>>,
  left: { extraIds?: string[]; discountCode?: string },
) => updateIntent(null, { spotId: '101', ...left }, { marketplace, viewer: marketplace.people[0] });

test('a promo code that ends before "Book" is named, and the guest may go on without it', async () => {
  const code = { id: '5', code: 'ONE', amount: 1, expiredAt: null, oneOff: false, onlyFirstTime: false };
  const { marketplace, book } = await openCheckout((server) => {
    find(server.marketplace.spots, '101').discounts = [code];
    leaveCheckout(server, { discountCode: 'ONE' });
  });
  expect(screen.getByLabelText('Total')).toHaveTextContent('$1');
  find(marketplace.spots, '101').discounts = [{ ...code, expiredAt: '2020-01-01' }];
  fireEvent.press(book);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Please check the promo code', expect.stringContaining('expired')),
  );
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent('$2'));
  expect(marketplace.reservations).toHaveLength(0);
  fireEvent.press(await findBook());
  await isAtVisit();
  expect(marketplace.reservations).toMatchObject([{ payments: [2], discountCode: null }]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a promo code that was called invalid in its field keeps nobody from booking at the total shown', async () => {
  const { marketplace } = await openCheckout();
  fireEvent.press(screen.getByText('Add a promo code'));
  // Expired, and worth $10 before.
  const field = screen.getByLabelText('Promo code');
  fireEvent.changeText(field, 'SPRING10');
  expect(await screen.findByText('This is an invalid code, please try again')).toBeVisible();
  fireEvent(field, 'blur');
  fireEvent.press(await findBook());
  await isAtVisit();
  expect(marketplace.reservations).toMatchObject([{ payments: [2], discountCode: null }]);
  expect(showAlert).not.toHaveBeenCalled();
});

test('the last checkout leaves its extras; one that is gone on "Book" is named, and one that was gone before isn’t', async () => {
  const { marketplace, book } = await openCheckout((server) =>
    leaveCheckout(server, { extraIds: [find(server.marketplace.spots, '101').extras[0]!.id, 'gone'] }),
  );
  const spot = find(marketplace.spots, '101');
  const [extra] = spot.extras;
  expect(await screen.findByText(`${12 + extra!.price} credits`)).toBeVisible();
  expect(showAlert).not.toHaveBeenCalled();
  spot.extras = [];
  fireEvent.press(book);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(expect.any(String), expect.stringContaining(extra!.title)),
  );
  expect(await screen.findByText('12 credits')).toBeVisible();
  expect(marketplace.reservations).toHaveLength(0);
  fireEvent.press(await findBook());
  await isAtVisit();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a guest who leaves while the server is at work is told what became of the booking', async () => {
  const { marketplace, book } = await openCheckout();
  const release = holdBack('reserve');
  fireEvent.press(book);
  await waitFor(() => expect(bookings.phaseOf('1')).toBe('sent'));
  act(() => navigationRef.goBack());
  release();
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('You are booked', expect.anything(), expect.anything()),
  );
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
  act(() => navigationRef.goBack());
  await waitFor(() => expect(marketplace.intents).toHaveLength(1));
  expect(payments.presentCardSheet).not.toHaveBeenCalled();
  expect(marketplace.reservations).toHaveLength(0);
});

test('a booking whose answer gets lost is found, not made again', async () => {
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
  expect(screen.getAllByText('This is required')).toHaveLength(2);
  await waitFor(() => expect(book).toBeEnabled());

  fireEvent.press(screen.getByRole('option', { name: 'Other' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree to the terms' }));
  fireEvent.changeText(screen.getByLabelText('Specify which other'), 'A neighbour');
  fireEvent.press(screen.getByRole('option', { name: 'Tiktok' }));
  fireEvent.press(book);
  await isAtVisit();
  expect(marketplace.people[0]).toMatchObject({ firstHear: 'Tiktok', tosAgree: true });
  expect(marketplace.people[0]!.cards).toEqual([expect.objectContaining({ default: true })]);
  expect(sent('reserve')).toHaveLength(1);
});

test('a guest whose record arrives late isn’t asked for what it says', async () => {
  let release = () => undefined as void;
  const opened = openCheckout(async () => {
    // Nothing older is on its way after that.
    await act(() => refetch(['GetUser']));
    release = holdBack('GetUser');
    await act(() => graphqlClient.clearStore());
  });
  await waitFor(() => expect(shown()).toContain('SpotBooking'));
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
  openScreen({ dogsCount: 3 });
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent('$14'));
});
