/*
 * Follows two people through the landing page to their first spot: a newcomer who fills in the
 * sign-up form, and a guest who is already signed in and only presses a button. Both meet a
 * planted server failure first, then succeed on a second try, and the test server's `people` show
 * what was really stored.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { GUEST, open, openApp, shown } from '../../../../tests/app';

/**
 * Without an email the app opens with nobody signed in, which is what brings up the form.
 */
const openLandingPage = async (email?: string) => {
  const server = await openApp(email);
  open('Guest', { screen: 'CreateHostProfile' });
  await screen.findByText('Host a private dog park on your land');
  return server;
};

/**
 * The page repeats its start button, so the first match is pressed.
 */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name })[0]!);

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

const chooseAnswer = (name: string) => fireEvent.press(screen.getByRole('option', { name }));

test('a new host says what is asked, and goes on to the first spot', async () => {
  const { marketplace, session } = await openLandingPage();
  press('Start hosting');
  type('Email address', 'jo@example.com');
  type('First name', 'Jo');
  type('Last name', 'Rivers');
  type('Phone number', '2065550123');
  type('Password', 'walkies');

  // `count` is the number of refusals so far, not of this press alone: the alerts are never
  // cleared. The check follows the press directly, so the refusal has to come without waiting for
  // the server.
  const isRefused = (count: number) => {
    press('Start hosting');
    expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual(
      Array(count).fill('All fields are required'),
    );
  };
  // Every text field is filled by now; only the choice among the options is missing.
  isRefused(1);
  expect(screen.getByText('This field is required')).toBeOnTheScreen();
  chooseAnswer('Other');
  // Spaces alone count as no answer.
  type('Specify which other', '  ');
  isRefused(2);
  chooseAnswer('Instagram');
  type('Instagram user', '@dogs');

  // The server refuses, and what was typed stays.
  marketplace.mishaps.set('signUp', 'failure');
  press('Start hosting');
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith('Error', expect.any(String)));
  session.email = 'jo@example.com';
  // `press` throws while no button of that name is found, and `waitFor` then tries again.
  await waitFor(() => press('Start hosting'));
  await waitFor(() => expect(shown()).toEqual(['Host', 'SpotCreate', 'PublishSpot']));

  // The list must match in length too, so this also proves that the failed attempt left no second
  // account. The ten digits typed are stored with a leading 1.
  expect(marketplace.people.filter(({ email }) => email === 'jo@example.com')).toMatchObject([
    {
      hostMode: true,
      firstHear: 'Instagram',
      firstHearSocialMedia: '@dogs',
      unconfirmedPhoneNumber: '12065550123',
    },
  ]);
});

test('a guest becomes a host once the server has said so', async () => {
  const { marketplace } = await openLandingPage(GUEST);
  marketplace.mishaps.set('updateUser', 'failure');
  press('Start hosting for free');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  expect(shown()).toEqual(['Guest', 'CreateHostProfile']);
  const [start] = screen.getAllByRole('button', { name: 'Start hosting for free' });
  // A press on a disabled button does nothing, so the retry waits until the failed attempt has
  // released it.
  await waitFor(() => expect(start).toBeEnabled());
  fireEvent.press(start!);
  await waitFor(() => expect(shown()).toEqual(['Host', 'SpotCreate', 'PublishSpot']));
  expect(marketplace.people[0]!.hostMode).toBe(true);
});
