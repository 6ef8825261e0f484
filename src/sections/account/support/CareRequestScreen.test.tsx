/*
 * Drives the support form through the whole app against a pretend marketplace. `mishaps` sets how
 * the next call goes wrong, and `careRequests` shows what really arrived, so the tests can compare
 * what the person is told with what happened. They cover missing fields, a failed try, a pending
 * upload, a lost answer and leaving the form early.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { imagePicker } from '@/platform/image-picker';
import { GUEST, open, openApp } from '../../../../tests/app';

test('a request needs a category and a message, outlives a failure, and leaves an empty form', async () => {
  const { marketplace, requests } = await openApp(GUEST);
  open('CareRequest', { createdFrom: 'guest_reservation_screen', spotId: '101' });
  const message = await screen.findByLabelText('Tell us what’s going on');
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  // Both errors must show at once. Their texts differ in the full stop alone, and a string given
  // to `getByText` has to match the whole text, so each query finds one of them.
  press('Submit');
  expect(screen.getByText('This field is required')).toBeTruthy();
  expect(screen.getByText('This field is required.')).toBeTruthy();

  fireEvent.press(screen.getByRole('option', { name: 'Safety issue' }));
  fireEvent.changeText(message, 'A hole in the fence');
  marketplace.mishaps.set('createCareRequest', 'failure');
  press('Submit');
  await screen.findByText('Something went wrong and your request wasn’t sent.');
  press('Ok, close');
  // Waits for the card to go before looking at the form, which must still hold the message.
  await waitFor(() => expect(screen.queryByText(/wasn’t sent/)).toBeNull());
  expect(message).toHaveDisplayValue('A hole in the fence');

  press('Submit');
  await screen.findByText('Your support request has been submitted!');
  press('Ok, close');
  await waitFor(() => expect(message).toHaveDisplayValue(''));
  // Two tries were made and one request arrived, so the failed one left nothing behind.
  expect(marketplace.careRequests).toHaveLength(1);
  // The last match is the successful try. The log goes by the operation's name, with a capital C,
  // unlike the key in `mishaps`.
  const { variables } = requests.findLast(({ name }) => name === 'CreateCareRequest')!;
  expect(variables).toMatchObject({ category: 'SAFETY_ISSUE', subject: '', spotId: '101', attachments: [] });
  // The screen was opened without a reservation, so none may be made up.
  expect(variables.reservationId).toBeUndefined();
});

test('a request waits for the file that is still uploading', async () => {
  const { marketplace } = await openApp(GUEST);
  open('CareRequest', { createdFrom: 'guest_reservation_screen' });
  const photo = { uri: 'file:///gate.jpg', type: 'image/jpeg', width: 1, height: 1 };
  jest.mocked(imagePicker.launchImageLibrary).mockResolvedValueOnce([photo]);
  // The upload never finishes, which holds the form in its uploading state for the check below.
  marketplace.mishaps.set('signedUrl', 'no answer');
  fireEvent.press(await screen.findByRole('button', { name: 'Upload file' }));
  fireEvent.press(await screen.findByText('Gallery'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled());
});

test('a request whose answer got lost isn’t called lost', async () => {
  const { marketplace } = await openApp(GUEST);
  open('CareRequest', { createdFrom: 'guest_reservation_screen' });
  fireEvent.press(await screen.findByRole('option', { name: 'Safety issue' }));
  fireEvent.changeText(screen.getByLabelText('Tell us what’s going on'), 'The gate is locked');
  // The request is stored but its answer never gets back, so calling it a failure would invite a
  // second, duplicate request.
  marketplace.mishaps.set('createCareRequest', 'lost answer');
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  await screen.findByText('We couldn’t see whether your request was sent.');
  expect(marketplace.careRequests).toHaveLength(1);
});

// Columns: a part of the alert's title, the mishap, and the text left in the message field
// afterwards.
test.each([
  ['wasn’t sent', 'failure', 'The gate is locked'],
  ['has been submitted', 'none', ''],
] as const)('who has opened a link meanwhile hears that the request %s', async (outcome, mishap, left) => {
  const { marketplace } = await openApp(GUEST);
  open('CareRequest', { createdFrom: 'guest_reservation_screen' });
  const message = await screen.findByLabelText('Tell us what’s going on');
  fireEvent.press(screen.getByRole('option', { name: 'Safety issue' }));
  fireEvent.changeText(message, 'The gate is locked');
  marketplace.mishaps.set('createCareRequest', mishap);
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  // Leaves before the answer comes, so the outcome has to be told by an alert and not by the card
  // over the form.
  open('Guest', { screen: 'GuestProfile' });
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(expect.stringContaining(outcome), expect.any(String)),
  );
  // Back on the form, a failed request still has its text, and a sent one has been emptied.
  act(() => navigationRef.goBack());
  expect(message).toHaveDisplayValue(left);
});
