/*
 * Checks what a person sees after following a confirmation link and what `wasConfirmed` reports.
 * Each test spies on `fetch`, and where a link is visited the mock decides the answer. The first
 * two tests run in the opened app, the last two without it.
 */
import { act, screen } from '@testing-library/react-native';
import { baseUrl } from '@/data/client/environment';
import { confirmAddress, wasConfirmed } from '@/flows/sign-in/confirmation';
import { followLink, GUEST, open, openApp } from '../../../../tests/app';

test.each([
  [200, false, 'Thank you, your email address is now verified'],
  [404, false, /^Your email address could not be verified/],
  // The second press on a link that has done its work.
  [404, true, 'Thank you, your email address is now verified'],
])('a link answered with %d, with an address verified before: %s', async (status, emailVerified, text) => {
  const { marketplace } = await openApp(GUEST);
  // The page falls back on this record when the link is refused: a 404 with a verified address
  // still gives thanks, a 404 without one reports a failure.
  Object.assign(marketplace.people[0]!, { emailVerified, unconfirmedEmail: null });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('', { status }));
  confirmAddress(`${baseUrl}/users/confirmation?confirmation_token=token`);
  open('ConfirmationLoader', { confirmation_token: 'token' });
  expect(await screen.findByText(text)).toBeTruthy();
});

test.each([
  ['a newer link', 'newer'],
  ['the same link', 'token'],
])('%s is another try, also while the page of the failed one is open', async (_, secondToken) => {
  const { marketplace } = await openApp(GUEST);
  Object.assign(marketplace.people[0]!, { emailVerified: false });
  const tap = (token: string) => followLink(`${baseUrl}/users/confirmation?confirmation_token=${token}`);
  // The first visit fails, which leaves the page open with its failure text when the second link
  // comes.
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No network'));
  tap('token');
  await screen.findByText(/^Your email address could not be verified/);
  fetch.mockImplementation(async () => new Response());
  tap(secondToken);
  const thanks = await screen.findByText('Thank you, your email address is now verified');
  // A link works once.
  fetch.mockImplementation(async () => new Response('', { status: 404 }));
  // This third visit gets a 404 and must not take back the thanks. `emailVerified` was set to
  // false above, so the record can't be what keeps them.
  tap(secondToken);
  // Waits for the visit to settle, then gives pending updates one more turn, so that the check
  // comes after any change to the page.
  await act(() => wasConfirmed());
  await act(async () => undefined);
  // Looks at the element found earlier, so a page that was removed and drawn anew would fail too.
  expect(thanks).toBeOnTheScreen();
});

test('a link that nobody answers has confirmed nothing', async () => {
  // Fake timers let the ten seconds pass at once. The mocked answer never comes, so the visit has
  // to end by a time limit within them.
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  confirmAddress(`${baseUrl}/users/confirmation?confirmation_token=token`);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(await wasConfirmed()).toBe(false);
});

test('a link in the app’s own scheme is no address to ask', async () => {
  const request = jest.spyOn(globalThis, 'fetch');
  // `spyOn` gives back a spy that is already in place, and calls from earlier tests would spoil
  // the last check.
  request.mockClear();
  confirmAddress('fennock://users/confirmation?confirmation_token=token');
  expect(await wasConfirmed()).toBe(false);
  expect(request).not.toHaveBeenCalled();
});
