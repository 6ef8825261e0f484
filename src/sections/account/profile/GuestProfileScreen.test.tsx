/*
 * Runs the profile screen in the app and checks what a save demands, sends, keeps and takes back.
 * Each test begins with openProfile, which changes the stored person, fetches the user again and
 * opens the screen. The person it returns is the very object the server updates, so the tests read
 * the outcome of a save from it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { refetch } from '@/data/client/refetch';
import { GET_USER } from '@/data/operations/people/currentUser';
import { GUEST, open, openApp, shown } from '../../../../tests/app';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * The changes are assigned in place, so person stays the same object as people[0]. The returned
 * saved() filters the requests at the time of the call and tells a profile save by the firstname
 * among its variables.
 */
const openProfile = async (changes: object, params?: object) => {
  const server = await openApp(GUEST);
  const person = Object.assign(server.marketplace.people[0]!, changes);
  // The app was opened before the changes were made, so the user has to be fetched again before
  // the form takes its values from it.
  await act(() => refetch([GET_USER]));
  open('GuestProfile', params);
  await screen.findByLabelText('First name');
  const saved = () => server.requests.filter(({ variables }) => 'firstname' in variables);
  return { ...server, person, saved };
};

test('a profile is saved once it is complete, and a failure keeps what was typed', async () => {
  const { marketplace, person, saved } = await openProfile({ avatar: null, firstHearSocialMedia: '@rex' });
  // Together with the null avatar this makes two faults at once. Both messages have to show, and
  // no save may go out.
  fireEvent.changeText(screen.getByLabelText('First name'), '');
  press('Save changes');
  expect(screen.getByText('Photo is required')).toBeTruthy();
  expect(screen.getByText('This filed is required')).toBeTruthy();
  expect(saved()).toEqual([]);

  // The page reads the photo from the user and not from the form, so setting it on the person and
  // fetching again is enough to remove that fault.
  person.avatar = 'portrait.jpg';
  await act(() => refetch([GET_USER]));
  fireEvent.changeText(screen.getByLabelText('First name'), 'Georgina');
  marketplace.mishaps.set('updateUser', 'failure');
  press('Save changes');
  await screen.findByText('Something went wrong. Please try again.');
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('Georgina');

  // The failure served for one request, so the same press now goes through with the name that is
  // still in the form.
  press('Save changes');
  await waitFor(() => expect(shown()).not.toContain('GuestProfile'));
  expect(screen.getByText('Thank you for your update')).toBeTruthy();
  // The handle was never touched in the form and has to survive the save.
  expect(person).toMatchObject({ firstname: 'Georgina', firstHearSocialMedia: '@rex' });
});

test('a host says how they first heard of Fennock', async () => {
  const { person } = await openProfile({ firstHear: null }, { isHost: true });
  press('Save changes');
  expect(screen.getByText('This is required')).toBeTruthy();
  // More than one option may be called "Other", so the last one is taken.
  fireEvent.press(screen.getAllByRole('option', { name: 'Other' }).at(-1)!);
  press('Save changes');
  expect(screen.getByText('This field is required.')).toBeTruthy();
  // Another choice needs no text of its own, so the message about the missing text has to go with
  // "Other".
  fireEvent.press(screen.getByRole('option', { name: 'Trainer' }));
  expect(screen.queryByText('This field is required.')).toBeNull();
  press('Save changes');
  await waitFor(() => expect(person.firstHear).toBe('Trainer'));
});

test('a new address and a new number are kept by a save, and taken back by hand', async () => {
  // The waiting values differ from the known ones by a slip: "gust" for "guest" and a last digit
  // of 4 for 3.
  const known = { email: 'guest@fennock.example', phoneNumber: '12133734253' };
  const waiting = { unconfirmedEmail: 'gust@fennock.example', unconfirmedPhoneNumber: '12133734254' };
  const { marketplace, person } = await openProfile({ ...known, phoneNumberVerified: true, ...waiting });
  // Who missed the text gets another one.
  expect(screen.getByText('Resend verification link')).toBeVisible();
  // The visible text is absent while a number waits, though the field keeps the same accessible
  // label, by which it is found further down.
  expect(screen.queryByText('Phone number')).toBeNull();
  const publish = jest.spyOn(marketplace, 'publish');
  // Saved without an edit, which must neither confirm nor drop what is waiting.
  press('Save changes');
  await waitFor(() => expect(shown()).not.toContain('GuestProfile'));
  expect(person).toMatchObject({ ...known, ...waiting });

  open('GuestProfile', { focusEmail: true });
  // Typing the known address and number again takes the waiting ones back: 2133734253 is the known
  // 12133734253 without its country digit. Both unconfirmed fields become null, and no mail goes
  // out.
  fireEvent.changeText(await screen.findByDisplayValue(waiting.unconfirmedEmail), known.email);
  fireEvent.changeText(screen.getByLabelText('Phone number'), '2133734253');
  press('Save changes');
  await waitFor(() => expect(shown()).not.toContain('GuestProfile'));
  expect(person).toMatchObject({ ...known, unconfirmedEmail: null, unconfirmedPhoneNumber: null });
  expect(publish).not.toHaveBeenCalledWith('mail', expect.anything());

  open('GuestProfile');
  expect(await screen.findByText('Phone number')).toBeVisible();
  expect(screen.queryByText('Resend verification link')).toBeNull();
});

test('an address and a number that were changed elsewhere stay when something else is saved', async () => {
  const { marketplace, person, session } = await openProfile({ phoneNumber: '12133734253' });
  const elsewhere = { email: 'gina@fennock.example', phoneNumber: '12133734254' };
  // Changed without another fetch, so the open form still holds the old address and number while
  // the server has new ones.
  Object.assign(person, elsewhere);
  session.email = elsewhere.email;
  const publish = jest.spyOn(marketplace, 'publish');
  fireEvent.changeText(screen.getByLabelText('About you'), 'Two pugs');
  press('Save changes');
  await waitFor(() => expect(person.about).toBe('Two pugs'));
  // If the save sent the form's old number along, it would turn up here as an unconfirmed one.
  expect(person).toMatchObject({ ...elsewhere, unconfirmedEmail: null, unconfirmedPhoneNumber: null });
  expect(publish).not.toHaveBeenCalledWith('mail', expect.anything());
});

test('a save that ends late leaves the next screen open', async () => {
  const { marketplace, person } = await openProfile({});
  // Does nothing until the update has reached the mishap below, which replaces it with the
  // function that lets the update go on.
  let finish = () => {};
  marketplace.mishaps.set('updateUser', async (work) => {
    await new Promise<void>((resolve) => (finish = resolve));
    return work();
  });
  fireEvent.changeText(screen.getByLabelText('First name'), 'Georgina');
  press('Save changes');
  // The person moves on while the save is still held back.
  open('SupportMenu');
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SupportMenu']));
  finish();
  await waitFor(() => expect(person.firstname).toBe('Georgina'));
  await screen.findByText('Thank you for your update');
  // The late save shows its message but must not close the screen that has been opened since.
  expect(shown()).toEqual(['Guest', 'SupportMenu']);
});

test('a link counts as sent when the server has said so', async () => {
  const { marketplace } = await openProfile({ phoneNumberVerified: false });
  const sent = jest.fn();
  // Answers false for one request: the call itself succeeds, yet no link was sent. The second
  // press gets the server's normal answer.
  marketplace.mishaps.set('verifyPhoneNumber', () => {
    sent();
    return false;
  });
  const link = screen.getByText('Resend verification link');
  fireEvent.press(link);
  await waitFor(() => expect(sent).toHaveBeenCalled());
  // There is nothing to wait for when a text must not appear, so 50 ms give the answer time to
  // arrive and be drawn.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText('Link sent!')).toBeNull();
  fireEvent.press(link);
  expect(await screen.findByText('Link sent!')).toBeTruthy();
});
