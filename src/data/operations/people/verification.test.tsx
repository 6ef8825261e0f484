/*
 * Checks that each of the three ways to ask for a confirmation link sends a request at every call,
 * also right after the same one, and rejects when the server reports that nothing was sent.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { resendEmailLink, resendPhoneLink, useGetResendPhone } from './verification';

const openHook = () => {
  const { result } = renderHook(useGetResendPhone, { wrapper: WithClient });
  return () => act(() => result.current.getResendPhone());
};

// Each row holds a function that opens, so that the hook is rendered only after `openMarketplace`
// has run.
test.each([
  ['resendEmailLink', 'verifyEmail', () => resendEmailLink],
  ['resendPhoneLink', 'verifyPhoneNumber', () => resendPhoneLink],
  ['getResendPhone', 'verifyPhoneNumber', openHook],
])('%s asks the server each time, and fails when nothing was sent', async (_, name, open) => {
  const { marketplace, requests } = await openMarketplace('guest@fennock.example');
  const unverified = { emailVerified: false, phoneNumberVerified: false };
  const person = Object.assign(marketplace.people[0]!, unverified);
  const resend = open();
  await resend();
  await resend();
  expect(requests.map((request) => request.name)).toEqual([name, name]);

  // For a verified person the marketplace sends no link, which brings about the failure.
  Object.assign(person, { emailVerified: true, phoneNumberVerified: true });
  await expect(resend()).rejects.toThrow('The link could not be sent');
});
