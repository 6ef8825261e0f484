/*
 * Follows one host through a failed load, a new custom amenity, a refused save and a successful
 * one. The order matters: the entered amenity has to survive the refusal, because the second save
 * is pressed without typing it again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { cutOff } from '../../../../tests/marketplace';
import { open, openApp } from '../../../../tests/app';

const press = (name: string, role: 'button' | 'checkbox' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

test('a save keeps what the spot had, and a refusal isn’t told as saved', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  const spot = marketplace.spots.find(({ id }) => id === '101')!;
  // A copy, because the save may change the list itself, and a shared reference would then change
  // along with it.
  const before = [...spot.venueAmenities];
  const connect = cutOff('spotAmenities');
  open('Host', { screen: 'SpotEdit', params: { screen: 'SpotAmenities', params: { spot: { id: '101' } } } });
  // Opened now, the category would be empty, and be saved so.
  await screen.findByText('The amenities couldn’t be loaded.');
  // No category row may appear while the spot's own lists are cut off.
  expect(screen.queryByText('Venue')).toBeNull();
  connect();
  press('Try again');
  fireEvent.press(await screen.findByText('Venue'));

  fireEvent.press(await screen.findByRole('button', { name: 'Add' }));
  fireEvent.changeText(await screen.findByLabelText('Amenity name'), 'Hammock');
  press('Add amenity');
  expect(await screen.findByText('Custom')).toBeTruthy();
  marketplace.mishaps.set('updateSpot', 'failure');
  press('Save changes');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('', expect.any(String)));
  // The screen must still be open and unsaved here, since the next step presses the same button.
  expect(screen.queryByText('Changes saved')).toBeNull();

  press('Save changes');
  await screen.findByText('Changes saved');
  expect(spot.venueAmenities).toEqual([...before, 'Hammock']);
  // Back in the list the count has to be fresh: with 3 amenities before, the row reads "4 added".
  expect(await screen.findByText(`${before.length + 1} added`)).toBeTruthy();
});
