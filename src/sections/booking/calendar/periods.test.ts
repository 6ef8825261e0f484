/*
 * Checks the steps back and on for both calendar tabs. The clock is fixed because the step back
 * stops at today.
 */
import { dayjs } from '@/data/rules/dayjs';
import { patternDate } from '@/data/rules/days';
import { periodAfter, periodBefore } from './periods';

// A Wednesday.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2027-03-10T15:00') }));
afterEach(() => void jest.useRealTimers());

// For 2027-04-20 by the month, the first of March is past already, so the step back gives the
// fixed today.
test.each([
  ['2027-03-20', 'week', '2027-03-13', '2027-03-27'],
  ['2027-03-15', 'week', '2027-03-10', '2027-03-22'],
  ['2027-05-31', 'month', '2027-04-01', '2027-06-01'],
  ['2027-04-20', 'month', '2027-03-10', '2027-05-01'],
  ['2027-03-31', 'month', '2027-03-10', '2027-04-01'],
] as const)('from %s by the %s: back to %s, on to %s', (day, tab, before, after) => {
  expect(patternDate(periodBefore(dayjs(day), tab))).toBe(before);
  expect(patternDate(periodAfter(dayjs(day), tab))).toBe(after);
});
