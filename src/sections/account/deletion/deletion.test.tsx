/*
 * Plays a deletion whose success is hidden by a refusal, and expects the person to end up as a
 * guest without being shown an error.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { RefusedError } from '../../../../server/refusal';
import { GUEST, modeStack, open, openApp } from '../../../../tests/app';

test('an account is deleted once, also when the device asks a second time, for an account that is gone', async () => {
  const { marketplace } = await openApp(GUEST);
  open('DeleteProfile');
  fireEvent.press(await screen.findByRole('button', { name: 'Proceed with deletion' }));
  // The real work runs before the throw, so the account is gone when the refusal arrives. The hook
  // then has to learn from the ended session that the deletion succeeded.
  marketplace.mishaps.set('deleteUser', async (work) => {
    await work();
    throw new RefusedError('You need to sign in first.');
  });
  fireEvent.press(await screen.findByRole('button', { name: 'Yes, delete my account' }));
  await waitFor(() => expect(modeStack()).toEqual(['GuestTabs']));
  expect(screen.queryByText(/You have been signed out/)).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
});
