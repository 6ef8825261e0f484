/*
 * Checks where a step back or on leads by week and by month, with 10 March 2027 as today.
 */
import { periodAfter, periodBefore } from './periods';

const WEDNESDAY = '2027-03-10';

// A week back from 15 March would be 8 March, so today stands in.
test.each([
  ['2027-03-20', 'week', '2027-03-13', '2027-03-27'],
  ['2027-03-15', 'week', '2027-03-10', '2027-03-22'],
  ['2027-05-31', 'month', '2027-04-01', '2027-06-01'],
  ['2027-04-20', 'month', '2027-03-10', '2027-05-01'],
  ['2027-03-31', 'month', '2027-03-10', '2027-04-01'],
] as const)('from %s by the %s: back to %s, on to %s', (day, tab, before, after) => {
  expect(periodBefore(day, tab, WEDNESDAY)).toBe(before);
  expect(periodAfter(day, tab)).toBe(after);
});
