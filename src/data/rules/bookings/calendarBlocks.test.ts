/*
 * Checks block lengths and overlaps against fixed moments, which `at` puts on the Los Angeles wall
 * clock. The length cases run once for each of three device zones, because the result must depend
 * on the zone the block carries and not on the device's. Of the two tables after them, the first
 * compares full moments and the second clock times alone.
 */
import {
  blockDurationIn,
  isWholeDayBlocked,
  reservationInsideTimeBoundary,
  timeInsideBlock,
} from './calendarBlocks';
import { inZone } from '../zonedDate';

const SPOT_ZONE = 'America/Los_Angeles';
const at = (text: string) => inZone(text, SPOT_ZONE);

describe.each([SPOT_ZONE, 'Europe/Berlin', 'Asia/Kolkata'])('on a device in %s', (device) => {
  beforeAll(() => setTimeZone(device));

  test.each([
    ['2024-03-05T08:00:00Z', '2024-03-06T07:59:59Z', 1439, true],
    ['2024-03-05T08:00:00Z', '2024-03-06T07:58:59Z', 1438, false],
    // The days of 23 and of 25 hours are whole days too.
    ['2024-03-10T08:00:00Z', '2024-03-11T06:59:59Z', 1439, true],
    ['2024-11-03T07:00:00Z', '2024-11-04T07:59:59Z', 1439, true],
    // 22:00 to 2:00, and three whole days.
    ['2024-03-06T06:00:00Z', '2024-03-06T10:00:00Z', 1438, false],
    ['2024-03-05T08:00:00Z', '2024-03-08T07:59:59Z', 1438, false],
  ])('a block from %s to %s lasts %i minutes', (starts, ends, minutes, wholeDay) => {
    const block = { starts: at(starts), ends: at(ends) };
    // March 10 has only 22:59:59 between these ends, but its wall clock still runs from 00:00:00
    // to 23:59:59, hence 1439. The 1438 of the blocks over midnight is a fixed value, not a
    // measured length.
    expect(blockDurationIn(block)).toBe(minutes);
    expect(isWholeDayBlocked(block)).toBe(wholeDay);
  });
});

test.each([
  ['2024-03-05T10:00:00.000Z', false],
  ['2024-03-05T10:00:00.001Z', true],
  ['2024-03-05T12:00:00.000Z', false],
])('%s inside a block from 10 to 12: %s', (time, inside) => {
  const [starts, ends] = [at('2024-03-05T10:00:00Z'), new Date('2024-03-05T12:00:00Z')];
  expect(timeInsideBlock(time, { starts, ends })).toBe(inside);
  // With the bounds swapped a time would have to be after 12 and before 10, so none is inside.
  expect(timeInsideBlock(time, { starts: ends, ends: starts })).toBe(false);
});

test.each([
  ['10:00', 1, true],
  ['11:00', 1, true],
  ['09:30', 1, true],
  ['09:00', 1, false],
  ['12:00', 1, false],
])('a visit at %s for %i hour meets a block from 10 to 12 of another day: %s', (time, length, meets) => {
  const block = { starts: at('2024-03-05 10:00'), ends: at('2024-03-05 12:00') };
  const reservation = { date: at(`2024-07-20 ${time}`).toISOString(), length };
  // A visit at 09:30 ends at 10:30, inside the block; one at 09:00 ends at 10:00 and only touches
  // it. July is on summer time and March 5 is not, so equal clock times here have different UTC
  // hours.
  expect(reservationInsideTimeBoundary(block, reservation, SPOT_ZONE)).toBe(meets);
});
