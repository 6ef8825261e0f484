import {
  blockDurationIn,
  getWeekDay,
  isWholeDayBlocked,
  repeatUntilDay,
  reservationInsideTimeBoundary,
  roundEndTime,
  startTimeBeforeEnd,
  timeInsideBlock,
  toEndOfLocalDate,
  toStartOfLocalDate,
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
    expect(blockDurationIn(block)).toBe(minutes);
    expect(isWholeDayBlocked(block)).toBe(wholeDay);
  });

  test('the limits of a date belong to the zone of the spot', () => {
    const evening = new Date(2024, 2, 10, 20);
    expect(toStartOfLocalDate(evening, 'America/New_York')).toEqual(new Date('2024-03-10T05:00Z'));
    expect(toEndOfLocalDate(evening, 'America/New_York')).toEqual(new Date('2024-03-11T03:59:59.999Z'));
    expect(toStartOfLocalDate('2024-11-04', SPOT_ZONE)).toEqual(new Date('2024-11-04T08:00Z'));
    expect(repeatUntilDay('2024-03-05', SPOT_ZONE)).toBe('2024-03-06T07:59:59.999Z');
    expect(repeatUntilDay('2024-03-10', SPOT_ZONE)).toBe('2024-03-11T06:59:59.999Z');
  });

  test('the week day is that of the device', () => {
    expect(getWeekDay(new Date(2024, 2, 10, 0, 30))).toBe('0');
    expect(getWeekDay(inZone(new Date(2024, 2, 10, 0, 30).toISOString(), 'Pacific/Kiritimati'))).toBe('0');
  });
});

test.each([
  ['10:29:00', '10:30:00'],
  ['23:59:59', '00:00:59'],
  ['10:30:00', '10:30:00'],
  ['10:15:00', '10:15:00'],
])('the end %s becomes %s', (end, rounded) => {
  setTimeZone('Asia/Kolkata');
  expect(roundEndTime(at(`2024-03-05 ${end}`)).format('HH:mm:ss')).toBe(rounded);
  expect(roundEndTime(`2024-03-05T${end}`).toTimeString()).toContain(rounded);
});

test.each([
  ['23:00', '00:00', true],
  ['00:00', '09:00', true],
  ['09:30', '10:00', true],
  ['00:00', '00:00', false],
  ['10:00', '09:30', false],
  ['10:00', '10:00', false],
])('%s before %s: %s', (start, end, before) => {
  expect(startTimeBeforeEnd(at(`2024-03-06 ${start}`), at(`2024-03-05 ${end}`))).toBe(before);
  expect(startTimeBeforeEnd(null, at(`2024-03-05 ${end}`))).toBe(false);
});

test.each([
  ['2024-03-05T10:00:00.000Z', false],
  ['2024-03-05T10:00:00.001Z', true],
  ['2024-03-05T12:00:00.000Z', false],
])('%s inside a block from 10 to 12: %s', (time, inside) => {
  const [starts, ends] = [at('2024-03-05T10:00:00Z'), new Date('2024-03-05T12:00:00Z')];
  expect(timeInsideBlock(time, { starts, ends })).toBe(inside);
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
  expect(reservationInsideTimeBoundary(block, reservation, SPOT_ZONE)).toBe(meets);
});
