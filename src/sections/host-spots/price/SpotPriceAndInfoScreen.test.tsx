/*
 * Drives the price form through the whole app against a mock marketplace, and compares the stored
 * spot and the requests with what the host typed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { open, openApp } from '../../../../tests/app';

test('a host changes the price that guests pay, and a refusal keeps what was typed', async () => {
  const { marketplace, requests } = await openApp('host@fennock.example');
  const spot = marketplace.spots.find(({ id }) => id === '101')!;
  open('Host', {
    screen: 'SpotEdit',
    params: { screen: 'SpotPriceAndInfo', params: { spot: { id: '101' } } },
  });
  // A dollar sign and a decimal comma: '$14,5' has to arrive as 14.5.
  fireEvent.changeText(await screen.findByLabelText('Price'), '$14,5');
  marketplace.mishaps.set('updateSpot', 'failure');
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save changes' }));
  save();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  // Nothing is typed again in between, so this press sends the text that outlived the refusal.
  save();
  await screen.findByText('Changes saved');
  expect(spot.price).toBe(14.5);
  const { title, description, offerRoamcard } = spot;
  // The untouched fields go along with their stored values, and the price goes as manualPrice.
  expect(requests.filter(({ name }) => name === 'updateSpot').at(-1)?.variables).toEqual({
    id: '101',
    manualPrice: 14.5,
    title,
    description,
    offerRoamcard,
  });
});

test('what the host has told on another device isn’t overwritten by what this one remembers', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  const spot = marketplace.spots.find(({ id }) => id === '101')!;
  open('Host', {
    screen: 'SpotEdit',
    params: { screen: 'SpotEditDashboard', params: { spot: { id: '101' } } },
  });
  const row = await screen.findByText('Pricing and info');
  // Changed after the dashboard has shown the spot, so a form filled from that older copy would
  // send the old title back.
  spot.title = 'Told elsewhere';
  fireEvent.press(row);
  fireEvent.changeText(await screen.findByLabelText('Price'), '19');
  // The message has to come after a single press although the answer is lost.
  marketplace.mishaps.set('updateSpot', 'lost answer');
  fireEvent.press(screen.getByRole('button', { name: 'Save changes' }));
  await screen.findByText('Changes saved');
  expect(spot).toMatchObject({ price: 19, title: 'Told elsewhere' });
  expect(await screen.findByText('Told elsewhere')).toBeOnTheScreen();
});
