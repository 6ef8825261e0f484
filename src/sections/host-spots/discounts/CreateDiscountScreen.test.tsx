import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { open, openApp } from '../../../../tests/app';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a code that was made although its answer got lost is listed', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  const spot = marketplace.spots.find(({ id }) => id === '102')!;
  open('Host', { screen: 'SpotEdit', params: { screen: 'SpotDiscount', params: { spot: { id: '102' } } } });
  await screen.findByText('No discount codes yet');
  press('Create discount code');
  fireEvent.changeText(await screen.findByPlaceholderText(/^E\.g\./), 'WOOF');
  fireEvent.changeText(screen.getByLabelText('Discount value'), '3');
  marketplace.mishaps.set('createDiscount', 'lost answer');
  press('Save discount code');
  expect(await screen.findByText('$3 off')).toBeOnTheScreen();
  await waitFor(() => expect(spot.discounts).toHaveLength(1));
});
