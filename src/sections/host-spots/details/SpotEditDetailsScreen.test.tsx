import { fireEvent, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { open, openApp } from '../../../../tests/app';

test('a host changes one answer, and all others stay', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  const spot = marketplace.spots.find(({ id }) => id === '101')!;
  const told = {
    fencingDetail: 'Wood',
    describePrivateEntry: 'The side gate',
    describeDogsPresent: 'None',
    describeDomesticAnimalsPresent: 'Hens',
    describePeoplePresent: 'Few',
  };
  const before = structuredClone(Object.assign(spot, told));
  open('Host', { screen: 'SpotEdit', params: { screen: 'SpotDetails', params: { spot: { id: '101' } } } });
  const hazards = await screen.findByLabelText('Potential hazards');
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save changes' }));

  fireEvent.changeText(screen.getByLabelText('Access instructions*'), '  ');
  save();
  expect(showAlert).toHaveBeenCalledWith('Required fields', 'Please fill the required fields');
  expect(screen.getByText('This field is required.')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Access instructions*'), before.instructions ?? 'By the gate');
  fireEvent.changeText(hazards, 'A wood pile');
  save();
  await screen.findByText('Changes saved');
  expect(spot).toEqual({ ...before, hazards: 'A wood pile', updatedAt: spot.updatedAt });
});
