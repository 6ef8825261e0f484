/*
 * Runs the host's payout screens in the whole app against a marketplace held in memory. The tests
 * change its records directly, cut off single operations by name and then check what the screens
 * say. Data is often changed while the payout screens are closed, to show that opening them reads
 * again. Sheets finish after delays, so checks that depend on a closed sheet go through
 * `afterSheets`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { newReservation } from '../../../server/bookings/newReservation';
import { priceOf } from '../../../server/bookings/price';
import { find } from '../../../server/refusal';
import { baseUrl } from '@/data/client/environment';
import { storeSession } from '@/data/client/session/storedSession';
import { getUserPayoutAccount } from '@/data/operations/earnings/hostEarnings';
import { dayjs } from '@/data/rules/dayjs';
import { showAlert } from '@/platform/alert';
import { crashReports } from '@/platform/crash-reports';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { HOST, modeStack, open, openApp, shown } from '../../../tests/app';
import { cutOff } from '../../../tests/marketplace';

/**
 * The address that ends the account setup once the web view reports it.
 */
const LAST_PAGE = `${baseUrl}/host_account/earnings/method?done=1`;

// There is no native layout in these tests, so measuring answers at once with a fixed place and
// size.
jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((callback) => callback(16, 100, 200, 24));

const openPayouts = (name: string, params?: object) =>
  open('Host', { screen: 'Payouts', params: { screen: name, params } });

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/**
 * Finishes pending delays before each attempt, as a check may pass only after several sheets or
 * steps have ended.
 */
const afterSheets = (check: () => void) =>
  waitFor(() => {
    act(finishDelays);
    check();
  });

test('the earnings of a month are those of its visits, and a month chosen stays until another tab opens', async () => {
  const { marketplace } = await openApp(HOST);
  // The 15th exists in every month and is far from both ends, so no time zone can move the visit
  // into a neighbouring month.
  const lastMonth = dayjs().date(15).subtract(1, 'month').hour(20);
  const nothingOff = { code: 0, plan: null, hostOffersMembers: false, membershipCredits: 0, credits: 0 };
  const visit = (price: number, day: dayjs.Dayjs) =>
    newReservation({
      ...priceOf({ price, quantity: 1, length: 1, extras: [] }, nothingOff),
      id: String(price),
      date: day.toISOString(),
      spotId: '101',
      userId: '1',
      length: 1,
      quantity: 1,
      createdAt: day.toISOString(),
    });
  // The expected sums are 77 percent of the prices: 10 and 13 give $17.71 for last month, and with
  // the 7 of two years earlier the total is $23.10.
  const visits = [visit(10, lastMonth), visit(13, lastMonth), visit(7, lastMonth.subtract(2, 'year'))];
  // Replaces the contents and not the array, so that the marketplace goes on using the same one.
  marketplace.reservations.splice(0, Infinity, ...visits);
  marketplace.payouts.length = 0;

  // Cut off before the screen opens, so that its first reading fails.
  const reconnect = cutOff('myEarnings');
  openPayouts('PayoutEarnings');
  await screen.findByText('Some of your earnings couldn’t be loaded.');
  reconnect();
  await press('Try again');
  await screen.findByText('All time: $23.10');
  // The current month has no visits, which must show as zero and not as a failure.
  expect(screen.getByText('$0.00')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();

  await press(dayjs().format('MMMM YYYY'));
  // The same short month name can occur under several years, hence the choice of the first.
  fireEvent.press((await screen.findAllByText(lastMonth.format('MMM')))[0]!);
  // The caption is gone right after the press and comes back once the sheet has finished.
  expect(screen.queryByText('Net monthly earnings')).toBeNull();
  await afterSheets(() => expect(screen.getByText('$17.71')).toBeOnTheScreen());
  expect(screen.getByText('Net monthly earnings')).toBeOnTheScreen();

  await press('Yearly');
  await screen.findByText('Earnings year to date');
  await press('Monthly');
  await screen.findByText('Earnings month to date');
  // Takes away the last visit, the one for 7, which leaves $17.71 in total.
  marketplace.reservations.pop();
  open('HostTabs');
  // The old screen must be gone first, or its figures could be taken for those of the new one.
  await waitFor(() => expect(screen.queryByText('All time: $23.10')).toBeNull());
  openPayouts('PayoutEarnings');
  await screen.findByText('All time: $17.71');
  await press('0 transactions');
  await screen.findByText('No past payouts');
});

test('payouts say what became of them', async () => {
  const { marketplace } = await openApp(HOST);
  const payout = (id: string, daysAgo: number, failed = false) => ({
    id,
    hostId: '2',
    createdAt: dayjs().subtract(daysAgo, 'day').toISOString(),
    payout: 1234.5,
    failed,
  });
  // Stored from oldest to newest, while the screen is expected to list the newest first: 1 day ago
  // is pending, 30 days ago processed, and the one from 60 days ago failed.
  marketplace.payouts.splice(0, Infinity, payout('1', 60, true), payout('2', 30), payout('3', 1));
  const reconnect = cutOff('userPayouts');
  openPayouts('PayoutHistory');
  await screen.findByText('Your payouts couldn’t be loaded.');
  reconnect();
  await press('Try again');
  await waitFor(() => expect(screen.getAllByText('$1234.5')).toHaveLength(3));
  expect(screen.getAllByText(/Pending|Processed|Failed/).map(({ children }) => children[0])).toEqual([
    'Pending',
    'Processed',
    'Failed',
  ]);
});

test('each opening shows the total after a refund, and an account that was set up elsewhere', async () => {
  const { marketplace } = await openApp(HOST);
  const host = find(marketplace.people, '2');
  host.payoutEnabled = false;
  openPayouts('PayoutEarnings');
  await screen.findByText('Setup required');
  openPayouts('PayoutHistory');
  // Any amount that doesn't start with zero will do; what matters is the contrast with the $0 at
  // the end.
  await screen.findByText(/^Total earnings: \$[1-9]/);
  open('HostTabs');
  // Waits until the payout screens have left the stack, so that the next opening is a new one.
  await waitFor(() => expect(modeStack()).toEqual(['HostTabs']));

  host.payoutEnabled = true;
  marketplace.reservations.length = 0;
  openPayouts('PayoutEarnings');
  await screen.findByText('Manage how Fennock pays you');
  openPayouts('PayoutHistory');
  await screen.findByText('Total earnings: $0');
});

test('an account counts as synced only when the server says so, however often the last page is reported', async () => {
  const { marketplace, requests } = await openApp(HOST);
  const host = find(marketplace.people, '2');
  Object.assign(host, { payoutAccountId: null, payoutEnabled: false });
  // The stored token is a word that can be searched for, as the last check makes sure that it
  // isn't in the log.
  await storeSession({ userToken: 'secret', userUuid: HOST, userEmail: HOST });
  openPayouts('PayoutNewAccount');

  const goThroughSetup = async () => {
    await press('Go through setup');
    const page = await screen.findByTestId('web-view');
    const report = (address: string) => fireEvent(page, 'pageChange', { address, loading: false });
    // Here the last page is only a part of another address, which must not end the setup.
    report(`https://pay.example/?back=${LAST_PAGE}`);
    expect(shown()).toEqual(['Host', 'Payouts', 'Stripe']);
    // Forgets earlier requests, so that the count below covers just the two reports that follow.
    requests.length = 0;
    report(LAST_PAGE);
    report(LAST_PAGE);
  };
  await goThroughSetup();
  await screen.findByText('Go through setup');
  // Two reports of the last page lead to a single reading of the account.
  expect(requests.filter(({ name }) => name === 'userPayoutAccount')).toHaveLength(1);
  expect(shown()).toEqual(['Host', 'Payouts', 'PayoutNewAccount']);

  // The account is ready on the server but can't be read, so the screen must neither call it
  // synced nor send the host back to the start.
  Object.assign(host, { payoutAccountId: 'acct', payoutEnabled: true });
  const reconnect = cutOff('userPayoutAccount');
  await goThroughSetup();
  await screen.findByText('We couldn’t see whether your Stripe account is set up.');
  reconnect();
  await press('Try again');
  await screen.findByText('Stripe account synced');
  expect(screen.getByText('USD, ****6789')).toBeOnTheScreen();
  expect(shown()).toEqual(['Host', 'Payouts', 'PayoutMethod']);
  const log = jest.mocked(crashReports.log).mock.calls.join();
  expect(log).toContain(`open stripe with url ${baseUrl}/host_account/onboarding`);
  expect(log).not.toContain('secret');
});

test('an account that was unlinked in Stripe is not called synced, and one unlinked here leads home', async () => {
  const { marketplace } = await openApp(HOST);
  const host = find(marketplace.people, '2');
  openPayouts('PayoutMethod');
  const choose = async (item: string) => {
    fireEvent.press(await screen.findByLabelText('Options of the payout account'));
    await press(item);
  };
  const returnFromStripe = async () => {
    await choose('Manage in Stripe');
    fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  };

  await returnFromStripe();
  await screen.findByText('Stripe account synced');
  // The first return read the account well. This one fails, and the earlier answer must not go on
  // being shown as synced.
  const reconnect = cutOff('userPayoutAccount');
  await returnFromStripe();
  await screen.findByText('Your payout account couldn’t be read.');
  expect(screen.queryByText('Stripe account synced')).toBeNull();
  reconnect();
  // Changed before the retry, so the retry succeeds but finds an account that is no longer
  // enabled.
  host.payoutEnabled = false;
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('USD, ****6789')).toBeNull());
  expect(screen.queryByText('Stripe account synced')).toBeNull();

  host.payoutEnabled = true;
  // Reads the account outside the screen, which brings the enabled account back without opening
  // the screen anew.
  await act(() => getUserPayoutAccount());
  await choose('Unlink Stripe account');
  // The request is refused: one alert appears, the sheet closes and the account stays enabled.
  marketplace.mishaps.set('updateUser', 'failure');
  await press('Unlink');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  await afterSheets(() => expect(screen.queryByText('Unlink')).toBeNull());
  expect(host.payoutEnabled).toBe(true);

  // This time the change takes effect but its answer doesn't arrive. The host must still be led
  // home, with the account disabled.
  marketplace.mishaps.set('updateUser', 'lost answer');
  await choose('Unlink Stripe account');
  const unlinkButton = await screen.findByText('Unlink');
  // Both presses happen within one `act`, so the second comes before the screen has been drawn
  // again.
  act(() => {
    fireEvent.press(unlinkButton);
    fireEvent.press(unlinkButton);
  });
  await afterSheets(() => expect(modeStack()).toEqual(['HostTabs']));
  expect(host.payoutEnabled).toBe(false);
});
