/*
 * Checks the label a host sees and the time limits for writing and changing a review, passing
 * `now` into each call instead of faking the clock.
 */
import { dayjs } from '../dayjs';
import { hostCanAddReview, hostCanEditReview, reservationStatus } from './hostVisitStatus';

afterEach(() => setTimeZone('UTC'));

const VISIT = { date: '2024-03-10T12:00:00Z', length: 1 };

test.each([
  ['confirmed', '2024-03-10T12:00:00Z', 'Confirmed'],
  ['confirmed', '2024-03-10T12:10:00Z', 'Active'],
  ['confirmed', '2024-03-10T13:00:00Z', 'Active'],
  ['confirmed', '2024-03-10T13:00:01Z', 'Past'],
  ['waiting', '2024-03-10T11:00:00Z', 'Canceled'],
  ['cancelled_by_timeout', '2024-03-10T13:01:00Z', 'Canceled'],
  ['active', '2024-03-10T12:10:00Z', undefined],
])('for its host a %s visit at %s is %s', (status, now, label) => {
  // The end itself, 13:00:00, still counts as active; a second later the visit is past. A waiting
  // visit reads "Canceled" even before its start.
  expect(reservationStatus({ ...VISIT, status }, dayjs(now))).toBe(label);
  expect(reservationStatus(null, dayjs(now))).toBe('Past');
});

test.each([
  ['UTC', '2024-03-30T11:59:00Z', true],
  ['UTC', '2024-03-30T12:00:00Z', false],
  // The night before the visit the clocks went forward: the days are those of the wall clock.
  ['America/Los_Angeles', '2024-03-29T05:30:00Z', true],
  ['America/Los_Angeles', '2024-03-29T06:00:00Z', false],
])('in %s a host can review a guest at %s: %s', (zone, now, can) => {
  setTimeZone(zone);
  const date = zone === 'UTC' ? VISIT.date : '2024-03-09T07:00:00Z';
  // In Los Angeles this visit is at 23:00 on March 8. By 06:00 UTC on March 29 it is 23:00 on
  // March 28 there: 20 calendar days, though an hour less than 20 times 24 has passed.
  expect(hostCanAddReview({ date }, new Date(now))).toBe(can);
});

test('a host can change a review for five minutes', () => {
  const review = { createdAt: VISIT.date };
  expect(hostCanEditReview(review, new Date('2024-03-10T12:04:59Z'))).toBe(true);
  expect(hostCanEditReview(review, new Date('2024-03-10T12:05:00Z'))).toBe(false);
});
