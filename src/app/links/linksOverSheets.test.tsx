/*
 * Opens a guest's reservation with its payment sheet showing, then follows a link or a push
 * message to the payments page and expects both the page to change and the sheet to be gone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { links } from '@/platform/links';
import { GUEST, open, openApp, shown } from '../../../tests/app';
import { triggerNotificationEvent } from '../push/notifications';

test.each([
  ['link', () => jest.mocked(links.subscribe).mock.calls[0]![0]('fennock://payments')],
  [
    'push message',
    () => triggerNotificationEvent('notification-opened', { id: '1', data: { type: 'payments' } }),
  ],
])('a tapped %s opens its page, and no sheet covers it', async (_, tap) => {
  await openApp(GUEST);
  open('Guest', { screen: 'GuestReservationLoader', params: { reservation: { id: '201' } } });
  fireEvent.press(await screen.findByRole('button', { name: 'Payment info' }));
  await screen.findByText(/^List price/);
  act(tap);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'Payments', 'Payments']));
  // "hidden" also finds text kept out of the accessibility tree, so a sheet left mounted out of
  // sight fails too.
  expect(screen.queryByText(/^List price/, { hidden: true })).toBeNull();
});
