/*
 * Presses the card's button twice and compares what the identity sheet was handed each time. The
 * first sheet is cancelled and the second completed, so one run covers both the silent ending and
 * the announced one.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlashMessageProvider } from '@/flows/flash-messages/FlashMessageProvider';
import { presentIdentitySheet } from '@/platform/identity';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { HostVerifitationCard } from './HostVerifitationCard';

test('each opening of the identity sheet gets a check of its own', async () => {
  const { requests } = await openMarketplace('june.calloway@fennock.example');
  render(
    <FlashMessageProvider>
      <HostVerifitationCard />
    </FlashMessageProvider>,
    { wrapper: WithClient },
  );
  await waitFor(() => expect(requests).toHaveLength(2));
  // Only the next call answers FlowCanceled. The second falls back on the mock's own default,
  // which has to be FlowCompleted for the message to appear.
  const sheet = jest.mocked(presentIdentitySheet).mockResolvedValueOnce('FlowCanceled');
  const start = async (count: number) => {
    // The second press has to wait until the first run is over and the button is enabled again.
    await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
    fireEvent.press(screen.getByRole('button', { name: 'Get started' }));
    await waitFor(() => expect(sheet).toHaveBeenCalledTimes(count));
  };

  await start(1);
  expect(screen.queryByText('ID verification submitted!')).toBeNull();
  await start(2);
  await screen.findByText('ID verification submitted!');
  const [[first], [second]] = sheet.mock.calls as [[object], [object]];
  expect(first).toHaveProperty('ephemeralKeySecret', expect.stringContaining('ek_'));
  expect(second).not.toHaveProperty('ephemeralKeySecret', Reflect.get(first, 'ephemeralKeySecret'));
});
