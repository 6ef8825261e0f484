/*
 * Checks the two saved switches in the running app: one whose save fails and then works, and one
 * whose position is the opposite of the stored value.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { GUEST, open, openApp } from '../../../../tests/app';

test('a switch that could not be saved goes back and says so', async () => {
  const { marketplace } = await openApp(GUEST);
  open('NotificationSettings');
  const reminders = await screen.findByRole('switch', { name: 'Booking reminders' });
  // The failure is used up by one request, so the second press below gets through.
  marketplace.mishaps.set('updateUser', 'failure');
  fireEvent(reminders, 'valueChange', false);
  // Read without waiting, because the switch has to move before the answer arrives.
  expect(reminders).not.toBeChecked();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  // The next press has to wait for this: useSavedSwitch drops a press while a save is still
  // running.
  await waitFor(() => expect(reminders).toBeChecked());

  fireEvent(reminders, 'valueChange', false);
  await waitFor(() => expect(marketplace.people[0]!.bookingReminders).toBe(false));
  expect(reminders).not.toBeChecked();
});

test('the switch for video invitations turns them off when it is on', async () => {
  const { marketplace } = await openApp(GUEST);
  open('Modals', { screen: 'SocialMediaPromotion' });
  const off = await screen.findByRole('switch', { name: 'Turn off these notifications' });
  expect(off).not.toBeChecked();
  fireEvent(off, 'valueChange', true);
  await screen.findByText('Notifications turned off successfully');
  expect(marketplace.people[0]!.visitVideoPrompt).toBe(false);
});
