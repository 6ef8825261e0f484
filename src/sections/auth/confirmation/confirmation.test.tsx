import { screen } from '@testing-library/react-native';
import { baseUrl } from '@/data/client/environment';
import { confirmAddress, wasConfirmed } from '@/flows/sign-in/confirmation';
import { GUEST, open, openApp } from '../../../../tests/app';

test.each([
  [200, false, 'Thank you, your email address is now verified'],
  [404, false, /^Your email address could not be verified/],
  // The second press on a link that has done its work.
  [404, true, 'Thank you, your email address is now verified'],
])('a link answered with %d, with an address verified before: %s', async (status, emailVerified, text) => {
  const { marketplace } = await openApp(GUEST);
  Object.assign(marketplace.people[0]!, { emailVerified, unconfirmedEmail: null });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('', { status }));
  confirmAddress(`${baseUrl}/users/confirmation?confirmation_token=token`);
  open('ConfirmationLoader', { confirmation_token: 'token' });
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a newer link is another try, also while the page of the old one is open', async () => {
  const { marketplace } = await openApp(GUEST);
  Object.assign(marketplace.people[0]!, { emailVerified: false });
  const tap = (status: number) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('', { status }));
    confirmAddress(`${baseUrl}/users/confirmation?confirmation_token=${status}`);
    open('ConfirmationLoader', { confirmation_token: String(status) });
  };
  tap(404);
  await screen.findByText(/^Your email address could not be verified/);
  tap(200);
  expect(await screen.findByText('Thank you, your email address is now verified')).toBeTruthy();
});

test('a link that nobody answers has confirmed nothing', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  confirmAddress(`${baseUrl}/users/confirmation?confirmation_token=token`);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(await wasConfirmed()).toBe(false);
});

test('a link in the app’s own scheme is no address to ask', async () => {
  const request = jest.spyOn(globalThis, 'fetch');
  request.mockClear();
  confirmAddress('fennock://users/confirmation?confirmation_token=token');
  expect(await wasConfirmed()).toBe(false);
  expect(request).not.toHaveBeenCalled();
});
