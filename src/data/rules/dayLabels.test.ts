/*
 * Checks how days read as headings, ranges, plain dates and the month of joining. Before each test
 * the device is put in Kolkata and its clock held at 01:30 on 5 March 2024 there. Tests that need
 * another zone or moment set it afterwards and so override that start.
 */
import {
  daysFormatter,
  getDateType,
  joinedDateFormat,
  listTitleDateFormatter,
  monthDayYearDashes,
  monthDayYearDashesWithTz,
  monthDayYearSlashes,
  repeatUntilFormatter,
  selectedDayFormatted,
} from './dayLabels';
import { parseStringInTZ } from './zonedDate';

const LOS_ANGELES = 'America/Los_Angeles';
const NEW_YORK = 'America/New_York';

// The same moment is still 4 March on a device in Los Angeles.
beforeEach(() => {
  setTimeZone('Asia/Kolkata');
  jest.useFakeTimers({ now: new Date('2024-03-04T20:00:00Z') });
});

// The second argument stands in for today, so the held clock plays no part. The calendar year
// decides, not the distance: 31 December 2026 is only 69 days back and still gets its year,
// without a weekday.
test.each([
  ['2027-03-10', 'Today, March 10'],
  ['2027-03-11', 'Thursday, March 11'],
  ['2026-12-31', 'December 31, 2026'],
  ['2028-03-10', 'March 10, 2028'],
])('%s reads %s', (day, text) => expect(selectedDayFormatted(day, '2027-03-10')).toBe(text));

// A moment is first reduced to its day on the device, so 20:00 UTC on 4 March heads as 5 March.
// Rows with one element use the default short weekday.
test.each([
  [['2024-03-05'], 'Today, March 5'],
  [[null], 'Today, March 5'],
  [['2024-03-04T20:00:00Z'], 'Today, March 5'],
  [['2024-03-08'], 'Fri, March 8'],
  [['2024-03-08', 'EEEE, '], 'Friday, March 8'],
  [['2024-03-08', 'EEEE, ', 'any'], 'Friday, March 8, 2024'],
  [['2023-12-18'], 'Mon, December 18, 2023'],
] as [Parameters<typeof listTitleDateFormatter>, string][])('the heading of %j is %s', (day, heading) => {
  expect(listTitleDateFormatter(...day)).toBe(heading);
});

// Within one month the second day drops its month name. The last row has March twice but in
// different years, so it takes the form that names both months.
test.each([
  ['2024-03-08', '2024-03-08', 'simple', 'Friday, March 8, 2024'],
  ['2024-03-05', '2024-03-07', 'period', 'March 5 - 7, 2024'],
  ['2024-03-30', '2024-04-02', 'period', 'Mar 30 - Apr 2, 2024'],
  ['2023-03-05', '2024-03-07', 'period', 'Mar 5 - Mar 7, 2024'],
])('%s to %s is a %s choice: %s', (first, second, type, text) => {
  expect(getDateType([first, second])).toBe(type);
  expect(daysFormatter([first, second])).toBe(text);
});

test('a repetition ends on a day of the spot, or never', () => {
  expect(repeatUntilFormatter('2024-03-06T07:59:59.999Z', 'America/Los_Angeles')).toBe('March 5, 2024');
  expect(repeatUntilFormatter(null, 'America/Los_Angeles')).toBe('Indefinitely');
});

describe.each([LOS_ANGELES, 'Europe/Berlin', 'Asia/Kolkata'])('on a device in %s', (device) => {
  // Runs after the outer `beforeEach`, so this zone replaces Kolkata for each case. In a
  // `beforeAll` it would be overwritten before the first one.
  beforeEach(() => setTimeZone(device));

  test.each([
    ['2024-03-10', NEW_YORK, '2024-03-10T05:00:00.000Z', '2024-03-10 00:00'],
    ['2024-03-10T05:00:00Z', LOS_ANGELES, '2024-03-10T05:00:00.000Z', '2024-03-09 21:00'],
    // Clocks east of UTC change before that day has begun in UTC.
    ['2024-10-06', 'Australia/Sydney', '2024-10-05T14:00:00.000Z', '2024-10-06 00:00'],
    [new Date('2024-11-03T09:30Z'), LOS_ANGELES, '2024-11-03T09:30:00.000Z', '2024-11-03 01:30'],
  ])('%s is read in %s', (value, zone, instant, shown) => {
    const zoned = parseStringInTZ(value, zone);
    // The instant and the clock reading are checked apart, since a value shifted to the right
    // reading could still stand for the wrong moment.
    expect(zoned?.toISOString()).toBe(instant);
    expect(zoned?.format('YYYY-MM-DD HH:mm')).toBe(shown);
    expect(monthDayYearDashes(zoned)).toBe(shown.slice(0, 10));
    expect(monthDayYearDashesWithTz(value, zone)).toBe(shown.slice(0, 10));
  });
});

test("dates without a spot are read in the device's zone", () => {
  const evening = '2024-03-31T23:30:00Z';
  const texts = [LOS_ANGELES, 'Asia/Kolkata'].map((device) => {
    // Has to come before the texts are made, because they read the device's zone at the moment of
    // the call.
    setTimeZone(device);
    return [monthDayYearDashes(evening), monthDayYearSlashes(evening), joinedDateFormat(evening)];
  });
  expect(texts).toEqual([
    ['2024-03-31', '3 / 31 / 2024', 'Joined March 2024'],
    ['2024-04-01', '4 / 1 / 2024', 'Joined April 2024'],
  ]);
});

test('a missing date has its own text', () => {
  // Replaces the moment in March 2024 that was set before the test, so "May 2025" can only come
  // from the current clock.
  jest.useFakeTimers({ now: new Date('2025-05-15') });
  expect(joinedDateFormat(null)).toBe('Joined May 2025');
  expect(parseStringInTZ('', NEW_YORK)).toBeNull();
  expect(monthDayYearDashes(null)).toBe('');
  expect(monthDayYearSlashes('')).toBe('MM / DD / YYYY');
  expect(monthDayYearSlashes(null, false)).toBe('');
});
