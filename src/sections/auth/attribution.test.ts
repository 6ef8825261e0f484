/*
 * Checks how `signUpOrigin` ranks its hints: a given `createdFrom` wins, then a link that ends in
 * the invitation's `utm_source`, and the account tab is the fallback.
 */
import type { CreatedFrom } from '@/data/schema/createdFrom';
import { signUpOrigin } from './attribution';

test.each<[createdFrom: CreatedFrom | undefined, redirectTo: string | undefined, origin: CreatedFrom]>([
  [undefined, undefined, 'ACCOUNT_APP'],
  [undefined, 'fennock://visit/5?utm_source=addpeople', 'ADD_PEOPLE_APP'],
  [undefined, 'fennock://visit/5?utm_source=addpeople&utm_medium=sms', 'ACCOUNT_APP'],
  ['CHAT_APP', 'fennock://visit/5?utm_source=addpeople', 'CHAT_APP'],
])('opened from %s to go on to %s, a sign-up counts as %s', (createdFrom, redirectTo, origin) => {
  expect(signUpOrigin({ createdFrom, redirectTo })).toBe(origin);
});
