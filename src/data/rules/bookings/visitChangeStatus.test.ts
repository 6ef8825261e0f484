/*
 * Moves the clock along a visit of one hour and checks at each step which state is set and which
 * changes it leaves open.
 */
import { dayjs } from '../dayjs';
import type { ReservationStatus } from '@/data/schema/enumerations';
import { allowedChanges, reservationStatus } from './visitChangeStatus';

const START = '2027-03-10T18:00:00Z';

/** An hour's visit, so many minutes after its start. */
const at = (minutes: number, status: ReservationStatus = 'confirmed') =>
  [{ date: START, length: 1, status }, dayjs(START).add(minutes, 'minute')] as const;

const EVERYTHING = { any: true, move: true, onlyAdd: false };
const MORE = { any: true, move: false, onlyAdd: true };
const ALL_BUT_TIME = { any: true, move: false, onlyAdd: false };

test.each([
  [at(-121), 'upcoming', EVERYTHING],
  [at(-120.5), 'aboutStarted', MORE],
  [at(-0.5), 'active', MORE],
  [at(59), 'active', MORE],
  [at(59.5), undefined, ALL_BUT_TIME],
  [at(60.5), undefined, ALL_BUT_TIME],
  [at(61), 'pass', ALL_BUT_TIME],
  [at(90.9), 'pass', ALL_BUT_TIME],
  [at(91), 'notEditable', { any: false, move: false, onlyAdd: false }],
  [at(-500, 'cancelled_by_guest'), 'pass', ALL_BUT_TIME],
])('%j is %s', (visit, state, allowed) => {
  // Keeps the names of all flags that are set, so two at once would fail as well.
  const flags = Object.entries(reservationStatus(...visit)).filter(([, isSet]) => isSet);
  expect(flags.map(([name]) => name)).toEqual(state ? [state] : []);
  // Part minutes are dropped: 120.5 before the start counts as 120 and no longer as upcoming, 59.5
  // after it is 0 from the end and has no state, and 90.9 is still 30 past the end.
  expect(allowedChanges(...visit)).toEqual(allowed);
});
