/*
 * Walks through the completion of a spot in the opened app: fence, size, photos, then the
 * dashboard. Going back on the way checks that answers outlive their step, and the end checks that
 * the last updateSpot request carries the final ones.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { modeStack, open, openApp } from '../../../../tests/app';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the answers of the steps are sent with the last one, and lead to the dashboard', async () => {
  const { requests } = await openApp('host@fennock.example');
  open('Host', {
    screen: 'SpotCreate',
    params: { screen: 'AddSpotStepper', params: { spot: { id: '102' } } },
  });
  await screen.findByText('Is your spot fenced?');
  press('It’s not fenced');
  await screen.findByText('How large is your spot?');
  press('Back');
  // The earlier answer is marked by its disabled button, so the test picks another one to go on.
  expect(await screen.findByRole('button', { name: 'It’s not fenced' })).toBeDisabled();
  press('It’s partially fenced');
  await screen.findByText('How large is your spot?');

  press('Custom size');
  // The comma is read as a decimal sign: the field shows 2.5 when it is opened again below.
  fireEvent.changeText(screen.getByLabelText('Spot size in acres'), '2,5');
  press('Continue');
  await screen.findByText('What does your spot look like?');
  press('Back');
  await screen.findByText('How large is your spot?');
  press('Custom size');
  expect(screen.getByLabelText('Spot size in acres')).toHaveDisplayValue('2.5');
  // This clears the 2.5, hence the size of null in the request at the end.
  press('Back to sizes...');

  press('I’m not sure...');
  await screen.findByText('What does your spot look like?');
  press('I’ll do this later');
  expect(await screen.findByText('Pricing and info')).toBeOnTheScreen();
  expect(modeStack()).toEqual(['HostTabs', 'SpotEdit']);
  expect(requests.findLast(({ name }) => name === 'updateSpot')?.variables).toEqual({
    id: '102',
    enclosureType: 'partially_fenced',
    size: null,
  });
});
