/*
 * Checks how taps change a range, and which days of a range get which mark. The mark tests go
 * through `kinds`, which turns the marks into short texts and drops the entry that has `marked`,
 * so the results do not depend on the day the tests run. Ranges across clock changes are tried in
 * several zones.
 */
import { newRange, setupMarkedDates } from './dayRange';

// The zone cases below set a zone of their own, so UTC is put back after each test.
afterEach(() => setTimeZone('UTC'));

test.each([
  [null, null, '2025-03-10', '2025-03-10', '2025-03-10'],
  ['2025-03-10', '2025-03-10', '2025-03-10', null, null],
  ['2025-03-10', '2025-03-20', '2025-03-20', null, null],
  ['2025-03-10', '2025-03-20', '2025-03-15', '2025-03-10', '2025-03-15'],
  ['2025-03-10', '2025-03-20', '2025-03-25', '2025-03-10', '2025-03-25'],
  ['2025-03-10', '2025-03-10', '2025-03-07', '2025-03-07', '2025-03-10'],
  ['2025-03-10', null, '2025-03-07', '2025-03-07', null],
])('a range from %s to %s becomes, by a tap on %s, one from %s to %s', (start, end, tapped, from, to) => {
  expect(newRange(start, end, tapped)).toEqual({ newStartDate: from, newEndDate: to });
});

/** The marked days apart from today, each with the kind of its mark. */
const kinds = (start: string, end: string | null) =>
  Object.entries(setupMarkedDates(start, end)).flatMap(([day, { marked, startingDay, endingDay }]) =>
    marked ? [] : [`${day} ${startingDay ? 'start' : endingDay ? 'end' : 'middle'}`],
  );

test.each(['America/Los_Angeles', 'Asia/Kolkata', 'Pacific/Auckland', 'Africa/Cairo'])(
  'in %s every day of a range is marked, also when the clocks change',
  (zone) => {
    setTimeZone(zone);
    // In Los Angeles 9 March 2025 has 23 hours, so steps of 24 hours from midnight would drift off
    // the start of the day.
    expect(kinds('2025-03-08', '2025-03-11')).toEqual([
      '2025-03-08 start',
      '2025-03-09 middle',
      '2025-03-10 middle',
      '2025-03-11 end',
    ]);
    // Cairo's clocks skip the first hour of the 25th.
    expect(kinds('2025-04-25', '2025-04-26')).toEqual(['2025-04-25 start', '2025-04-26 end']);
  },
);

test('a range of one day has no end mark, and one the wrong way round marks its ends alone', () => {
  expect(kinds('2025-03-08', null)).toEqual(['2025-03-08 start']);
  expect(kinds('2025-03-08', '2025-03-08')).toEqual(['2025-03-08 start']);
  // The end lies before the start, so no middle days are expected between them.
  expect(kinds('2025-03-08', '2025-03-05')).toEqual(['2025-03-08 start', '2025-03-05 end']);
});
