/*
 * Presses the tile's button against a test marketplace and checks what the tile shows once the
 * host's side has answered or refused.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { PhotoTile } from './PhotoTile';

const press = async (spotId: string) => {
  const opened = await openMarketplace('guest@fennock.example');
  render(<PhotoTile width={300} height={200} spot={{ id: spotId }} />, { wrapper: WithClient });
  fireEvent.press(screen.getByText('Request more photos'));
  return opened;
};

test('a request reaches the host before it counts as sent', async () => {
  const { marketplace } = await press('101');
  // Read straight after the press, before any answer: a tile that showed success early would fail
  // here.
  expect(screen.queryByText('Request sent!')).toBeNull();
  await screen.findByText('Request sent!');
  expect(marketplace.messages.filter(({ body }) => body.includes('more photos'))).toHaveLength(1);
});

test('a refused request leaves the button for another try', async () => {
  const { requests } = await press('no such spot');
  // Waits until the button is no longer busy, so the refusal is in before anything is counted.
  const button = await screen.findByRole('button', { busy: false });
  expect(requests).toHaveLength(1);
  expect(button).toBeEnabled();
});
