/*
 * Checks the two pure functions of the quick search by tables: the line that describes a filter,
 * and the events sent for a number of dates and times.
 */
import type { SearchFilter } from '../searchFilter';
import { availabilityText } from './availabilityText';
import { quickSearchEvents } from './quickSearchEvents';

const MAY_3 = '2027-05-03';
/**
 * Hours from and to. The type is a plain array, so each element may count as undefined, hence the
 * `!` in the rows.
 */
const [MORNING, AFTERNOON, EVENING]: [number, number][] = [
  [0, 12],
  [12, 17],
  [17, 24],
];

test.each<[SearchFilter, string]>([
  [{}, 'Any date • Any time'],
  [{ availableDates: [MAY_3], availableTimes: [MORNING!, EVENING!] }, 'May 03 • Before 12pm, After 5pm'],
  [
    { availableDates: [MAY_3, '2027-05-04'], availableTimes: [EVENING!, MORNING!, AFTERNOON!] },
    'Multiple dates  • Any time',
  ],
  [{ availableTimes: [AFTERNOON!, MORNING!] }, 'Any date • Until 5pm'],
  [{ availableTimes: [AFTERNOON!, EVENING!] }, 'Any date • After 12pm'],
  [{ availableTimes: [AFTERNOON!] }, 'Any date • 12pm - 5pm'],
  [{ openNow: true, availableDates: [MAY_3] }, 'Open now'],
])('%j reads "%s"', (filter, text) => expect(availabilityText(filter)).toBe(text));

// Two stands for two or more: 3 dates give `date2`, 3 times `time2`. The order of the events
// counts too, and the shared `filter_` prefix is added in the comparison.
test.each([
  [0, 0, true, ['open_now']],
  [1, 0, false, ['availability', 'dateonly', 'date1']],
  [3, 0, false, ['availability', 'dateonly', 'date2']],
  [0, 1, false, ['timeonly', 'time1', 'availability']],
  [0, 2, false, ['timeonly', 'time2', 'availability']],
  [1, 1, false, ['date1time1', 'datetime', 'availability']],
  [1, 2, false, ['date1time2', 'datetime', 'availability']],
  [2, 1, false, ['date2time1', 'datetime', 'availability']],
  [2, 3, false, ['date2time2', 'datetime', 'availability']],
])('%i dates, %i times, open now %s', (dates, times, openNow, events) =>
  expect(quickSearchEvents(dates, times, openNow)).toEqual(events.map((event) => `filter_${event}`)),
);
