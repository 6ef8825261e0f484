/*
 * Checks where a picker starts for a stored time, and that a time of another zone keeps its date
 * and clock on the device.
 */
import { dayjs } from '@/data/rules/dayjs';
import { inZone } from '@/data/rules/zonedDate';
import { firstPick, onDeviceClock } from './pickedTime';

beforeAll(() => setTimeZone('Asia/Kolkata'));
afterAll(() => setTimeZone('UTC'));

test.each([
  ['2026-03-08T23:59:59', '2026-03-08 00:00:59'],
  ['2026-03-08T23:59:58', '2026-03-08 23:59:58'],
  ['2026-03-08T10:00:00', '2026-03-08 10:00:00'],
])('a picker of %s starts at %s', (time, start) =>
  expect(firstPick(dayjs(time)).format('YYYY-MM-DD HH:mm:ss')).toBe(start),
);

test('a time of another zone shows with the same clock', () => {
  // New York is four hours behind UTC at that moment, so 18:00 becomes 14:00 there, and the device
  // shows 14:00 of its own zone.
  const shown = onDeviceClock(inZone('2026-03-08T18:00:00Z', 'America/New_York'));
  expect(shown.format()).toBe('2026-03-08T14:00:00+05:30');
});
