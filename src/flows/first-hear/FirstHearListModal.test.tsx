/*
 * Opens the first-hear screen in the whole app as a guest, gives each kind of answer and checks
 * what the server was sent. A second test makes the first save fail and repeats it from the footer
 * button.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { GUEST, open, openApp, shown } from '../../../tests/app';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const write = (label: RegExp, text: string) => {
  fireEvent.changeText(screen.getByLabelText(label), text);
  press('Submit');
};

test.each<[string, () => void, object]>([
  ['Reddit', () => press('Save and continue'), { firstHear: 'Reddit', firstHearSocialMedia: null }],
  [
    'Instagram',
    () => write(/^From what Instagram/, ' @rex '),
    { firstHear: 'Instagram', firstHearSocialMedia: '@rex' },
  ],
  ['Tiktok', () => write(/^From what Tiktok/, ' '), { firstHear: 'Tiktok', firstHearSocialMedia: null }],
  [
    'Other',
    () => {
      // For "Other" a blank text is refused and the sheet stays open, so the second text can be
      // written into the same field.
      write(/^Other/, ' ');
      expect(screen.getByText('This field is required.')).toBeTruthy();
      write(/^Other/, ' A dog told me ');
    },
    { firstHear: 'A dog told me', firstHearSocialMedia: null },
  ],
])('the answer %s', async (answer, submit, saved) => {
  const { requests } = await openApp(GUEST);
  open('Modals', { screen: 'FirstHearList' });
  expect(await screen.findByRole('button', { name: 'Save and continue' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: answer }));
  submit();
  await screen.findByText('Thank you for sharing!');
  await waitFor(() => expect(shown()[0]).toBe('Guest'));
  expect(requests.findLast(({ name }) => name === 'updateUserInfo')!.variables).toMatchObject(saved);
});

test('what was typed is sent again after a failure', async () => {
  const { marketplace } = await openApp(GUEST);
  open('Modals', { screen: 'FirstHearList' });
  marketplace.mishaps.set('updateUser', 'failure');
  fireEvent.press(await screen.findByRole('radio', { name: 'Other' }));
  write(/^Other/, 'A dog told me');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save and continue' })).toBeEnabled());
  // The sheet is not used again: the footer button must send the text kept from the first attempt.
  press('Save and continue');
  await screen.findByText('Thank you for sharing!');
  expect(marketplace.people[0]!.firstHear).toBe('A dog told me');
});
