/*
 * Runs the password screens inside the whole app, with only the network's answers faked through
 * fetch. The tests follow a person from the request for a link to the sign-in, let an answer come
 * too late, and take a new password through local faults, a refusal, a lost network and success.
 * Each step relies on the screen and the typed text that the step before has left, so their order
 * matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { focusedParams, open, openApp, shown } from '../../../../tests/app';

/**
 * Finds the field by its aria-label, so a changed label on a screen breaks these tests.
 */
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('what the person wanted to do survives asking for a new password', async () => {
  await openApp();
  // These must come out unchanged at the sign-in, after passing through both ForgotPassword and
  // EmailSent.
  const params = { redirectTo: 'fennock://favorites', createdFrom: 'APP_SPOT', modalMode: true };
  open('Guest', { screen: 'Login', params: { screen: 'ForgotPassword', params } });
  const fetch = jest.spyOn(globalThis, 'fetch');
  // Holds for one call only. The malformed address below is stopped before any request, so the
  // rejection is still there for the second press.
  fetch.mockRejectedValueOnce(new TypeError('Network request failed'));
  await screen.findByText('Forgot password?');
  type('Email', 'guest@fennock');
  press('Send email');
  expect(showAlert).toHaveBeenLastCalledWith('Error', 'E-mail is invalid format');
  type('Email', 'guest@fennock.example');
  press('Send email');
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith('Error', 'Network request failed'));

  // A function and not one ready Response, because a body can be read only once and both the first
  // sending and the repeat need one.
  fetch.mockImplementation(async () => Response.json({}));
  press('Send email');
  await screen.findByText('Email sent!');
  press('Send again');
  await screen.findByText('We have re-sent you an email');
  press('Sign in');
  await waitFor(() => expect(shown().at(-1)).toBe('SignIn'));
  // toMatchObject lets further params through, such as the e-mail that was added on the way.
  expect(focusedParams()).toMatchObject(params);
});

test('an e-mail that was sent late doesn’t cover the sign-in to which the person has gone back', async () => {
  await openApp();
  open('Guest', { screen: 'Login', params: { screen: 'SignIn' } });
  // Opened over the sign-in, so that going back has a screen to return to.
  open('Guest', { screen: 'Login', params: { screen: 'ForgotPassword' } });
  await screen.findByText('Forgot password?');
  let answer = () => {};
  // The promise's resolve is kept in "answer", so the test itself decides when the server replies.
  const late = new Promise<Response>((resolve) => (answer = () => resolve(Response.json({}))));
  jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(late);
  type('Email', 'guest@fennock.example');
  press('Send email');
  act(() => navigationRef.goBack());
  // The reply arrives only now, after the person has left. The async act lets what follows from it
  // run before the check, or the test could pass just by looking too early.
  await act(async () => answer());
  expect(shown().at(-1)).toBe('SignIn');
});

test('a new password is checked here, and then by the server', async () => {
  await openApp();
  const params = { reset_password_token: 'token' };
  open('Guest', { screen: 'Login', params: { screen: 'ChangePassword', params } });
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ errors: { token: ['is invalid'] } }));
  await screen.findByText('Change your password');
  // Types into both fields anew each time, so the cases don't depend on what was typed before.
  const submit = (password: string, confirmation: string) => {
    type('New password', password);
    type('Confirm new Password', confirmation);
    press('Change my password');
  };
  // Too short and not matching at once: the length is what must be told.
  submit('short', 'other');
  expect(screen.getByText('Password should be at least 6 symbols')).toBeTruthy();
  submit('longer', 'longest');
  expect(screen.getByText("Passwords aren't matched")).toBeTruthy();
  // Passes the checks here, so the refusal comes from the faked server. It has status 200 and is
  // known only by its "errors".
  submit('longer', 'longer');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'is invalid'));

  // The typed passwords are still in the fields, so a press alone sends them again.
  fetch.mockRejectedValueOnce(new TypeError('Network request failed'));
  press('Change my password');
  await waitFor(() =>
    expect(showAlert).toHaveBeenLastCalledWith(
      'No answer came',
      expect.stringContaining('may work already'),
      expect.arrayContaining([expect.objectContaining({ text: 'Sign in' })]),
    ),
  );

  fetch.mockImplementation(async () => Response.json({}));
  press('Change my password');
  await screen.findByText('Your password has been changed successfully');
  // Checks the last request's body, with the fields under "user" and the token taken from the
  // route.
  expect(JSON.parse(fetch.mock.lastCall?.[1]?.body as string)).toEqual({
    user: { password: 'longer', password_confirmation: 'longer', reset_password_token: 'token' },
  });
});
