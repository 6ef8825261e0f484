/*
 * Checks that a real calendar day, alone or with a valid time, comes back unchanged and that
 * anything else throws.
 */
import { checkedDate } from './time';

test.each([
  ['2028-02-29', true],
  ['2027-02-29', false],
  ['2027-03-10T20:00:00.000Z', true],
  ['2027-03-10T25:00:00Z', false],
  ['10 March 2027', false],
  ['', false],
])('"%s" is a date: %s', (text, isDate) => {
  const check = () => checkedDate(text);
  if (isDate) expect(check()).toBe(text);
  else expect(check).toThrow('is not a date');
});
