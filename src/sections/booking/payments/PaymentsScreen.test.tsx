/*
 * Drives the payments screen inside the whole app against a test server. The tests set the guest's
 * cards on the server, press through the menus as a guest would, and then compare the server's
 * list with what is on screen and which alerts came up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { refetch } from '@/data/client/refetch';
import { GET_USER } from '@/data/operations/people/currentUser';
import { showAlert } from '@/platform/alert';
import { payments } from '@/platform/payments';
import { open, openApp } from '../../../../tests/app';

// Menus open beside their button.
jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((callback) => callback(16, 100, 200, 24));

/**
 * Gives the guest one card per flag, copied from their first one: [true, false] makes 0000 the
 * default and 0001 another. An empty list leaves no cards.
 */
const openPayments = async (defaults: boolean[]) => {
  const server = await openApp('guest@fennock.example');
  const person = server.marketplace.people[0]!;
  const [card] = person.cards;
  person.cards = defaults.map((isDefault, index) => ({
    ...card!,
    id: `pm_${index}`,
    last4: `000${index}`,
    default: isDefault,
  }));
  // The cards were replaced directly on the server, so the app has to read the user again before
  // the screen opens.
  await act(() => refetch([GET_USER]));
  open('Payments');
  return { ...server, person };
};

const choose = async (card: string, entry: string) => {
  fireEvent.press(await screen.findByRole('button', { name: `Options of **** **** **** ${card}` }));
  fireEvent.press(await screen.findByRole('menuitem', { name: entry }));
};

test('another card becomes the default, and then the others can go, though answers get lost', async () => {
  const { marketplace, person } = await openPayments([true, false, false]);
  marketplace.mishaps.set('updatePaymentMethod', 'lost answer');
  marketplace.mishaps.set('deletePaymentMethod', 'lost answer', 'sent twice');
  await choose('0001', 'Set as default');
  // Has to be done before the removals: 0000 starts as the default, and its menu has no Remove
  // until 0001 takes over.
  await waitFor(() => expect(person.cards[1]?.default).toBe(true));
  for (const card of ['0000', '0002']) {
    await choose(card, 'Remove');
    expect(await screen.findByText('Payment method removed successfully')).toBeVisible();
    // Waits until the list is back. While the loader stands in for it, the removed card would be
    // absent in any case.
    expect(await screen.findByText('**** **** **** 0001')).toBeVisible();
    expect(screen.queryByText(`**** **** **** ${card}`)).toBeNull();
  }
  expect(person.cards).toHaveLength(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test('the last card stays', async () => {
  // Not the default, so that its menu offers Remove and the check on the number of cards is what
  // stops it.
  const { person } = await openPayments([false]);
  await choose('0000', 'Remove');
  expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('at least one valid'));
  expect(person.cards).toHaveLength(1);
});

test('a refused card leaves the list as it was; a closed sheet says nothing', async () => {
  const { person, requests } = await openPayments([]);
  // Stands in for a sheet in which the guest enters a card that gets declined.
  jest.mocked(payments.presentCardSheet).mockImplementationOnce(async ({ saveCard }) => {
    await saveCard('pm_card_visa_chargeDeclined');
    return true;
  });
  const add = await screen.findByRole('button', { name: 'Add payment method' });
  fireEvent.press(add);
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Your card was declined.'));
  expect(person.cards).toHaveLength(0);

  jest.mocked(payments.presentCardSheet).mockResolvedValueOnce(false);
  // Both presses land before anything can finish. The second is dropped: with the declined
  // attempt, two sheets have been opened, not three.
  act(() => {
    fireEvent.press(add);
    fireEvent.press(add);
  });
  await waitFor(() => expect(payments.presentCardSheet).toHaveBeenCalledTimes(2));
  // Lets the closed sheet's promise settle, since the next press would be dropped while that
  // attempt still runs.
  await act(async () => undefined);
  fireEvent.press(add);
  expect(await screen.findByText('**** **** **** 4242')).toBeVisible();
  // The one alert is that of the declined card; closing the sheet added none.
  expect(showAlert).toHaveBeenCalledTimes(1);
  // A setup intent serves one card.
  expect(requests.filter(({ name }) => name === 'setupIntent')).toHaveLength(2);
});
