/*
 * Checks the plain functions behind the list: how a range is worded, which period the server is
 * asked for and how visits are put under headings. Two of the tests set the device's time zone
 * first, because midnight falls at another instant in each zone.
 */
import { dayjs } from '@/data/rules/dayjs';
import { inZone } from '@/data/rules/zonedDate';
import { rangeLabel, requestedReservations } from './reservationFilter';
import { reservationSections } from './reservationSections';

test.each([
  ['2025-01-03', '2025-01-03', 'January 3, 2025'],
  ['2025-01-03', '2025-01-05', '3 - 5 January, 2025'],
  ['2025-01-30', '2025-02-02', 'January 30 - February 2, 2025'],
  ['2024-12-30', '2025-01-02', 'December 30, 2024 - January 2, 2025'],
])('the range from %s to %s reads "%s"', (from, to, label) => expect(rangeLabel({ from, to })).toBe(label));

test('a range is asked for from the device’s midnight to the one after its last day', () => {
  setTimeZone('America/Los_Angeles');
  // Los Angeles is at UTC-8 when March 7 begins and at UTC-7 when March 9 does, so these two days
  // last 47 hours, not 48.
  const { filter } = requestedReservations('past', { from: '2026-03-07', to: '2026-03-08' });
  // The clocks change on the second day.
  expect(filter).toEqual({ status: [], from: '2026-03-07T08:00:00.000Z', to: '2026-03-09T07:00:00.000Z' });
  expect(requestedReservations('canceled', { from: null, to: null }).filter).toEqual({
    status: ['declined', 'canceled'],
  });
});

test('visits to come stand under the day of their spot, the others under their number', () => {
  setTimeZone('Asia/Kolkata');
  const spot = { timezone: 'America/New_York' };
  // The second visit is at 23:00 on January 6 in New York but at 09:30 on the 7th in Kolkata, so
  // it joins the first one only if the spot's zone is used.
  const visits = ['2025-01-06T20:00:00Z', '2025-01-07T04:00:00Z', '2025-01-08T15:00:00Z'].map((date) => ({
    date,
    length: 1,
    spot,
  }));
  const now = dayjs('2025-01-06T12:00:00+05:30');
  expect(inZone(visits[1]!.date, spot.timezone).format('D')).toBe('6');
  const upcoming = reservationSections(visits, { totalCount: 3 }, 'upcoming', now);
  expect(upcoming.map(({ title, data }) => [title, data.length])).toEqual([
    ['Today, January 6', 2],
    ['Wednesday, January 8', 1],
  ]);
  // The total of 25 differs from the three visits passed, which shows that the heading counts what
  // the server has and not what is loaded.
  const totals = { totalCount: 25, totalEarnings: 180 };
  expect(reservationSections(visits, totals, 'past')).toEqual([
    { title: '25 past reservations', data: visits, past: true, totalEarnings: 180 },
  ]);
  expect(reservationSections(visits.slice(0, 1), { ...totals, totalCount: 1 }, 'range')).toEqual([
    { title: '1 reservation found', data: visits.slice(0, 1), period: true, totalEarnings: 180 },
  ]);
  expect(reservationSections([], totals, 'canceled')).toEqual([]);
});
