/*
 * Takes the settings sheet through one long session against a test marketplace: a refused save, a
 * failed one and a slow one that succeeds. The steps build on each other, as edits made early are
 * expected in the variables of the last request.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { AutoMessagesModal } from './AutoMessagesModal';

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const turn = (name: string, on: boolean) =>
  fireEvent(screen.getByRole('switch', { name }), 'valueChange', on);
const write = (placeholder: RegExp, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

test('the messages are saved as they stand once every message that is on has a text', async () => {
  const { marketplace, requests, session } = await openMarketplace('host@fennock.example');
  const host = marketplace.people.find(({ email }) => email === session.email)!;
  // The empty thank you text makes the sheet offer its default, which shows as soon as the switch
  // is turned on.
  Object.assign(host, {
    hostWelcomeMessagesOn: true,
    hostWelcomeMessageText: 'Hello',
    hostThankYouMessageText: '',
  });
  const updates = () => requests.filter(({ name }) => name === 'updateUserInfo');
  const onModalHide = jest.fn();
  render(<AutoMessagesModal onModalHide={onModalHide} />, { wrapper: WithClient });
  expect(await screen.findByDisplayValue('Hello')).toBeTruthy();

  turn('Thank you message', true);
  expect(screen.getByDisplayValue(/^Thank you for visiting!/)).toBeTruthy();
  write(/your welcome message/, '  ');
  await press('Save changes');
  // Only the welcome text is blank, but both messages are on and share one flag, so the error
  // appears twice.
  expect(screen.getAllByText('This field is required')).toHaveLength(2);
  expect(updates()).toEqual([]);

  // A blank text is no obstacle once its message is off, so this save reaches the server and fails
  // there for want of a session.
  turn('Welcome message', false);
  write(/your thank you message/, 'Come back! ');
  session.email = undefined;
  await press('Save changes');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'You need to sign in first.'));
  expect(screen.queryByText('This field is required')).toBeNull();
  // After the failure the sheet is still open with the edits in it, ready for another try.
  expect(screen.getByDisplayValue('Come back! ')).toBeTruthy();
  expect(onModalHide).not.toHaveBeenCalled();

  session.email = host.email;
  marketplace.mishaps.set('updateUser', 'late answer');
  await press('Save changes');
  // Cancel does nothing while the save is under way, so the sheet has not gone even after the
  // delays are finished; it goes once the late answer arrives.
  await press('Cancel');
  act(finishDelays);
  expect(onModalHide).not.toHaveBeenCalled();
  await waitFor(() => expect(onModalHide).toHaveBeenCalledTimes(1));
  expect(updates().at(-1)?.variables).toEqual({
    id: host.id,
    hostWelcomeMessagesOn: false,
    hostWelcomeMessageText: '  ',
    hostThankYouMessagesOn: true,
    hostThankYouMessageText: 'Come back! ',
  });
});
