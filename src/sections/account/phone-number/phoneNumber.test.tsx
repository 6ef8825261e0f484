/*
 * Checks the guest's sheet and the host's page, which treat a refused number differently: the
 * sheet drops the message at the next edit, the page keeps it until the next save. Both store the
 * number as unconfirmed and with the country digit, so 2133734253 becomes 12133734253.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GUEST, open, openApp } from '../../../../tests/app';

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Phone number'), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the sheet takes a valid number alone, and with it the card that asks for one goes', async () => {
  const { marketplace } = await openApp(GUEST);
  open('Modals', { screen: 'AddPhoneNumber' });
  await screen.findByLabelText('Phone number');
  // Nothing has been typed yet, so this shows that the default value is refused.
  press('Save');
  expect(screen.getByText('Phone number is invalid')).toBeTruthy();
  // The message goes because of the edit; 213 is not a valid number either.
  type('213');
  expect(screen.queryByText('Phone number is invalid')).toBeNull();

  type('2133734253');
  marketplace.mishaps.set('updateUser', 'failure');
  press('Save');
  await screen.findByText('Unable to save phone number');
  // Pressed again without typing, since the sheet has kept the number after the failure.
  press('Save');
  await waitFor(() => expect(screen.queryByLabelText('Phone number')).toBeNull());
  expect(marketplace.people[0]).toMatchObject({
    unconfirmedPhoneNumber: '12133734253',
    bannerStatuses: { showGuestBannerPhoneNumber: false },
  });
});

test('on the host’s page a fault stays until the next try', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  open('Host', { screen: 'AddPhoneNumber' });
  await screen.findByLabelText('Phone number');
  // An empty field is reported at once, without a save.
  type('');
  expect(screen.getByText('This field is required')).toBeTruthy();
  type('213');
  expect(screen.queryByText('Phone number is invalid')).toBeNull();
  press('Save changes');
  type('2133734253');
  expect(screen.getByText('Phone number is invalid')).toBeTruthy();
  press('Save changes');
  await screen.findByText('Thank you for your update');
  expect(marketplace.people[1]!.unconfirmedPhoneNumber).toBe('12133734253');
});
