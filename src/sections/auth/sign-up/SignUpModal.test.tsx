/*
 * Takes one person through the sheet against the test marketplace: it unfolds, folds, signs up and
 * ends up empty.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { readSession } from '@/data/client/session/storedSession';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { SignUpModal } from './SignUpModal';

test('the sheet unfolds for an address, folds without one, and forgets who signed up', async () => {
  const { marketplace } = await openMarketplace();
  const onClose = jest.fn();
  render(<SignUpModal present onClose={onClose} />, { wrapper: WithClient });
  const email = screen.getByLabelText('Email address');
  fireEvent(email, 'focus');
  expect(screen.getByText('Set a password')).toBeTruthy();
  fireEvent(email, 'blur');
  expect(screen.queryByText('Set a password')).toBeNull();

  fireEvent(email, 'focus');
  fireEvent.changeText(email, 'nia@example.com');
  fireEvent(email, 'blur');
  // These fields exist only if the blur with an address left the sheet unfolded. The one text
  // suits them all: its 10 characters also pass the password's minimum of 6.
  for (const field of ['First name', 'Last name', 'Password'])
    fireEvent.changeText(screen.getByLabelText(field), 'Niamh Wolf');
  fireEvent.press(screen.getByRole('button', { name: 'Create account' }));

  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(marketplace.people.map((person) => person.email)).toContain('nia@example.com');
  expect(await readSession()).toMatchObject({ userEmail: 'nia@example.com' });
  // `onClose` is a mock, so `present` stays true and the sheet stays mounted: the empty value
  // comes from `clear`, not from a new mount.
  expect(screen.getByLabelText('Email address').props.value).toBe('');
});
