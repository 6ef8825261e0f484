import { dayjs } from './dayjs';
import { generateFourDays, generateWeek, isWeekend, patternDate, selectedDayFormatted } from './days';

// A Wednesday; the clocks change on the Sunday after it.
const NOW = '2027-03-10T22:30';

beforeEach(() => {
  setTimeZone('America/New_York');
  jest.useFakeTimers({ now: new Date(NOW) });
});
afterEach(() => {
  jest.useRealTimers();
  setTimeZone('UTC');
});

test.each([
  ['2027-03-10T01:00', 'Today, March 10'],
  ['2027-03-11T01:00', 'Thursday, March 11'],
  ['2026-12-31T23:00', 'December 31, 2026'],
  ['2028-03-10T01:00', 'March 10, 2028'],
])('%s reads %s', (day, text) => expect(selectedDayFormatted(dayjs(day))).toBe(text));

test('days follow each other whatever the time of day', () => {
  const day = dayjs('2027-03-13T23:30');
  expect(generateFourDays(day).map(patternDate)).toEqual([
    '2027-03-13',
    '2027-03-14',
    '2027-03-15',
    '2027-03-16',
  ]);
  const week = generateWeek(dayjs(NOW));
  expect(week.map(patternDate)).toEqual(
    ['07', '08', '09', '10', '11', '12', '13'].map((date) => `2027-03-${date}`),
  );
  expect(week.map(isWeekend)).toEqual([true, false, false, false, false, false, true]);
  expect(patternDate(day)).toBe('2027-03-13');
});
