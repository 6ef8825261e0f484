/*
 * Runs `visitOptions` at a fixed clock on one day and compares the first start, the last start and
 * the longest stay it offers.
 */
import { dayjs } from '@/data/rules/dayjs';
import { visitOptions } from './visitOptions';

const TODAY = '2027-05-03';

// Columns: the clock, the day, the chosen start, then the results. At 23:40 the first start would
// be 24, so nothing is left.
test.each<[string, string | undefined, number | undefined, [number?, number?], number?]>([
  ['14:30', TODAY, undefined, [14.5, 23], 8],
  ['14:31', TODAY, undefined, [15, 23], 8],
  ['20:45', TODAY, undefined, [21, 23], 3],
  ['20:45', TODAY, 22, [21, 23], 2],
  ['23:40', TODAY, undefined, [], undefined],
  ['20:45', '2027-05-04', 19, [0, 23], 5],
  ['20:45', undefined, 19, [], undefined],
])('at %s a visit on %s from %s', (clock, startDate, startTime, [first, last], longest) => {
  const { times, lengths } = visitOptions({ startDate, startTime }, dayjs(`${TODAY}T${clock}`));
  expect([times[0]?.value, times.at(-1)?.value, lengths.at(-1)?.value]).toEqual([first, last, longest]);
});
