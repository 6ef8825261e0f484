/*
 * Checks the arithmetic on days, which are plain texts such as '2027-03-10' and become instants
 * only together with a zone. The suite expects the same values on devices in four zones. The last
 * test moves a held clock to see when `today` changes in each zone.
 */
import {
  addMonths,
  daysPeriodAmount,
  fullWeeksMonth,
  generateFourDays,
  generateWeek,
  getWeekDay,
  isWeekend,
  monthByWeeks,
  repeatUntilDay,
  toEndOfLocalDate,
  today,
  toStartOfLocalDate,
  unitDateAndTime,
} from './days';

const LOS_ANGELES = 'America/Los_Angeles';
const SYDNEY = 'Australia/Sydney';

// Days are the same wherever the device is, also where its clocks skip a midnight.
describe.each([LOS_ANGELES, 'Europe/Berlin', 'Asia/Kolkata', 'Africa/Cairo'])(
  'on a device in %s',
  (device) => {
    beforeAll(() => setTimeZone(device));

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
      const [hour = 0, minute = 0] = time.split(':').map(Number);
      // The minutes are those the clock shows, not those that have passed: 23:00 is 1380, yet on 3
      // November it comes 24 hours after midnight in Los Angeles, from 07:00 UTC to 07:00 UTC.
      expect(unitDateAndTime(date, hour * 60 + minute, zone)).toEqual(new Date(`${instant}Z`));
    });

    // 10 March has only 23 hours in New York: it starts five hours behind UTC and ends four
    // behind. The end is the last millisecond of the day, not the next midnight.
    test('the limits of a day belong to the zone of the spot', () => {
      expect(toStartOfLocalDate('2024-03-10', 'America/New_York')).toEqual(new Date('2024-03-10T05:00Z'));
      expect(toEndOfLocalDate('2024-03-10', 'America/New_York')).toEqual(
        new Date('2024-03-11T03:59:59.999Z'),
      );
      expect(toStartOfLocalDate('2024-11-04', LOS_ANGELES)).toEqual(new Date('2024-11-04T08:00Z'));
      expect(repeatUntilDay('2024-03-05', LOS_ANGELES)).toBe('2024-03-06T07:59:59.999Z');
      // Ends an hour earlier in UTC than the day above, since Los Angeles has gone from eight
      // hours behind to seven.
      expect(repeatUntilDay('2024-03-10', LOS_ANGELES)).toBe('2024-03-11T06:59:59.999Z');
    });

    test('days follow each other over the end of a month and changes of clocks', () => {
      // Cairo moved its clocks from 00:00 to 01:00 on 25 April 2025, so counting by midnights of
      // the device would meet one that does not exist.
      expect(daysPeriodAmount('2025-04-23')).toEqual(
        [23, 24, 25, 26, 27, 28, 29].map((date) => `2025-04-${date}`),
      );
      expect(daysPeriodAmount('2025-04-23', 0)).toEqual([]);
      expect(generateFourDays('2027-02-27')).toEqual([
        '2027-02-27',
        '2027-02-28',
        '2027-03-01',
        '2027-03-02',
      ]);
      // February has no 31st, so the result stops at its last day, the 29th in a leap year, and
      // does not run into March.
      expect(addMonths('2024-01-31', 1)).toBe('2024-02-29');
    });

    test('a week starts on Sunday', () => {
      const week = generateWeek('2027-03-10');
      expect(week).toEqual(['07', '08', '09', '10', '11', '12', '13'].map((date) => `2027-03-${date}`));
      // `map` also passes the index as a second argument, here and in the next line. An optional
      // parameter added to either function would receive it.
      expect(week.map(isWeekend)).toEqual([true, false, false, false, false, false, true]);
      expect(week.map(getWeekDay)).toEqual(['0', '1', '2', '3', '4', '5', '6']);
    });

    // February 2026 fills exactly four weeks from Sunday to Saturday, while August 2026 starts on
    // a Saturday and needs six. The number of rows therefore varies, and days of the neighbouring
    // months fill the edges.
    test.each([
      ['2026-02-10', '2026-02-01', '2026-02-28', 4],
      ['2026-12-24', '2026-11-29', '2027-01-02', 5],
      ['2026-08-31', '2026-07-26', '2026-09-05', 6],
    ])('the weeks around %s run from %s to %s', (day, first, last, weeks) => {
      const all = fullWeeksMonth(day);
      expect([all[0], all.at(-1), all.length]).toEqual([first, last, weeks * 7]);
      expect(monthByWeeks(day).map((week) => week.length)).toEqual(Array(weeks).fill(7));
    });
  },
);

test('today goes on at midnight, in each zone at its own', () => {
  setTimeZone(SYDNEY);
  // 13:00 UTC is midnight in Sydney, and 07:00 UTC on 11 March is midnight in Los Angeles, by then
  // in summer time. Kolkata changes its day between the two.
  const days = ['2024-03-10T06:59Z', '2024-03-10T13:00Z', '2024-03-11T07:00Z'].map((now) => {
    // The clock jumps before each reading, so a day remembered from an earlier call would show up
    // as a wrong one.
    jest.useFakeTimers({ now: new Date(now) });
    return [today(), today(LOS_ANGELES), today('Asia/Kolkata')];
  });
  jest.useRealTimers();
  expect(days).toEqual([
    ['2024-03-10', '2024-03-09', '2024-03-10'],
    ['2024-03-11', '2024-03-10', '2024-03-10'],
    ['2024-03-11', '2024-03-11', '2024-03-11'],
  ]);
});
