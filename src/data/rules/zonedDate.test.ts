/*
 * Runs the same checks on devices in four zones, since neither a zoned value nor its text may
 * depend on where the device is. The dates lie on days when clocks change, where arithmetic on the
 * device's local time would slip by an hour. The first table checks the value and what is counted
 * from it, the second its formatted text.
 */
import { dayjs } from './dayjs';
import { formatDateWithTZ, inZone } from './zonedDate';

// On 10 March 2024 the United States change their clocks, on 31 March Europe does.
describe.each(['America/Los_Angeles', 'Europe/Berlin', 'Asia/Kolkata', 'Europe/London'])(
  'on a device in %s',
  (device) => {
    // The bodies of all the groups run before the first test does, so the zone has to be set in a
    // hook.
    beforeAll(() => setTimeZone(device));

    test.each([
      ['2024-03-10T09:30:00Z', 'America/New_York', '2024-03-10T05:30:00-04:00'],
      ['2024-03-10T12:30:00Z', 'Pacific/Honolulu', '2024-03-10T02:30:00-10:00'],
      ['2024-03-31T02:30:00+00:00', 'Africa/Abidjan', '2024-03-31T02:30:00+00:00'],
      ['2024-03-31', 'America/New_York', '2024-03-31T00:00:00-04:00'],
      ['2024-03-10 02:30', 'Pacific/Honolulu', '2024-03-10T02:30:00-10:00'],
    ])('%s in %s is %s, and counts on from there', (text, zone, shown) => {
      const value = inZone(text, zone);
      const instant = new Date(shown);
      // The day as the zone sees it; the limits below must fall on it.
      const date = shown.slice(0, 10);

      expect(value.format()).toBe(shown);
      expect(value.toDate()).toEqual(instant);
      expect(value.diff(instant)).toBe(0);
      expect(value.isSame(dayjs(instant))).toBe(true);
      // Five hours must be five real hours, even across the device's own change of clocks.
      expect(value.add(5, 'hour').valueOf() - value.valueOf()).toBe(5 * 3_600_000);
      expect(value.startOf('day').format('YYYY-MM-DD HH:mm')).toBe(`${date} 00:00`);
      expect(value.endOf('day').format('YYYY-MM-DD HH:mm')).toBe(`${date} 23:59`);
      expect(value.add(1, 'day').subtract(1, 'day').format()).toBe(shown);
    });

    test.each([
      ['2024-03-10T16:30:00Z', 'EEEE, LLLL d', 'America/Los_Angeles', 'Sunday, March 10'],
      ['2024-03-10T16:30:00Z', 'h:mm aaaa', 'America/Los_Angeles', '9:30 a.m.'],
      // 2:30 does not exist that day on a device in Los Angeles.
      ['2024-03-10T12:30:00Z', 'h:mm a', 'Pacific/Honolulu', '2:30 AM'],
      ['2024-03-10', 'yyyy-MM-dd', undefined, '2024-03-10'],
    ])('%s as "%s" in %s is %s', (value, pattern, zone, text) => {
      expect(formatDateWithTZ(value, pattern, zone)).toBe(text);
    });
  },
);
