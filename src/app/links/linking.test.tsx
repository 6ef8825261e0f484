/*
 * Checks where links and push messages lead, with the app running and with the server out of
 * reach. The tests render the app against a test marketplace, tap a link or send a notification
 * event, and compare the names of the screens shown. For the offline cases the `GetUser` operation
 * is cut off first and reconnected midway, which shows that a waiting link isn't lost.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { storeSession } from '@/data/client/session/storedSession';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { followLink, GUEST, modeStack, open, openApp, shown } from '../../../tests/app';
import { cutOff, openMarketplace } from '../../../tests/marketplace';
import { App } from '../App';
import { triggerNotificationEvent } from '../push/notifications';

/**
 * Each row pairs a name for the test title with a function, so the tap happens when the test calls
 * it and not when the table is built. Both have to end on the same page.
 */
const TAPS = [
  ['link', () => followLink('fennock://payments')],
  [
    'push message',
    () => triggerNotificationEvent('notification-opened', { id: '1', data: { type: 'payments' } }),
  ],
] as const;

test.each(TAPS)('a tapped %s opens its page, and no sheet covers it', async (_, tap) => {
  await openApp(GUEST);
  open('Guest', { screen: 'GuestReservationLoader', params: { reservation: { id: '201' } } });
  fireEvent.press(await screen.findByRole('button', { name: 'Payment info' }));
  await screen.findByText(/^List price/);
  act(tap);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Payments', 'Payments']));
  // Searching hidden elements as well proves that the sheet is gone from the tree, not merely
  // covered by the new page.
  expect(screen.queryByText(/^List price/, { hidden: true })).toBeNull();
});

test('of two links the one tapped last shows, whichever page is ready first', async () => {
  await openApp(GUEST);
  open('Guest', { screen: 'GuestReservationLoader', params: { reservation: { id: '201' } } });
  fireEvent.press(await screen.findByRole('button', { name: 'Payment info' }));
  await screen.findByText(/^List price/);
  // Both taps share one `act`, so the second link arrives before the first has had time to load
  // its visit.
  act(() => {
    followLink('fennock://visit/202');
    followLink('fennock://payments');
  });
  await waitFor(() => expect(modeStack().at(-1)).toBe('Payments'));
  // The visit is read by then, and its page has taken its loader's place.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  // The same check as above, repeated after the wait: a visit that is ready late must not push
  // itself over the payments.
  expect(modeStack().at(-1)).toBe('Payments');
});

describe('without a network', () => {
  /** The app starts with a session, and knows nobody yet. */
  const openCutOff = async () => {
    // The order matters: the session and the cut have to be in place before the app renders, or
    // its first request would go through.
    await openMarketplace(GUEST);
    await storeSession({ userToken: 'token', userUuid: GUEST });
    const reconnect = cutOff('GetUser');
    render(<App />);
    await screen.findByText(/^We could not reach/);
    // Handed back instead of run, so that a test can act while the app is cut off. It reconnects
    // before pressing, as the retry would fail again otherwise.
    return () => {
      reconnect();
      fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    };
  };

  test.each(TAPS)(
    'a tapped %s opens over the first screen once the app has reached the server',
    async (_, tap) => {
      const reachServer = await openCutOff();
      // No mode shows yet, so the link has to be held until the server is reached. `GuestTabs`
      // beneath `Payments` at the end shows that going back still leads somewhere.
      act(tap);
      reachServer();
      await waitFor(() => expect(shown()).toEqual(['Guest', 'Payments', 'Payments']));
      expect(modeStack()).toEqual(['GuestTabs', 'Payments']);
    },
  );

  test('the link that opened the app is followed once it has reached the server', async () => {
    // Where that one leads depends on the guest.
    jest.mocked(links.initial).mockResolvedValue('http://localhost:4000/listings?filters.distance=5');
    // Plays the system's part once: an address the app asks to open comes back to it as a tapped
    // link.
    jest.mocked(links.open).mockImplementationOnce(async (address) => followLink(address));
    const reachServer = await openCutOff();
    // From here on a read finds no opening link, so the listings below have to come from the one
    // read while the app was cut off.
    jest.mocked(links.initial).mockResolvedValue(undefined);
    reachServer();
    await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'ExploreSpots']));
  });

  test('a link is followed at the next try', async () => {
    await openApp(GUEST);
    const reconnect = cutOff('GetUser');
    act(() => followLink('http://localhost:4000/playmates/4'));
    await waitFor(() => expect(showAlert).toHaveBeenCalled());
    reconnect();
    // The third argument of the alert is its list of buttons, with Cancel first; the pattern skips
    // that one. Pressing the other looks up the same link anew, now with a connection.
    const [, tryAgain] = jest.mocked(showAlert).mock.calls[0]![2]!;
    act(() => tryAgain?.onPress?.());
    await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Playmates', 'PlaymatesMatching']));
  });
});
