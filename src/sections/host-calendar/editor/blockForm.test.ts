/*
 * Checks the form rules of a block: opening it, changing it, finding its faults, preparing it for
 * the server and taking one day out of a repetition. The device runs in one zone and the spot lies
 * in another, so a day read in the device's zone would show up as a wrong date. Records take the
 * same path as in the app, through `inSpotZone` into `openForm`.
 */
import { NOT_REPEAT } from '@/data/rules/bookings/calendarBlockOptions';
import { type BlockRecord, inSpotZone } from '../blockDays';
import {
  type BlockForm,
  formFault,
  openForm,
  preparedBlockForRequest,
  stopFault,
  withChoice,
} from './blockForm';
import { withoutDay } from './withoutDay';

const NEW_YORK = 'America/New_York';

// A day ahead of the spot for most of the day.
beforeAll(() => setTimeZone('Asia/Kolkata'));

// Clocks in New York go forward on this day. It starts at 05:00 UTC, five hours behind, and its
// last minute is 03:59 UTC, four hours behind, so adding a fixed 24 hours to the start would miss
// the end.
test('a new block is a whole day, whose end reads midnight', () => {
  const form = openForm('2026-03-08');
  expect(preparedBlockForRequest(form, NEW_YORK)).toEqual({
    starts: '2026-03-08T05:00:00.000Z',
    ends: '2026-03-09T03:59:00.000Z',
    weekDays: [],
    stops: null,
    recurrentType: null,
  });
  // Only `entireDay` sends the last millisecond; the same day chosen by its times ends at
  // 23:59:00.
  expect(preparedBlockForRequest({ ...form, entireDay: true }, NEW_YORK).ends).toBe(
    '2026-03-09T03:59:59.999Z',
  );
});

// Ends are rounded up to the full minute that the host reads: 17:29 becomes 17 * 60 + 30 = 1050.
// The last minute of a day and the midnight after it both become minute 1440 of that day, not
// minute 0 of the next.
test.each([
  ['2026-03-08T17:29:00-04:00', '2026-03-08', 1050],
  ['2026-03-08T23:59:00-04:00', '2026-03-08', 1440],
  ['2026-03-08T23:59:59-04:00', '2026-03-08', 1440],
  ['2026-03-09T00:00:00-04:00', '2026-03-08', 1440],
])('a block until %s ends on %s at minute %s', (ends, endDay, endMinutes) => {
  const block = { id: '1', spotId: '101', starts: '2026-03-07T10:00:00-05:00', ends, stops: null };
  // With a block given, the first argument only fills `repeatUntil`, as `stops` is null here.
  const form = openForm('', inSpotZone({ ...block, weekDays: [], recurrentType: null }, NEW_YORK));
  expect(form).toMatchObject({ startDay: '2026-03-07', startMinutes: 600, endDay, endMinutes });
});

// Minute 0 as an end turns into 1440 on whichever day it falls, while an end that is already 1440
// survives a change of days.
test.each<[string, Partial<BlockForm>, Partial<BlockForm>]>([
  ['midnight as the end of one day', { endMinutes: 0 }, { endMinutes: 1440 }],
  ['midnight of a later day', { endMinutes: 0, endDay: '2026-03-10' }, { endMinutes: 1440 }],
  ['another first day', { startDay: '2026-03-09', endDay: '2026-03-09' }, { endMinutes: 1440 }],
])('%s', (_, choice, expected) => {
  expect(withChoice(openForm('2026-03-08'), choice)).toMatchObject(expected);
});

// Both limits are tested at their edge: an end equal to the start is a fault, a last day equal to
// the first is not. A last day before the start doesn't matter while the block doesn't repeat.
test.each<[Partial<BlockForm>, string | undefined]>([
  [{}, undefined],
  [{ startMinutes: 600, endMinutes: 600 }, 'End time must be after start time'],
  [{ endDay: '2026-03-07' }, 'End time must be after start time'],
  [{ endDay: '2026-03-09' }, undefined],
  [{ endDay: '2026-03-09', repeatAt: 'WEEKLY' }, 'Recurring blocks cannot be multi-day'],
  [{ repeatAt: 'WEEKLY', isRepeatUntil: true, repeatUntil: '2026-03-08' }, undefined],
  [
    { repeatAt: 'WEEKLY', isRepeatUntil: true, repeatUntil: '2026-03-07' },
    'Reccuring block stop time must be after end time',
  ],
  [{ repeatAt: NOT_REPEAT, isRepeatUntil: true, repeatUntil: '2026-03-07' }, undefined],
])('a form with %j: %s', (choice, fault) => {
  // Spread in directly rather than through `withChoice`, so the values reach the checks
  // unadjusted.
  const form = { ...openForm('2026-03-08'), ...choice };
  expect(formFault(form) ?? stopFault(form)).toBe(fault);
});

/** "2026-03-02 to 2026-03-16": the days between which a block repeats. */
const spanOf = ({ startDay, isRepeatUntil, repeatUntil }: BlockForm) =>
  isRepeatUntil ? `${startDay} to ${repeatUntil}` : startDay;

// Each row expects the spans that remain. Taking 2026-03-16 out of a weekly block leaves one that
// stops on 2026-03-09 and one that starts on 2026-03-23. The monthly row jumps from January to May
// because February and April have no 31st. Removing the only day leaves a start after its last
// day, which `stopFault` would refuse.
test.each([
  ['WEEKLY', '2026-03-02', null, '2026-03-16', ['2026-03-02 to 2026-03-09', '2026-03-23']],
  [
    'WEEKLY',
    '2026-03-02',
    '2026-03-25',
    '2026-03-16',
    ['2026-03-02 to 2026-03-09', '2026-03-23 to 2026-03-25'],
  ],
  // The first day, the last one, the only one, and days without the block.
  ['WEEKLY', '2026-03-02', '2026-03-25', '2026-03-02', ['2026-03-09 to 2026-03-25']],
  ['WEEKLY', '2026-03-02', '2026-03-25', '2026-03-23', ['2026-03-02 to 2026-03-16']],
  ['WEEKLY', '2026-03-02', '2026-03-02', '2026-03-02', ['2026-03-09 to 2026-03-02']],
  ['WEEKLY', '2026-03-02', null, '2026-03-17', []],
  ['WEEKLY', '2026-03-02', '2026-03-25', '2026-03-30', []],
  ['DAILY', '2026-03-02', null, '2026-03-08', ['2026-03-02 to 2026-03-07', '2026-03-09']],
  ['BIWEEKLY', '2026-03-02', null, '2026-03-16', ['2026-03-02 to 2026-03-02', '2026-03-30']],
  ['MONTHLY', '2026-01-31', null, '2026-03-31', ['2026-01-31 to 2026-01-31', '2026-05-31']],
  ['WEEK_DAYS', '2026-03-02', null, '2026-03-09', ['2026-03-02 to 2026-03-04', '2026-03-11']],
] as const)(
  'of a %s block from %s to %s the day %s is taken out',
  (recurrentType, first, last, day, rest) => {
    // In the evening at the spot it is already the next morning on the device, so 2026-03-02 would
    // read as 2026-03-03 without the spot's zone.
    const record: BlockRecord = {
      id: '1',
      spotId: '101',
      starts: `${first}T18:00:00-05:00`,
      ends: `${first}T19:00:00-05:00`,
      stops: last && `${last}T23:59:59-04:00`,
      weekDays: recurrentType === 'WEEK_DAYS' ? [1, 3] : [],
      recurrentType,
    };
    const block = inSpotZone(record, NEW_YORK);
    // No result means that the block doesn't fall on that day, and the list of spans is then
    // empty.
    const { kept, copy } = withoutDay(openForm(day, block), block, day) ?? {};
    expect([kept, copy].flatMap((form) => (form ? [spanOf(form)] : []))).toEqual(rest);
  },
);
