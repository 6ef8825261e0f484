/*
 * Brings the app to the booking screen of one spot and hands the test its enabled "Book" button.
 * `openCheckout` opens the app as the guest, prepares the marketplace, lets the test arrange more
 * and only then opens the screen, so that the screen asks for data already in place.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/data/rules/dayjs';
import { GUEST, modeStack, open, openApp, shown } from './app';

/** An hour with one dog costs 12 dollars at this spot, of which the guest's credits pay 10. */
const SPOT = { id: '101', title: 'Spot', price: 12, timezone: 'America/Los_Angeles', maximumDogsAllowed: 8 };
/**
 * Counted from the day of the run, so the visit doesn't slip into the past.
 */
const TIME = { startDate: dayjs().add(3, 'day').format('YYYY-MM-DD'), startTime: 10, length: 1 };

/**
 * `params` is spread last, so a test can replace the spot, the dogs or the time.
 */
export const openScreen = (params = {}) =>
  open('Booking', {
    screen: 'SpotBooking',
    params: { details: { spot: SPOT }, dogsCount: 1, availableTime: TIME, ...params },
  });

export const findBook = async () => {
  const book = await screen.findByRole('button', { name: 'Book' });
  await waitFor(() => expect(book).toBeEnabled());
  return book;
};

export const openCheckout = async (
  arrange: (server: Awaited<ReturnType<typeof openApp>>) => unknown = () => undefined,
) => {
  const server = await openApp(GUEST);
  const { marketplace, requests } = server;
  // Without reservations and blocks, nothing that the marketplace starts with can take the hour.
  marketplace.reservations.length = 0;
  marketplace.blocks.length = 0;
  Object.assign(marketplace.people[0]!, { firstHear: 'Reddit', tosAgree: true });
  await arrange(server);
  openScreen();
  const book = await findBook();
  // `sent` filters at each call, so it also finds requests made after the checkout opened.
  return { ...server, book, sent: (name: string) => requests.filter((request) => request.name === name) };
};

/** The finished checkout goes from beneath the visit. */
export const isAtVisit = async () => {
  await waitFor(() => expect(shown()).toContain('GuestReservation'));
  await waitFor(() => expect(modeStack()).not.toContain('Booking'));
};
