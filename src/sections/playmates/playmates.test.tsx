/*
 * Drives the whole app as a guest and checks both what it shows and what the `marketplace` behind
 * it holds afterwards. Each test first cuts down the dogs and then opens the matching screen;
 * `mishaps` makes chosen operations fail or wait. The helpers wait for what they press, so the
 * steps can follow each other across screens.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { refetch } from '@/data/client/refetch';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { focusedParams, GUEST, open, openApp, shown } from '../../../tests/app';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Looks for the option inside its own picker, as the same label may stand in several. More than
 * one node can carry the label, so the first is taken.
 */
const choose = (picker: string, option: string) => {
  const list = screen.getByRole('combobox', { name: picker });
  fireEvent.press(list.findAll(({ props }) => props['aria-label'] === option)[0]!);
};

/**
 * Waiting for the heading makes sure that the like goes to the named dog and not to the card
 * before it.
 */
const like = async (name: string) => {
  await screen.findByRole('heading', { name });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Like' })).toBeEnabled());
  await press('Like');
};

test('a dog whose profile could not be saved gets it with the next press, and stays one dog', async () => {
  const { marketplace } = await openApp(GUEST);
  // Takes away the guest's own two dogs. The app has already loaded the user, so it has to fetch
  // it again to notice.
  marketplace.dogs.splice(0, 2);
  await act(() => refetch(['GetUser']));
  const dogs = () => marketplace.dogs.filter(({ ownerId }) => ownerId === '1');
  open('GuestTabs', { screen: 'Playmates', params: { screen: 'PlaymatesMatching' } });
  await press('Continue');
  fireEvent.changeText(await screen.findByPlaceholderText('Input name'), 'Waffle');
  fireEvent.changeText(screen.getByPlaceholderText(/^Channel/), 'Woof.');
  choose('Socialization level', 'Basic');
  choose('Energy level', 'High');
  choose('Training level', 'None');
  await press('Next');
  // Only the question about neutering is still open, so just one field complains.
  expect(screen.getAllByText('This field is required')).toHaveLength(1);
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));

  // The dog is made but its details fail, so the second press must send the details alone.
  marketplace.mishaps.set('updateDog', 'failure');
  await press('Next');
  await screen.findByText('Something went wrong. Please try again.');
  await press('Next');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'PlaymatesOnboarding', 'AddDogPhotos']));
  // An array in `toMatchObject` has to match in length too, so a second dog would fail this.
  expect(dogs()).toMatchObject([
    { name: 'Waffle', neutered: false, energyLevel: 'high', trainingLevel: 'none' },
  ]);
});

test('a dog whose like failed comes up again, and the pack ends with the last answer only', async () => {
  const { marketplace } = await openApp(GUEST);
  // Two of the guest's own, and two others.
  marketplace.dogs.splice(4);
  marketplace.mishaps.set('playmates', 'failure');
  marketplace.mishaps.set('swipeRight', 'failure');
  open('GuestTabs', { screen: 'Playmates', params: { screen: 'PlaymatesMatching' } });
  await press('Try again');

  // The failed like puts Juno behind Clover, so the cards come as Juno, Clover, Juno.
  await like('Juno');
  await like('Clover');
  expect(screen.queryByText('End of the pack')).toBeNull();
  await like('Juno');
  await screen.findByText('End of the pack');
  // One alert is for the failed page, the other for the failed like.
  expect(showAlert).toHaveBeenCalledTimes(2);
  await waitFor(() => expect(marketplace.dogs[0]!.swipes).toEqual({ 3: true, 4: true }));
});

test('two matches show one after the other, each with its own owner to write to', async () => {
  const { marketplace } = await openApp(GUEST);
  const { dogs, mishaps } = marketplace;
  dogs.splice(4);
  const [biscuit, , juno, clover] = dogs;
  // Both have liked Biscuit beforehand, so each like from the guest makes a match.
  for (const playmate of [juno!, clover!]) playmate.swipes[biscuit!.id] = true;
  let answer = (): void => undefined;
  // A promise runs its function at once, so `answer` is already the real `resolve` when the test
  // calls it. Until then both likes are held back, and the two matches come in together.
  const bothLiked = new Promise<void>((resolve) => (answer = resolve));
  mishaps.keep('swipeRight', (work) => bothLiked.then(work));
  open('GuestTabs', { screen: 'Playmates', params: { screen: 'PlaymatesMatching' } });
  await like('Juno');
  await like('Clover');
  answer();

  await screen.findByText('View Juno’s profile');
  await press('Send a message');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SingleChat']));
  expect(focusedParams()).toMatchObject({ chat_member_id: juno!.ownerId });
  // Clover's match must not cover the chat with Juno's owner; it shows only after going back.
  expect(screen.queryByText('It’s a match!')).toBeNull();
  act(() => navigationRef.goBack());
  await screen.findByText('View Clover’s profile');
});
