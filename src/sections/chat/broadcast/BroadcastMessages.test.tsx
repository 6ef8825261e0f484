/*
 * Plays a host's broadcast through the whole app, from an empty form to leaving the page. It
 * checks the messages for missing input first, then makes one send fail and repeats it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { open, openApp, shown } from '../../../../tests/app';
import { showAlert } from '@/platform/alert';

const FAILURE = 'Something went wrong. Please try again.';
/**
 * The footer and the confirmation sheet have buttons of the same name; the last match is the
 * sheet's once it is open.
 */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

test('a broadcast needs a group and a text, asks before it is sent, keeps both when it fails, and goes out once', async () => {
  const { marketplace, requests } = await openApp('host@fennock.example');
  open('BroadcastMessages');
  const field = await screen.findByPlaceholderText('Write your message...');
  // The button is busy while the spots load, so an earlier press would not count.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send broadcast messge' })).toBeEnabled());
  press('Send broadcast messge');
  expect(screen.getByText('Please select a recipient')).toBeTruthy();
  expect(screen.getByText('Message cannot be empty')).toBeTruthy();

  fireEvent.press(screen.getByText('Upcoming guests'));
  // Spaces and line breaks alone count as an empty message.
  fireEvent.changeText(field, ' \n ');
  press('Send broadcast messge');
  expect(screen.getByText('Message cannot be empty')).toBeTruthy();
  fireEvent.changeText(field, ' The pond is full again. ');
  expect(screen.queryByText(/Please select|cannot be empty/)).toBeNull();
  marketplace.mishaps.set('massMessage', 'failure', 'lost answer');
  const question = 'Are you sure you want to send this message?';
  const send = async () => {
    press('Send broadcast messge');
    await screen.findByText(question);
    press('Send broadcast messge');
    await waitFor(() => expect(screen.queryByText(question)).toBeNull());
  };
  await send();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith(`"${FAILURE}"`));
  await send();
  await waitFor(() => expect(shown().at(-1)).not.toBe('BroadcastMessages'));
  const sent = requests.filter(({ name }) => name === 'massMessage').map(({ variables }) => variables);
  const message = { spotId: '101', text: ' The pond is full again. ', userGroup: 'UPCOMING' };
  // Two equal requests show that the failure left group and text as they were, with the outer
  // spaces still in the text.
  expect(sent).toEqual([message, message]);
});
