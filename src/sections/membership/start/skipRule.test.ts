/*
 * Runs skipText over a table of starts and compares the label, with undefined for no way past the
 * sign-up: from the checkout, a spot open to everybody gives a required guest the limited-time
 * label, while a spot for members gives none.
 */
import { skipText } from './skipRule';

const OPEN = { globalRequiredRoamcard: false };
const FOR_MEMBERS = { globalRequiredRoamcard: true };

test.each`
  source               | createdFrom     | required | spot           | text
  ${'APP_CHECKOUT'}    | ${'APP_SPOT'}   | ${false} | ${OPEN}        | ${'Skip'}
  ${'APP_CHECKOUT'}    | ${'APP_SPOT'}   | ${false} | ${FOR_MEMBERS} | ${'Skip'}
  ${'APP_CHECKOUT'}    | ${'APP_SPOT'}   | ${true}  | ${OPEN}        | ${'Skip (limited time)'}
  ${'APP_CHECKOUT'}    | ${'APP_SPOT'}   | ${true}  | ${FOR_MEMBERS} | ${undefined}
  ${'HOMELP_APP'}      | ${'HOMELP_APP'} | ${true}  | ${undefined}   | ${'Skip'}
  ${'APP_MEMBERSHIPS'} | ${'APP_SPOT'}   | ${false} | ${OPEN}        | ${undefined}
`('from $source, required: $required: $text', ({ text, ...start }) => {
  expect(skipText(start)).toBe(text);
});
