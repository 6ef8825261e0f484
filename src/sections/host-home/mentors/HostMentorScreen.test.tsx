/*
 * Plays the whole path of a mentor through the real screens against a simulated marketplace:
 * signing up, an empty message, a failed save and a good one. The steps build on each other, so
 * their order matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { refetch } from '@/data/client/refetch';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { open, openApp } from '../../../../tests/app';

test('a host becomes a mentor and writes the welcome, and a failure leaves the sheet with its text', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  const host = marketplace.people.find(({ id }) => id === '2')!;
  // Changes the simulated record directly, so that this host starts with no mentor role, no
  // message and no mentees, whatever the shared data says.
  Object.assign(host, { hostMentor: false, hostMentorsMessageText: null, menteeIds: [] });
  // The app has already loaded the user, so it must fetch again to see the changed record.
  await act(() => refetch(['GetUser']));
  open('HostMentor');
  fireEvent.press(await screen.findByRole('button', { name: 'Sign up' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Become a host mentor' }));
  await screen.findByText("Success! You're a host mentor now");
  await screen.findByText('No mentees yet');
  expect(screen.queryByText('Become a host mentor!')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Settings' }));
  const field = await screen.findByLabelText('Message');
  // With no message stored, the field starts with the one that welcomeMessage composes from the
  // host's own data.
  expect(field.props.value).toContain('a top spot host from Seattle, WA who has volunteered');
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save changes' }));
  fireEvent.changeText(field, '');
  // Nothing is sent here: an empty text stops in the sheet and only raises the mark.
  save();
  expect(screen.getByText('This field is required')).toBeOnTheScreen();
  fireEvent.changeText(field, 'Hello!');
  // Makes the save that follows fail, to show what the sheet does then.
  marketplace.mishaps.set('updateUser', 'failure');
  save();
  // Pressed while the save is still running, so it must be ignored; otherwise the sheet and its
  // text would be gone below.
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  act(finishDelays);
  await screen.findByText('Something went wrong. Please try again later');
  expect(screen.getByLabelText('Message').props.value).toBe('Hello!');
  // The button may not be found by its name yet, in which case the query throws and waitFor tries
  // again.
  await waitFor(() => save());
  await screen.findByText('Changes saved');
  // Checks the marketplace's record and not only the screen, so the values must really have been
  // sent.
  expect(host).toMatchObject({ hostMentor: true, hostMentorsMessageText: 'Hello!' });
});
