/*
 * Checks how page views are gathered by month and how amounts are written, mostly at the limits
 * where the wording changes.
 */
import { axisLabel, counted, totalText, viewsByMonth } from './viewsGraph';

/**
 * Passed in place of today, so the window stays fixed from August 2026 to July 2027.
 */
const NOW = '2027-07-31';

test('twelve months end with the present one, and count what lies in them', () => {
  const { total, months } = viewsByMonth(
    [
      { date: '2026-07-31', views: 1000 },
      { date: '2026-08-01', views: 5 },
      { date: '2027-07-01', views: 7 },
      { date: '2027-07-20', views: 30 },
    ],
    NOW,
  );
  // The sum of 5, 7 and 30. The 1000 lies one day before the window.
  expect(total).toBe(42);
  expect(months.map(({ name }) => name).join()).toBe('Aug,Sep,Oct,Nov,Dec,Jan,Feb,Mar,Apr,May,Jun,Jul');
  expect(months.map(({ views }) => views)).toEqual([5, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 7]);
});

test.each([
  [0, '0 view'],
  [1, '1 view'],
  [1000, '1000 views'],
  [1001, '1,001 views'],
])('a total of %i', (total, text) => {
  expect(`${totalText(total)} ${counted('view', total)}`).toBe(text);
});

test.each([
  [333.4, '333'],
  [1000, '1000'],
  [1500, '1.5k'],
  [2000, '2k'],
  [12_345, '12.3k'],
])('the line at %d', (value, label) => {
  expect(axisLabel(value)).toBe(label);
});
