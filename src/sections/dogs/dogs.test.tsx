/*
 * Runs the app as a guest and adds, changes and removes dogs the way a user would, by pressing and
 * typing. `marketplace` plays the server: the tests prepare its dogs, and compare them afterwards
 * where the stored data matters. Its mishaps, and `cutOff`, disturb single operations by name, so
 * they have to be set up before the press that sets the operation off.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { imagePicker } from '@/platform/image-picker';
import { GUEST, open, openApp, shown } from '../../../tests/app';
import { cutOff } from '../../../tests/marketplace';

/**
 * Waits for the button to appear, so it can directly follow a step that opens a screen.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('a dog is added once, although its answer got lost and nobody could look', async () => {
  const { marketplace } = await openApp(GUEST);
  const names = () => marketplace.dogs.filter(({ ownerId }) => ownerId === '1').map(({ name }) => name);
  open('MyDogs');
  await press('Add');
  await press('Save and continue');
  await screen.findByText('This filed is required');
  fireEvent.changeText(screen.getByPlaceholderText('Input name'), 'Waffle');

  // The dog is created but the app doesn't hear of it. With 'GetUser' cut off as well, it can't
  // look up whether the dog is there, so it has to report an error.
  marketplace.mishaps.set('createDog', 'lost answer');
  const connect = cutOff('GetUser');
  await press('Save and continue');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  connect();
  // A press on a disabled button does nothing, so the second attempt has to wait until the first
  // is over.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save and continue' })).toBeEnabled());
  await press('Save and continue');
  await screen.findByText('Waffle');
  // One 'Waffle' after three presses: without a name, with the lost answer, and after the
  // connection was back.
  expect(names()).toEqual(['Biscuit', 'Mochi', 'Waffle']);
});

test('a change survives what is saved beside it, and goes out with all the rest', async () => {
  const { marketplace } = await openApp(GUEST);
  const dog = marketplace.dogs[0]!;
  // Two files, so that removing one also shows that the other is left alone.
  dog.files = ['rabies.png', 'dhpp.png'].map((name, index) => ({
    id: String(index),
    uploadedFile: `https://files.example/${name}`,
    createdAt: dog.birthAt!,
  }));
  // A deep copy, because the dog in `marketplace` may be changed in place and would then be
  // compared with itself.
  const before = structuredClone(dog);
  open('MyDogs');
  fireEvent.press(await screen.findByText('Biscuit'));
  fireEvent.changeText(await screen.findByPlaceholderText('Elvis'), 'Cookie');

  const photo = { uri: 'file:///biscuit.jpg', type: 'image/jpeg', width: 1, height: 1 };
  jest.mocked(imagePicker.launchImageLibrary).mockResolvedValueOnce([photo]);
  // The upload of the photo has to fail here, and the name typed before must outlive that.
  cutOff('signedUrl');
  fireEvent.press(screen.getByRole('tab', { name: 'Photos' }));
  await press('Add more photos');
  fireEvent.press(await screen.findByText('Gallery'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'Network request failed'));

  fireEvent.press(screen.getByRole('tab', { name: 'Health info' }));
  // The operation 'dog' fails until `mend` is called. The first removal meets that failure; the
  // second, after it, must take the file off the screen.
  const mend = marketplace.mishaps.keep('dog', 'failure');
  await press('Remove rabies.png');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled());
  mend();
  await press('Remove rabies.png');
  await waitFor(() => expect(screen.queryByText('rabies.png')).toBeNull());
  await press('Save changes');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'MyDogs']));
  await screen.findByText('Cookie');
  // Compares the whole record, so a change to any field not named here fails the test. Of the
  // files only the second, dhpp.png, is left.
  expect(marketplace.dogs[0]).toEqual({
    ...before,
    name: 'Cookie',
    playstyleComment: '',
    reactiveComment: '',
    files: [before.files[1]],
  });
});

test('a dog can be called by a blank, but not by nothing', async () => {
  const { marketplace } = await openApp(GUEST);
  open('MyDogs');
  fireEvent.press(await screen.findByText('Biscuit'));
  const name = await screen.findByPlaceholderText('Elvis');
  fireEvent.changeText(name, '');
  await press('Save changes');
  await screen.findByText('This filed is required');
  // The form refuses '' but takes ' ', which has to be stored untrimmed.
  fireEvent.changeText(name, ' ');
  await press('Save changes');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'MyDogs']));
  expect(marketplace.dogs[0]?.name).toBe(' ');
});

test('a removed dog is gone, also when the answer got lost or told of a second request', async () => {
  const { marketplace } = await openApp(GUEST);
  open('MyDogs');
  // One mishap for each round of the loop below: the first deletion loses its answer, the second
  // is sent twice.
  marketplace.mishaps.set('deleteDog', 'lost answer', 'sent twice');
  for (const dog of ['Mochi', 'Biscuit']) {
    fireEvent.press(await screen.findByText(dog));
    await press(' Remove this dog');
    await press('Remove');
    await waitFor(() => expect(shown()).toEqual(['Guest', 'MyDogs']));
    await waitFor(() => expect(screen.queryByText(dog)).toBeNull());
    expect(marketplace.dogs.some(({ name }) => name === dog)).toBe(false);
  }
  // Neither mishap may reach the user as an error, since the dog is gone in both cases.
  expect(showAlert).not.toHaveBeenCalled();
});

// Each row names a mutation and the buttons that lead to it; removing needs a second press to
// confirm.
test.each([
  ['updateDog', ['Save changes']],
  ['deleteDog', [' Remove this dog', 'Remove']],
])('%s leaves no editor beneath what a link has opened meanwhile', async (mutation, buttons) => {
  const { marketplace } = await openApp(GUEST);
  open('MyDogs');
  fireEvent.press(await screen.findByText('Biscuit'));
  // Opens the other screen while the request is under way, before the mutation is carried out. The
  // editor is then no longer on top when the answer arrives.
  marketplace.mishaps.set(mutation, (work) => {
    open('Guest', { screen: 'GuestProfile' });
    return work();
  });
  for (const button of buttons) await press(button);
  await screen.findByText('Changes saved');
  expect(shown()).toEqual(['Guest', 'GuestProfile']);
  // Going back must lead straight to the list, without the editor of a dog that is saved or gone.
  act(() => navigationRef.goBack());
  expect(shown()).toEqual(['Guest', 'MyDogs']);
});
