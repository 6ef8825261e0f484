/*
 * Checks day headings, ranges and repetition ends at one held moment: 20:00 UTC on 4 March 2024,
 * which is 01:30 on 5 March in Kolkata. The cases pass no `now` of their own, so "Today" and the
 * years left out follow from that clock.
 */
import { daysFormatter, getDateType, listTitleDateFormatter, repeatUntilFormatter } from './calendarLabels';

// The same moment is still 4 March on a device in Los Angeles.
beforeAll(() => {
  setTimeZone('Asia/Kolkata');
  jest.useFakeTimers({ now: new Date('2024-03-04T20:00:00Z') });
});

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

test.each([
  ['2024-03-08', '2024-03-08', 'simple', 'Friday, March 8, 2024'],
  ['2024-03-05', '2024-03-07', 'period', 'March 5 - 7, 2024'],
  ['2024-03-30', '2024-04-02', 'period', 'Mar 30 - Apr 2, 2024'],
  ['2023-03-05', '2024-03-07', 'period', 'Mar 5 - Mar 7, 2024'],
])('%s to %s is a %s choice: %s', (first, second, type, text) => {
  expect(getDateType([first, second])).toBe(type);
  expect(daysFormatter([first, second])).toBe(text);
});

// The stop is the last millisecond of 5 March in Los Angeles, eight hours behind UTC. Read in UTC
// or on the device it would say March 6.
test('a repetition ends on a day of the spot, or never', () => {
  expect(repeatUntilFormatter('2024-03-06T07:59:59.999Z', 'America/Los_Angeles')).toBe('March 5, 2024');
  expect(repeatUntilFormatter(null, 'America/Los_Angeles')).toBe('Indefinitely');
});
