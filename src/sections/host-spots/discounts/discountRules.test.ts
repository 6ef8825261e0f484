/*
 * Checks the day arithmetic of discount codes with the device and the spot in different time
 * zones. Days are compared as "YYYY-MM-DD" strings, whose alphabetical order is also their order
 * in time.
 */
import { dayjs } from '@/data/rules/dayjs';
import { expiredNow, isExpired, sentExpiry } from './discountRules';

// The zone is shared by the tests, so it is put back after each.
afterEach(() => setTimeZone('UTC'));

test.each([
  ['2027-03-09', true],
  ['2027-03-10', false],
  ['2027-03-11', false],
  [null, false],
])('on 10 March a code until %s is expired: %s', (expiredAt, expired) => {
  // In Los Angeles the day of a bare date would begin the evening before.
  setTimeZone('America/Los_Angeles');
  expect(isExpired({ expiredAt }, dayjs('2027-03-10T23:30'))).toBe(expired);
});

test.each([
  ['America/Los_Angeles', 'America/New_York', '2027-03-10T21:30:00-08:00'],
  ['America/Los_Angeles', 'Asia/Kolkata', '2027-03-10T21:30:00-08:00'],
  ['Asia/Kolkata', 'America/Los_Angeles', '2027-03-10T03:00:00+05:30'],
  ['Europe/London', 'Europe/London', '2027-03-10T12:00:00Z'],
])('on a device in %s a code of a spot in %s is dead at once', (device, zone, now) => {
  setTimeZone(device);
  // Cut to its day in UTC. In the first row it is already 11 March in UTC, so one day back gives
  // the 10th, still today on the device, and a second step gives the 9th.
  const day = expiredNow(zone, dayjs(now)).slice(0, 10);
  // The Swedish locale writes dates as "2027-03-10", which makes them comparable with the day
  // above.
  const today = new Date(now).toLocaleDateString('sv', { timeZone: zone });
  expect(day < today).toBe(true);
  expect(isExpired({ expiredAt: day }, dayjs(now))).toBe(true);
});

test('a day begins when it does at the spot, and is the same one in UTC', () => {
  setTimeZone('Asia/Kolkata');
  expect(sentExpiry('2027-03-15', 'America/New_York')).toBe('2027-03-15T04:00:00.000Z');
  // Midnight in London is 23:00 UTC on the 14th in summer, so the start of the 15th in UTC is sent
  // instead.
  expect(sentExpiry('2027-06-15', 'Europe/London')).toBe('2027-06-15T00:00:00.000Z');
  expect(sentExpiry(null, 'America/New_York')).toBeNull();
});
