/*
 * Runs the checkout against a test server and checks that nothing is booked at a price, or with
 * extras or a code, other than the guest was shown. The tests make server calls fail or change the
 * server's data around the press on "Book", then look at the alerts, the total and the
 * reservations. Where the guest may accept the new state, another press books. `showAlert` is a
 * mock, so its calls can be counted.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { payments } from '@/platform/payments';
import { updateIntent } from '../../../../server/bookings/intents';
import { find } from '../../../../server/refusal';
import type { openApp } from '../../../../tests/app';
import { findBook, isAtVisit, openCheckout } from '../../../../tests/checkout';

/**
 * Takes $1 off, which brings the checkout's total from $2 to $1.
 */
const CODE = { id: '5', code: 'ONE', amount: 1, expiredAt: null, oneOff: false, onlyFirstTime: false };

test('after a failed preview nobody pays a price that the screen never showed', async () => {
  // The mishap is set before the checkout opens, so the first preview fails and the total is a
  // dash.
  const { marketplace, book } = await openCheckout((server) =>
    server.marketplace.mishaps.set('tryReserve', 'failure'),
  );
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Total')).toHaveTextContent('–');

  // With no price on the screen yet, this press fetches and shows one but books nothing. It takes
  // a second press to agree to the $2.
  fireEvent.press(book);
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent('$2'));
  expect(showAlert).toHaveBeenLastCalledWith('Please check the total', expect.stringContaining('$2'));
  expect(marketplace.reservations).toHaveLength(0);

  // The button may still be disabled after the alert, and `fireEvent` doesn't press a disabled
  // one.
  await waitFor(() => expect(book).toBeEnabled());
  fireEvent.press(book);
  await isAtVisit();
  expect(marketplace.reservations).toHaveLength(1);
});

test('a price that can’t be had is told, but not over a visit that "Book" books after all', async () => {
  const { marketplace, book, sent } = await openCheckout(({ marketplace: { spots } }) => {
    find(spots, '101').discounts = [CODE];
  });
  // Requests are counted from here, since opening the checkout may have sent some already.
  const before = sent('tryReserve').length;
  fireEvent.press(screen.getByText('Add a promo code'));
  const field = screen.getByLabelText('Promo code');
  fireEvent.changeText(field, 'ONE');
  // The press leaves the field, and "Book" looks at the spot before it asks for the price once more.
  marketplace.mishaps.keep('spot', async (work) => {
    // The delay holds "Book" back at the spot, so that the price asked for on leaving the field
    // can fail first.
    await new Promise((resolve) => setTimeout(resolve, 100));
    return work();
  });
  // One failure is for the price with the new code, the other for the price that "Book" asks for.
  // Two requests fail, yet the guest gets a single alert.
  marketplace.mishaps.set('tryReserve', 'failure', 'failure');
  fireEvent.press(book);
  fireEvent(field, 'blur');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  expect(sent('tryReserve')).toHaveLength(before + 2);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(marketplace.reservations).toHaveLength(0);

  fireEvent.changeText(field, '');
  // Just one failure now: the next request succeeds, so "Book" goes through and the count of
  // alerts stays at one.
  marketplace.mishaps.set('tryReserve', 'failure');
  fireEvent.press(await findBook());
  fireEvent(field, 'blur');
  await isAtVisit();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('credits that are gone meanwhile show in the total before anybody is charged', async () => {
  const { marketplace, book } = await openCheckout();
  // The credits covered $10 of the $12. Without them the whole $12 is due, and the guest has
  // agreed to $2 only.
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
  // Without a saved card the guest has to enter one on "Book", and that is the gap in which the
  // spot changes.
  const { marketplace } = await openCheckout(({ marketplace: { people } }) =>
    Object.assign(people[0]!, { cards: [] }),
  );
  const spot = find(marketplace.spots, '101');
  fireEvent.press(screen.getByText('Extras'));
  fireEvent.press(screen.getByRole('checkbox', { name: spot.extras[0]!.title }));
  const total = 2 + spot.extras[0]!.price;
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent(`$${total}`));
  // This card sheet saves a card and then changes the spot before it reports success. The change
  // thus comes after the guest has seen the amount on the button, and before the booking.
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
  // The checkout was opened with the old price, so the first press must tell the new one and book
  // nothing.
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
  // The extra has left the sum, which is back from `30 + extra.price` to 30, and the next press
  // books without it.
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
  const { marketplace, book } = await openCheckout((server) => {
    find(server.marketplace.spots, '101').discounts = [CODE];
    // The code of the last checkout is applied on opening, so the total starts at $1 with nothing
    // typed.
    leaveCheckout(server, { discountCode: 'ONE' });
  });
  expect(screen.getByLabelText('Total')).toHaveTextContent('$1');
  // The code stays in the spot's list with an expiry in the past, so the alert can say that it has
  // expired.
  find(marketplace.spots, '101').discounts = [{ ...CODE, expiredAt: '2020-01-01' }];
  fireEvent.press(book);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      'Please check the promo code',
      expect.stringMatching(/“ONE”.*expired/),
    ),
  );
  await waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent('$2'));
  expect(marketplace.reservations).toHaveLength(0);
  fireEvent.press(await findBook());
  await isAtVisit();
  // The one payment is the $2 without the code, and the reservation doesn't carry the code either.
  expect(marketplace.reservations).toMatchObject([{ payments: [2], discountCode: null }]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a promo code that its field has called invalid is named too, and the checkout is kept with it', async () => {
  const { marketplace } = await openCheckout();
  fireEvent.press(screen.getByText('Add a promo code'));
  // Expired, and worth $10 before.
  const field = screen.getByLabelText('Promo code');
  fireEvent.changeText(field, 'SPRING10');
  expect(await screen.findByText('This is an invalid code, please try again')).toBeVisible();
  fireEvent(field, 'blur');
  fireEvent.press(await findBook());
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Please check the promo code', expect.stringContaining('expired')),
  );
  await findBook();
  // Emptied so that what leaving the screen stores is the only intent to compare.
  marketplace.intents.length = 0;
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await waitFor(() => expect(marketplace.intents).toMatchObject([{ discountCode: 'SPRING10' }]));
  expect(marketplace.reservations).toHaveLength(0);
});

test('the last checkout leaves its extras; one that is gone on "Book" is named, and one that was gone before isn’t', async () => {
  // One of the stored extras exists and counts in the sum. The id 'gone' matches none of the
  // spot's extras and is dropped without an alert.
  const { marketplace, book } = await openCheckout((server) =>
    leaveCheckout(server, { extraIds: [find(server.marketplace.spots, '101').extras[0]!.id, 'gone'] }),
  );
  const spot = find(marketplace.spots, '101');
  const [extra] = spot.extras;
  expect(await screen.findByText(`${12 + extra!.price} credits`)).toBeVisible();
  expect(showAlert).not.toHaveBeenCalled();
  // Now the extra goes while it is part of the shown sum, so its loss has to be told.
  spot.extras = [];
  fireEvent.press(book);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(expect.any(String), expect.stringContaining(extra!.title)),
  );
  expect(await screen.findByText('12 credits')).toBeVisible();
  expect(marketplace.reservations).toHaveLength(0);
  fireEvent.press(await findBook());
  await isAtVisit();
  // Still the one alert: the second press had nothing new to tell.
  expect(showAlert).toHaveBeenCalledTimes(1);
});
