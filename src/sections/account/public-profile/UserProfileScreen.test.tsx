/*
 * Runs the profile screen inside the whole app against a simulated marketplace: blocking and
 * unblocking, one's own profile, and failed loading. Failures are set through `mishaps` or
 * `cutOff` just before the step they should hit.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cutOff } from '../../../../tests/marketplace';
import { GUEST, HOST, open, openApp, shown } from '../../../../tests/app';

const openProfile = (id: string) => open('UserProfile', { user: { id } });
/**
 * Takes the last match because screens further back in the stack may hold a button of the same
 * name. It throws if there is none.
 */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

test('a blocked person shows nothing of theirs, and back leads past the screens before', async () => {
  const { marketplace } = await openApp(GUEST);
  open('SupportMenu');
  openProfile('2');
  await screen.findByText('Come visit my spots!');
  await screen.findByText('Reviews from guests');

  press('Block this user');
  // Set after the question is open, so that it hits the first confirmation; the second one below
  // has to succeed.
  marketplace.mishaps.set('blockUser', 'failure');
  press('Block user');
  // The button must be enabled again after the failure, or the second press would do nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Block user' })).toBeEnabled());
  press('Block user');
  await screen.findByText('Unblock this user');
  expect(marketplace.people[0]!.blockedUserIds).toEqual(['2']);
  expect(screen.queryByText('Come visit my spots!')).toBeNull();
  expect(screen.queryByText('Reviews from guests')).toBeNull();

  // Pressing is repeated until the routes match, as one press may come too early.
  await waitFor(() => {
    press('Back');
    expect(shown().slice(0, 2)).toEqual(['Guest', 'GuestTabs']);
  });
});

// Both rows expect the same end: even when the answer to the block is lost, the screen must show
// the person as blocked and the reservation as canceled.
test.each(['none', 'lost answer'] as const)(
  'a host’s block shows on the visit that it cancelled (answer: %s)',
  async (answer) => {
    const { marketplace } = await openApp(HOST);
    const params = { reservation: { id: '201' } };
    open('Host', { screen: 'Reservations', params: { screen: 'Reservation', params } });
    await screen.findByText('Confirmed reservation');
    press('Profile of Gina P.');
    fireEvent.press(await screen.findByText('Block this user'));
    marketplace.mishaps.set('blockUser', answer);
    press('Block user');
    await screen.findByText('Unblock this user');
    press('Back');
    await screen.findByText('Canceled reservation');
  },
);

// Waits for the heading of one's own profile first; otherwise the missing buttons would prove
// nothing.
test('nobody reports or blocks themselves', async () => {
  await openApp(GUEST);
  openProfile('1');
  await screen.findByText('Your verified information');
  expect(screen.queryByText('Report this user')).toBeNull();
  expect(screen.queryByText('Block this user')).toBeNull();
});

test('a profile that could not be loaded says so and can be asked for again', async () => {
  const { marketplace } = await openApp(GUEST);
  const connect = cutOff('getOtherUser');
  openProfile('2');
  await screen.findByText('This profile couldn’t be loaded.');
  connect();
  press('Try again');
  expect(await screen.findByText('Come visit my spots!')).toBeTruthy();

  // Here the user comes back as null, which must read as a failure too and not as an empty
  // profile.
  marketplace.mishaps.set('user', () => null);
  openProfile('3');
  await screen.findByText('This profile couldn’t be loaded.');
});
