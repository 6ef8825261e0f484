/*
 * Checks how start hours are put into parts of the day, which part shows first, and how the days
 * without times carry over from one answer to the next.
 */
import { firstDayType, timesByDayType, withUnavailableDays } from './dayTimes';

// 12 and 17 stand on the bounds and belong to the later part.
test('times are sorted by their size into the parts of the day', () => {
  expect(timesByDayType([17, 9.5, 12, 11.5, 16.5, 20])).toEqual({
    morning: [9.5, 11.5],
    afternoon: [12, 16.5],
    evening: [17, 20],
  });
});

test.each([
  [[9, 13, 18], 'morning'],
  [[18, 13], 'afternoon'],
  [[18], 'evening'],
  [[], 'evening'],
])('of %j the first to show is the %s', (times, dayType) => {
  expect(firstDayType(timesByDayType(times))).toBe(dayType);
});

const SATURDAY = '2027-03-13';
// Saturday is known beforehand in each case. Its own answer can free it, and doesn't double it.
test.each([
  ['its own answer without it', { startDate: SATURDAY, unavailableDates: [] }, []],
  ['its own answer with it', { startDate: SATURDAY, unavailableDates: [SATURDAY] }, [SATURDAY]],
  [
    'the answer of another day',
    { startDate: '2027-03-20', unavailableDates: ['2027-03-21'] },
    [SATURDAY, '2027-03-21'],
  ],
  ['an answer without lists', { startDate: null, unavailableDates: null }, [SATURDAY]],
])('a day without times, after %s', (_, answer, days) => {
  expect(withUnavailableDays([SATURDAY], answer)).toEqual(days);
});
