/*
 * Checks that a press on the invite line recovers from a failed link request.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { share } from '@/platform/sharing';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { InviteLine } from './InviteLine';

test('the link of an invitation that couldn’t be loaded is asked for again, and shared, with a press', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // Two failures in a row, so that the first load and the retry made by a press can both fail.
  marketplace.mishaps.set('reservation', 'failure', 'failure');
  render(<InviteLine reservation={{ id: '201' }} />, { wrapper: WithClient });
  const press = () => fireEvent.press(screen.getByText('Invite people'));
  // The press is repeated inside the wait, because the line ignores presses while its link is
  // loading.
  await waitFor(() => {
    press();
    expect(showAlert).toHaveBeenCalledWith('Error', 'Something went wrong. Please try again.');
  });
  press();
  await waitFor(() => expect(share).toHaveBeenCalledWith({ text: expect.stringMatching(/^https:/) }));
});
