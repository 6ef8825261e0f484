/*
 * Runs the booking screens inside the whole app against a fake marketplace whose records the tests
 * change and read directly. One test walks a new guest from an empty profile to a booked visit;
 * the other checks where the confirmation leads and that the booking flow is gone afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { refetch } from '@/data/client/refetch';
import { dayjs } from '@/data/rules/dayjs';
import { showAlert } from '@/platform/alert';
import { GUEST, focusedParams, modeStack, open, openApp, shown } from '../../../../tests/app';

const SPOT = { id: '101', title: 'Spot', timezone: 'America/Los_Angeles' };
const VISIT = {
  spotId: '101',
  date: dayjs().add(3, 'day').format('YYYY-MM-DD'),
  time: 10,
  length: 1,
  quantity: 1,
};

/**
 * Waits for the button to be enabled as well as found, since a press on a disabled one would do
 * nothing and the test would stall later.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
};

test('a guest without a card, a description and the rules adds them one by one, and books once', async () => {
  const { marketplace } = await openApp(GUEST);
  marketplace.reservations.length = 0;
  marketplace.blocks.length = 0;
  // Changes the marketplace's own record in place, so the same object later shows what the app has
  // saved.
  const guest = Object.assign(marketplace.people[0]!, { about: null, rulesAccepted: false, cards: [] });
  // The app has loaded the user by now, so it must fetch again to see the emptied profile.
  await act(() => refetch(['GetUser']));
  open('Booking', { screen: 'BookingProfile', params: { reservation: VISIT, spot: SPOT } });

  // Pressed with no description, which has to stop at the error.
  await press('Continue');
  expect(await screen.findByText('This is required')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Guest profile description'), 'Two dogs and I');
  await press('Continue');
  // The rules button has this title only when there is a card, so finding it proves that the
  // profile step added one.
  await press('Agree and book');
  await waitFor(() => expect(shown()).toContain('GuestReservation'));
  expect(focusedParams()).toMatchObject({ open_from: 'BookingRulesScreen', completedBooking: true });
  await waitFor(() => expect(guest).toMatchObject({ about: 'Two dogs and I', rulesAccepted: true }));
  // An array pattern must match in length too, so a second reservation would fail here.
  expect(marketplace.reservations).toMatchObject([{ spotId: '101', payments: [2] }]);
  expect(showAlert).not.toHaveBeenCalled();
});

test('the confirmation of a booking leads on, and nothing leads back to it', async () => {
  const { marketplace } = await openApp(GUEST);
  const reservation = marketplace.reservations[0]!;
  open('Booking', { screen: 'BookingConfirm', params: { spot: SPOT, reservation } });
  await press('Manage visit');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestReservation']));
  // Checked apart from the visible screens, because a route can stay in the stack underneath them.
  await waitFor(() => expect(modeStack()).not.toContain('Booking'));
});
