/*
 * Saves the preferences three times while calls fail or lose their answers, and checks that each
 * new attempt sends just what has not arrived yet.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { find } from '../../../../server/refusal';
import { open, openApp } from '../../../../tests/app';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('after half a save, what arrived is known and the rest still waits', async () => {
  const { marketplace, requests } = await openApp('host@fennock.example');
  const spot = find(marketplace.spots, '102');
  // Set before the screen opens, so that it loads these two contacts.
  spot.contacts = [
    { id: '1', contact: 'old@example.com' },
    { id: '2', contact: 'removed@example.com' },
  ];
  open('Host', {
    screen: 'SpotEdit',
    params: { screen: 'SpotPreferences', params: { spot: { id: '102' } } },
  });
  const field = await screen.findByLabelText('Email or phone number');
  press('Remove removed@example.com');
  // Has no ending after the domain name, so the save stops at the field's error.
  fireEvent.changeText(field, 'new@example');
  press('Save changes');
  await screen.findByText('Please enter a valid email or phone number');
  // Typed, but not added.
  fireEvent.changeText(field, 'new@example.com');

  marketplace.mishaps.set('removeContact', 'lost answer');
  // Mishaps go by "createContact", while the request is recorded as "addContact". The first
  // attempt fails and is repeated; the second is carried out although its answer is lost, so the
  // third save doesn't send it again.
  marketplace.mishaps.set('createContact', 'failure', 'lost answer');
  marketplace.mishaps.set('updateSpot', 'failure', 'lost answer');
  // Keeps the names of the changing requests and drops the reads between them.
  const sent = () => requests.map(({ name }) => name).filter((name) => /Contact|updateSpot/.test(name ?? ''));
  press('Save changes');
  await waitFor(() => expect(sent()).toEqual(['removeContact', 'addContact']));
  await screen.findByText('Error');
  press('Save changes');
  await waitFor(() => expect(sent().slice(2)).toEqual(['addContact', 'updateSpot']));
  await screen.findByText('Error');
  press('Save changes');
  await screen.findByText('Changes saved');
  expect(sent().slice(4)).toEqual(['updateSpot']);
  // One new contact, although adding it was sent twice.
  expect(spot.contacts.map(({ contact }) => contact)).toEqual(['old@example.com', 'new@example.com']);
});
