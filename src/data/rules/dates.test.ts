/*
 * Checks how dates are read, shown and joined with a time of day. The suite repeats its cases on
 * devices in three zones with the same expected values, so what belongs to a spot's zone may not
 * lean on the device. The tests after it cover texts that do follow the device, and missing
 * values.
 */
import {
  daysPeriodAmount,
  formatDateWithTZ,
  joinedDateFormat,
  monthDayYearDashes,
  monthDayYearDashesWithTz,
  monthDayYearSlashes,
  parseStringInTZ,
  unitDateAndTime,
} from './dates';
import { inZone } from './zonedDate';

const LOS_ANGELES = 'America/Los_Angeles';
const NEW_YORK = 'America/New_York';
const SYDNEY = 'Australia/Sydney';

// The results that belong to a spot's zone are the same wherever the device is.
describe.each([LOS_ANGELES, 'Europe/Berlin', 'Asia/Kolkata'])('on a device in %s', (device) => {
  beforeAll(() => setTimeZone(device));

  // The last row lies in an hour that Los Angeles has twice. Clocks went back at 09:00 UTC, so
  // 09:30 UTC is the second 01:30, eight hours behind UTC.
  test.each([
    ['2024-03-10', NEW_YORK, '2024-03-10T05:00:00.000Z', '2024-03-10 00:00'],
    ['2024-03-10T05:00:00Z', LOS_ANGELES, '2024-03-10T05:00:00.000Z', '2024-03-09 21:00'],
    // Clocks east of UTC change before that day has begun in UTC.
    ['2024-10-06', SYDNEY, '2024-10-05T14:00:00.000Z', '2024-10-06 00:00'],
    [new Date('2024-11-03T09:30Z'), LOS_ANGELES, '2024-11-03T09:30:00.000Z', '2024-11-03 01:30'],
  ])('%s is read in %s', (value, zone, instant, shown) => {
    const zoned = parseStringInTZ(value, zone);
    expect(zoned?.toISOString()).toBe(instant);
    expect(zoned?.format('YYYY-MM-DD HH:mm')).toBe(shown);
    // The zoned value brings its own zone along, while the next call gets the raw value and the
    // zone apart. Both have to give the same date.
    expect(monthDayYearDashes(zoned)).toBe(shown.slice(0, 10));
    expect(monthDayYearDashesWithTz(value, zone)).toBe(shown.slice(0, 10));
  });

  test.each([
    ['2024-03-10T16:30:00Z', 'EEEE, LLLL d', LOS_ANGELES, 'Sunday, March 10'],
    ['2024-03-10T16:30:00Z', 'h:mm aaaa', LOS_ANGELES, '9:30 a.m.'],
    // 2:30 does not exist that day on a device in Los Angeles.
    ['2024-03-10T12:30:00Z', 'h:mm a', 'Pacific/Honolulu', '2:30 AM'],
    ['2024-03-10', 'yyyy-MM-dd', undefined, '2024-03-10'],
  ])('%s as "%s" in %s is %s', (value, pattern, zone, text) => {
    expect(formatDateWithTZ(value, pattern, zone)).toBe(text);
  });

  // In the autumn row for 01:30, which comes twice, the earlier one counts: 08:30 UTC, seven hours
  // behind. By 10:00 that day the distance is eight hours, hence 18:00 UTC.
  test.each([
    // Days on which clocks change: each zone has its own, and an hour that is skipped counts on from before.
    ['2024-11-03', '10:00', LOS_ANGELES, '2024-11-03T18:00'],
    ['2024-11-03', '01:30', LOS_ANGELES, '2024-11-03T08:30'],
    ['2024-11-03', '23:00', LOS_ANGELES, '2024-11-04T07:00'],
    ['2024-03-10', '10:00', LOS_ANGELES, '2024-03-10T17:00'],
    ['2024-03-10', '01:30', LOS_ANGELES, '2024-03-10T09:30'],
    ['2024-03-10', '02:30', LOS_ANGELES, '2024-03-10T10:30'],
    ['2026-03-08', '10:00', LOS_ANGELES, '2026-03-08T17:00'],
    ['2026-11-01', '10:00', LOS_ANGELES, '2026-11-01T18:00'],
    ['2024-10-27', '10:00', 'Europe/London', '2024-10-27T10:00'],
    ['2024-03-31', '10:00', 'Europe/London', '2024-03-31T09:00'],
    ['2024-10-06', '10:00', SYDNEY, '2024-10-05T23:00'],
    // A zone that keeps its clocks, and an ordinary day.
    ['2024-03-10', '10:00', 'America/Phoenix', '2024-03-10T17:00'],
    ['2024-03-17', '10:00', LOS_ANGELES, '2024-03-17T17:00'],
  ])('%s at %s in %s is %s UTC', (date, time, zone, instant) => {
    // The time is picked on a day in January so that only its hour and minute may count. If its
    // winter offset came along, 10:00 on 17 March in Los Angeles would be 18:00 UTC instead of
    // 17:00.
    const picked = inZone(`2024-01-15 ${time}`, zone);
    // Without the added Z the text would be read in the device's zone, and the expected instant
    // would differ from device to device.
    expect(unitDateAndTime(date, picked, zone)).toEqual(new Date(`${instant}Z`));
  });

  test('seven days keep their time of day when the clocks change', () => {
    // Months count from 0, so 2 is March. The week spans 10 March, when Los Angeles loses an hour:
    // steps of 24 hours would show 10:30 from that day on.
    const start = new Date(2024, 2, 8, 9, 30);
    expect(daysPeriodAmount(start)).toEqual(
      [8, 9, 10, 11, 12, 13, 14].map((day) => new Date(2024, 2, day, 9, 30)),
    );
    expect(daysPeriodAmount(start, 0)).toEqual([]);
  });
});

test("dates without a spot are read in the device's zone", () => {
  // This is 16:30 on 31 March in Los Angeles but 05:00 on 1 April in Kolkata, so the day and the
  // month both differ.
  const evening = '2024-03-31T23:30:00Z';
  const texts = [LOS_ANGELES, 'Asia/Kolkata'].map((device) => {
    setTimeZone(device);
    return [monthDayYearDashes(evening), monthDayYearSlashes(evening), joinedDateFormat(evening)];
  });
  expect(texts).toEqual([
    ['2024-03-31', '3 / 31 / 2024', 'Joined March 2024'],
    ['2024-04-01', '4 / 1 / 2024', 'Joined April 2024'],
  ]);
});

test('a missing date has its own text', () => {
  jest.useFakeTimers({ now: new Date('2025-05-15') });
  // `dayjs(null)` is an invalid date and `dayjs(undefined)` is now, so null has to be turned into
  // undefined before it gets there.
  expect(joinedDateFormat(null)).toBe('Joined May 2025');
  expect(parseStringInTZ('', NEW_YORK)).toBeNull();
  expect(monthDayYearDashes(null)).toBe('');
  expect(monthDayYearSlashes('')).toBe('MM / DD / YYYY');
  expect(monthDayYearSlashes(null, false)).toBe('');
});
