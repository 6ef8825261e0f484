/*
 * Puts a table of blocks through grouping by day, the wording of their times, the test for a
 * blocked day and a round trip through the edit form. Each case gives instants in UTC, the zone of
 * the spot, a period to look at and the text expected on each day. The whole table runs once for
 * each of four device zones, so a result that leans on the device instead of the spot shows up as
 * a difference between the runs.
 */
import { startEndDaysPeriod } from '@/data/rules/days';
import { type BlockRecord, type CalendarBlock, groupBlocksByDate, inSpotZone } from './blockDays';
import { isBlockedDay } from './dayEvents';
import { openForm, preparedBlockForRequest } from './editor/blockForm';
import { blockTimeFormatter } from './list/itemTimes';

/**
 * The four zones serve both as spots and as devices, so each case runs once on a device in the
 * spot's own zone and three times on one elsewhere.
 */
const NEW_YORK = 'America/New_York';
const LOS_ANGELES = 'America/Los_Angeles';
const LONDON = 'Europe/London';
const KOLKATA = 'Asia/Kolkata';

/**
 * For example, 05:00Z to 09:00Z on June 2 in Los Angeles, seven hours behind UTC in summer, is 10
 * PM on June 1 to 2 AM on June 2. The block therefore shows on two days, cut at midnight.
 */
type Case = [
  name: string,
  zone: string,
  block: Partial<BlockRecord>,
  period: [string, string],
  /** What the calendar shows of the block, by day. */
  shown: Record<string, string>,
];

/**
 * Gives the same text to each day listed, for blocks that repeat at the same clock time.
 */
const days = (text: string, ...shownDays: string[]) =>
  Object.fromEntries(shownDays.map((day) => [day, text]));

// Whoever looks, from wherever: the same blocks lie on the same days of the spot.
const CASES: Case[] = [
  [
    'a morning of a summer day',
    KOLKATA,
    { starts: '2026-07-01T04:30:00Z', ends: '2026-07-01T08:30:00Z' },
    ['2026-06-30', '2026-07-02'],
    { '2026-07-01': '10:00 AM - 2:00 PM' },
  ],
  [
    'the whole last day of a month, seen from east of it too',
    NEW_YORK,
    { starts: '2026-12-31T05:00:00Z', ends: '2027-01-01T04:59:59.999Z' },
    ['2026-12-01', '2026-12-31'],
    { '2026-12-31': 'All day' },
  ],
  [
    'over midnight',
    LOS_ANGELES,
    { starts: '2026-06-02T05:00:00Z', ends: '2026-06-02T09:00:00Z' },
    ['2026-06-01', '2026-06-03'],
    { '2026-06-01': '10:00 PM - 12:00 AM', '2026-06-02': '12:00 AM - 2:00 AM' },
  ],
  [
    'three days',
    LONDON,
    { starts: '2026-06-01T09:00:00Z', ends: '2026-06-03T11:00:00Z' },
    ['2026-05-31', '2026-06-04'],
    {
      '2026-06-01': '10:00 AM - 12:00 AM',
      '2026-06-02': 'All day',
      '2026-06-03': '12:00 AM - 12:00 PM',
    },
  ],
  [
    'two days to the hour',
    LONDON,
    { starts: '2026-06-01T09:00:00Z', ends: '2026-06-03T09:00:00Z' },
    ['2026-06-01', '2026-06-03'],
    {
      '2026-06-01': '10:00 AM - 12:00 AM',
      '2026-06-02': 'All day',
      '2026-06-03': '12:00 AM - 10:00 AM',
    },
  ],
  [
    'from midnight to midnight',
    LOS_ANGELES,
    { starts: '2026-06-01T07:00:00Z', ends: '2026-06-02T07:00:00Z' },
    ['2026-06-01', '2026-06-02'],
    { '2026-06-01': 'All day' },
  ],
  [
    'the day of 23 hours',
    NEW_YORK,
    { starts: '2026-03-08T05:00:00Z', ends: '2026-03-09T03:59:00Z' },
    ['2026-03-07', '2026-03-09'],
    { '2026-03-08': 'All day' },
  ],
  [
    'less than a day by the clock, into the day of 25 hours',
    NEW_YORK,
    { starts: '2026-10-31T14:00:00Z', ends: '2026-11-01T14:30:00Z' },
    ['2026-10-31', '2026-11-02'],
    { '2026-10-31': '10:00 AM - 12:00 AM', '2026-11-01': '12:00 AM - 9:30 AM' },
  ],
  [
    'every evening, when the clocks change too',
    LOS_ANGELES,
    { starts: '2026-03-06T07:30:00Z', ends: '2026-03-06T07:59:00Z', recurrentType: 'DAILY' },
    ['2026-03-07', '2026-03-10'],
    days('11:30 PM - 12:00 AM', '2026-03-07', '2026-03-08', '2026-03-09', '2026-03-10'),
  ],
  [
    'every day until a last one',
    NEW_YORK,
    {
      starts: '2026-10-01T14:00:00Z',
      ends: '2026-10-01T15:00:00Z',
      stops: '2026-11-02T04:59:59.999Z',
      recurrentType: 'DAILY',
    },
    ['2026-10-31', '2026-11-03'],
    days('10:00 AM - 11:00 AM', '2026-10-31', '2026-11-01'),
  ],
  [
    'every Monday',
    KOLKATA,
    { starts: '2026-02-01T20:30:00Z', ends: '2026-02-01T21:30:00Z', recurrentType: 'WEEKLY' },
    ['2026-02-20', '2026-03-09'],
    days('2:00 AM - 3:00 AM', '2026-02-23', '2026-03-02', '2026-03-09'),
  ],
  [
    'every other week, over the new year of 53 weeks',
    LONDON,
    { starts: '2026-12-21T10:00:00Z', ends: '2026-12-21T11:00:00Z', recurrentType: 'BIWEEKLY' },
    ['2026-12-21', '2027-01-31'],
    days('10:00 AM - 11:00 AM', '2026-12-21', '2027-01-04', '2027-01-18'),
  ],
  [
    'every 31st',
    LOS_ANGELES,
    { starts: '2026-01-31T18:00:00Z', ends: '2026-01-31T19:00:00Z', recurrentType: 'MONTHLY' },
    ['2026-02-01', '2026-06-30'],
    days('10:00 AM - 11:00 AM', '2026-03-31', '2026-05-31'),
  ],
  [
    'chosen days',
    NEW_YORK,
    {
      starts: '2026-03-04T15:00:00Z',
      ends: '2026-03-04T16:00:00Z',
      weekDays: [1, 3],
      recurrentType: 'WEEK_DAYS',
    },
    ['2026-03-01', '2026-03-11'],
    days('10:00 AM - 11:00 AM', '2026-03-04', '2026-03-09', '2026-03-11'),
  ],
];

describe.each([NEW_YORK, LOS_ANGELES, LONDON, KOLKATA])('on a device in %s', (device) => {
  // Has to wait for beforeAll: Jest runs the describe bodies of all four zones before the first
  // test, so a zone set directly in the body would be the last one for every test.
  beforeAll(() => setTimeZone(device));

  test.each(CASES)('blocked %s', (_, zone, fields, [start, end], shown) => {
    // The defaults come first, so that the fields of a case win over them.
    const record = { id: '1', spotId: '101', stops: null, weekDays: [], recurrentType: null, ...fields };
    const block = inSpotZone(record as BlockRecord, zone);
    const period = startEndDaysPeriod(start, end);
    // Maps each day to the text of the block on it. A day without the block yields no entry, so
    // toEqual also fails when the block shows on a day too many.
    const textsOf = (held: CalendarBlock) =>
      Object.fromEntries(
        Object.entries(groupBlocksByDate(period, [held])).flatMap(([day, blocks]) =>
          blocks.map(() => [day, blockTimeFormatter(held, day)]),
        ),
      );
    expect(textsOf(block)).toEqual(shown);
    // Groups each day by itself, and the result has a key for every day asked for, even with no
    // blocks, which makes the "!" hold.
    const blockedDays = period.filter((day) => isBlockedDay(groupBlocksByDate([day], [block])[day]!, day));
    // Arrays are compared in order, so a case must list its whole days from early to late.
    expect(blockedDays).toEqual(Object.keys(shown).filter((day) => shown[day] === 'All day'));

    // Saved as it was opened, it stays where it is.
    const sent = preparedBlockForRequest(openForm(start, block), zone);
    // What the form sends replaces the fields of the record, and the rest, such as the id, stays.
    // The days and texts are compared rather than the instants, so the form may write the same end
    // in another way.
    expect(textsOf(inSpotZone({ ...record, ...sent } as BlockRecord, zone))).toEqual(shown);
  });
});
