/*
 * Runs the discount screens inside the whole app: once to pick today as the last day, and once to
 * create and expire a code while the answers to both requests get lost. The second test follows
 * the host from the list to the form and back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { dayjs } from '@/data/rules/dayjs';
import { open, openApp } from '../../../../tests/app';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a new code can end today', async () => {
  await openApp('host@fennock.example');
  const params = { spot: { id: '102' } };
  open('Host', { screen: 'SpotEdit', params: { screen: 'CreateDiscount', params } });
  fireEvent.press(await screen.findByText('Select a date'));
  // The day's button is found by its weekday, day and month, such as "Wednesday 10 March".
  fireEvent.press(await screen.findByRole('button', { name: new RegExp(dayjs().format('dddd D MMMM')) }));
  expect(screen.getByText(dayjs().format('YYYY-MM-DD'))).toBeOnTheScreen();
});

test('the list tells what became of a code whose answer got lost', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  const spot = marketplace.spots.find(({ id }) => id === '102')!;
  open('Host', { screen: 'SpotEdit', params: { screen: 'SpotDiscount', params: { spot: { id: '102' } } } });
  await screen.findByText('No discount codes yet');
  press('Create discount code');
  fireEvent.changeText(await screen.findByPlaceholderText(/^E\.g\./), 'WOOF');
  fireEvent.changeText(screen.getByLabelText('Discount value'), '3');
  // Set just before the press, so that it hits this request.
  marketplace.mishaps.set('createDiscount', 'lost answer');
  press('Save discount code');
  expect(await screen.findByText('$3 off')).toBeOnTheScreen();
  // One code and no second one, although the answer to the request never arrived.
  expect(spot.discounts).toHaveLength(1);

  press('Edit WOOF, $3 off');
  await screen.findByText('Expire discount code');
  marketplace.mishaps.set('updateDiscount', 'lost answer');
  press('Expire discount code');
  expect(await screen.findByText('Discount code expired successfully')).toBeOnTheScreen();
  // The list has switched to its "Expired" tab by itself, which is why the code still shows; the
  // next press goes back to "Active", where it is gone.
  expect(await screen.findByText('$3 off')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', { name: 'Active' }));
  expect(screen.getByText('No discount codes yet')).toBeOnTheScreen();
});
