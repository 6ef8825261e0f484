/*
 * Plays a host's way through the publish screen, from the draft that is made on opening to the
 * live spot, in the whole app against a mock marketplace. The tests share one host and read the
 * marketplace's records directly, so they see what is stored and not just what is drawn. Failures
 * are planted with `mishaps`, `cutOff` or a rejected place look-up before the step that should
 * meet them.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { Records } from '../../../../server/records';
import { cutOff } from '../../../../tests/marketplace';
import { modeStack, open, openApp } from '../../../../tests/app';
import { answerPlaces, choosePlace } from '../../../../tests/places';
import { navigationRef } from '@/flows/navigation/navigationRef';

const JUNE = { id: '7', email: 'june.calloway@fennock.example' };

/**
 * A spot without publishedAt is a draft, so a published one drops out of this list.
 */
const draftsOf = ({ spots }: Records) =>
  spots.filter(({ hostId, publishedAt }) => hostId === JUNE.id && !publishedAt);

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The answer is looked up inside the question's own picker, so equal labels in other pickers don't
 * clash.
 */
const choose = (question: string, answer: string) =>
  fireEvent.press(within(screen.getByRole('combobox', { name: question })).getByLabelText(answer));

/**
 * Returns once the pin's hint is on screen, so the steps after it meet a form that has a point.
 */
const chooseAddress = async () => {
  // Once it is kept, the spot has that address too.
  await choosePlace('Search your address...', '1200 pine', /^1200 Pine St/);
  await screen.findByText('Search or drag the pin to locate your spot');
};

test('a new host publishes a spot, once all that it takes is there', async () => {
  const { marketplace } = await openApp(JUNE.email);
  // Set before the form opens, so that it asks for the terms.
  marketplace.people.find(({ id }) => id === JUNE.id)!.tosAgree = false;
  answerPlaces(marketplace);
  open('Host', { screen: 'SpotCreate', params: { screen: 'PublishSpot', params: { firstSpot: true } } });
  await screen.findByText('List your property on Fennock!');
  // The draft is there before anything is filled in.
  await waitFor(() => expect(draftsOf(marketplace)).toHaveLength(1));
  // There is no home to go back to yet.
  await waitFor(() => expect(modeStack()).toEqual(['SpotCreate']));
  // A press on a disabled button does nothing in these tests, so the steps wait until it can be
  // pressed.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Publish spot' })).toBeEnabled());
  // A reference to the stored record, taken while it still counts as a draft; the checks below see
  // its later changes.
  const [spot] = draftsOf(marketplace);

  press('Publish spot');
  expect(await screen.findByText('Fencing information is required.')).toBeOnTheScreen();
  choose('Is your spot fenced?', 'Partially fenced');
  choose('Size', 'Custom size');
  // No second press is needed: once publishing has been tried, a custom size without a number
  // shows as missing at once.
  expect(screen.getByText('Size information is required.')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Spot size in acres'), '2.5');
  press('Publish spot');
  expect(await screen.findByText('Please accept our terms and services')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Terms of Service.'));
  expect(screen.queryByText('Please accept our terms and services')).toBeNull();
  // The link in the terms has left the form; back on it, the answers given so far must still be
  // there.
  act(() => navigationRef.goBack());
  fireEvent.press(screen.getByRole('checkbox'));
  press('Publish spot');
  expect(await screen.findByText('Exact address is required')).toBeOnTheScreen();
  await chooseAddress();
  // It is kept as soon as it is complete.
  await waitFor(() => expect(spot).toMatchObject({ street: '1200 Pine St', publishedAt: null }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Publish spot' })).toBeEnabled());
  // The draft already holds 1200 Pine St, but text that wasn't chosen from the suggestions must
  // not publish it.
  fireEvent.changeText(screen.getByPlaceholderText('Search your address...'), '55 Elm St');
  press('Publish spot');
  expect(await screen.findByText('Exact address is required')).toBeOnTheScreen();
  await chooseAddress();

  // One failure is set, so the second press goes through with nothing filled in again.
  marketplace.mishaps.set('updateSpot', 'failure');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Publish spot' })).toBeEnabled());
  press('Publish spot');
  expect(await screen.findByText(/^Something went wrong/)).toBeOnTheScreen();
  press('Publish spot');
  expect(await screen.findByText(/^Your spot is live/)).toBeOnTheScreen();
  // The publish screen is gone from the stack, and the spot's editing lies over the host's home.
  expect(modeStack()).toEqual(['HostTabs', 'SpotEdit']);
  expect(spot).toMatchObject({
    live: true,
    publishedAt: expect.any(String),
    size: 2.5,
    enclosureType: 'PARTIALLY_FENCED',
    city: 'Seattle',
    state: 'Washington',
    country: 'United States',
    zip: '98101',
    timezone: 'America/Los_Angeles',
  });
});

test('nothing is made before the host’s spots are known, and one whose answer got lost is found again', async () => {
  const { marketplace } = await openApp(JUNE.email);
  answerPlaces(marketplace);
  // Who switches to host mode comes to its home.
  open('Host', { screen: 'HostTabs', params: { screen: 'Home' } });
  await screen.findByText('Settings');
  // Cut after the home has come up, so that it is the publish screen that can't read the spots.
  const reconnect = cutOff('hostSpots');
  open('PublishSpot');
  await screen.findByText('Your spots couldn’t be loaded.');
  // As long as the list is unknown, a new draft might double one that exists, so none may be made.
  expect(draftsOf(marketplace)).toEqual([]);

  reconnect();
  // Set before the retry, so that it meets the making of the draft: the answer is lost, yet the
  // draft must turn up.
  marketplace.mishaps.set('updateSpot', 'lost answer');
  press('Try again');
  await screen.findByText('List your property on Fennock!');
  await waitFor(() => expect(draftsOf(marketplace)).toHaveLength(1));
  choose('Is your spot fenced?', 'Unfenced');
  choose('Size', '1 acre');
  await chooseAddress();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Publish spot' })).toBeEnabled());

  marketplace.mishaps.set('updateSpot', () => null, 'lost answer');
  press('Publish spot');
  expect(await screen.findByText(/^Something went wrong/)).toBeOnTheScreen();
  // Still one: neither the lost answer nor the failed publishing has led to a second spot.
  expect(draftsOf(marketplace)).toHaveLength(1);
  press('Publish spot');
  expect(await screen.findByText(/^Your spot is live/)).toBeOnTheScreen();
  expect(draftsOf(marketplace)).toEqual([]);
});

test('a place that is typed over, or whose details can’t be had, is no address', async () => {
  const { marketplace } = await openApp(JUNE.email);
  const places = answerPlaces(marketplace);
  open('Host', { screen: 'PublishSpot' });
  await screen.findByText('List your property on Fennock!');
  const field = screen.getByPlaceholderText('Search your address...');
  await choosePlace('Search your address...', '1200 pine', /^1200 Pine St/);
  // Its details are still on their way.
  fireEvent.changeText(field, '55 Elm St');
  // An enabled button says that the form is no longer busy. Without this wait the missing pin
  // would prove nothing, as the details might still come.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Publish spot' })).toBeEnabled());
  expect(screen.queryByText(/drag the pin/)).toBeNull();

  await chooseAddress();
  fireEvent.changeText(field, 'green lake');
  const suggestion = await screen.findByText(/^Green Lake Park/);
  // Rejects the next call alone, so it is set after the suggestions are in and just before the
  // choice asks for details.
  places.mockRejectedValueOnce(new TypeError('Network request failed'));
  fireEvent.press(suggestion);
  await act(async () => undefined);
  await waitFor(() => expect(screen.queryByText(/drag the pin/)).toBeNull());
  // The field is emptied too, so no text is left that looks like a chosen address.
  expect(field.props.value).toBe('');
});
