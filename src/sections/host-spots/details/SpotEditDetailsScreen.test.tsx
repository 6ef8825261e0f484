/*
 * Opens the details form of one spot in the whole app and checks what a save writes to the
 * server's record. openDetails fills the record, takes a copy of it and waits until the form is
 * there. Each test then edits fields, presses save and compares the record with that copy, which
 * shows changes that were not asked for as well as those that were.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { open, openApp } from '../../../../tests/app';
import { answerPlaces, choosePlace } from '../../../../tests/places';

const openDetails = async () => {
  const { marketplace } = await openApp('host@fennock.example');
  answerPlaces(marketplace);
  const spot = marketplace.spots.find(({ id }) => id === '101')!;
  // With these texts filled in, the field that the first test empties is the one answer that is
  // missing.
  const told = {
    fencingDetail: 'Wood',
    describePrivateEntry: 'The side gate',
    describeDogsPresent: 'None',
    describeDomesticAnimalsPresent: 'Hens',
    describePeoplePresent: 'Few',
  };
  // Object.assign returns the server's own record, now with the texts. The deep copy keeps its
  // state from before the save, as later writes change the record in place.
  const before = structuredClone(Object.assign(spot, told));
  open('Host', { screen: 'SpotEdit', params: { screen: 'SpotDetails', params: { spot: { id: '101' } } } });
  const hazards = await screen.findByLabelText('Potential hazards');
  return { spot, before, hazards };
};

const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save changes' }));

test('a host changes two answers, one of them without its tick, and all others stay', async () => {
  const { spot, before, hazards } = await openDetails();
  // Blanks alone have to count as no answer.
  fireEvent.changeText(screen.getByLabelText('Access instructions*'), '  ');
  save();
  expect(showAlert).toHaveBeenCalledWith('Required fields', 'Please fill the required fields');
  // getByText fails on more than one match, so this also shows that no second field is marked.
  expect(screen.getByText('This field is required.')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Access instructions*'), before.instructions ?? 'By the gate');
  fireEvent.changeText(hazards, 'A wood pile');
  fireEvent.press(screen.getByRole('option', { name: 'Other' }));
  // The typed type is not confirmed with its tick, and the save has to take it all the same.
  fireEvent.changeText(screen.getByPlaceholderText('Type something'), 'Bamboo');
  save();
  await screen.findByText('Changes saved');
  // The whole record is compared, so a field changed by accident would fail. The time of the
  // update is taken from the result, since the save may set it anew.
  expect(spot).toEqual({
    ...before,
    hazards: 'A wood pile',
    fencingTypes: [...before.fencingTypes, 'Bamboo'],
    updatedAt: spot.updatedAt,
  });
});

test('with an address that is typed and not chosen nothing is saved', async () => {
  const { spot, before, hazards } = await openDetails();
  fireEvent.changeText(hazards, 'A wood pile');
  fireEvent.changeText(screen.getByPlaceholderText('Search your address'), '1200 Pine St');
  save();
  expect(showAlert).toHaveBeenCalledWith(
    'Error',
    'The address could not be looked up. Please choose it again.',
  );
  // A refused save must leave the button usable.
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled();
  // The edited hazards are held back as well, not just the address.
  expect(spot).toEqual(before);

  await choosePlace('Search your address', '1200 pine', /^1200 Pine St/);
  // Choosing a suggestion starts a look-up, so the save waits until the button is enabled.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled());
  save();
  await screen.findByText('Changes saved');
  expect(spot).toMatchObject({ street: 'Pine St, 1200', hazards: 'A wood pile' });
});
