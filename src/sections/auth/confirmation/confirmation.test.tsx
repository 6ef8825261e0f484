import { screen } from '@testing-library/react-native';
import { baseUrl } from '@/data/client/environment';
import { confirmAddress } from '@/flows/sign-in/confirmation';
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
