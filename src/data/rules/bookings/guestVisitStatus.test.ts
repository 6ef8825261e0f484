/*
 * Pins both readings of a visit, the one on its page and the one in lists, to a single frozen
 * moment. Cases only say how far the start or the end is from that moment, and the functions pick
 * it up through their default `now`. The last table goes one step further and checks when stars
 * take the place of the list status.
 */
import { getReservationStatusInfo, guestVisitStatus, statusOrRating } from './guestVisitStatus';

const NOW = new Date('2024-03-10T18:00:00Z');
const MINUTE = 60_000;

beforeAll(() => jest.useFakeTimers({ now: NOW }));

// Minutes from the start and since the end of a visit of half an hour.
const startsIn = (minutes: number) => ({
  date: new Date(NOW.getTime() + minutes * MINUTE).toISOString(),
  length: 0.5,
});
/**
 * A visit that ended 1 minute ago began 31 minutes ago. A negative number means it is still
 * running: `endedFor(-1 / 60)` has one second left.
 */
const endedFor = (minutes: number) => startsIn(-30 - minutes);

// Lists and the visit's own page tell it each in their own words.

test.each([
  ['Upcoming', 'future', startsIn(121)],
  ['Upcoming', 'upcoming', startsIn(120 + 59 / 60)],
  [undefined, 'upcoming', startsIn(0)],
  ['Active', 'active', startsIn(-1)],
  ['Active', 'active', endedFor(-1 / 60)],
  ['Write review', 'past', endedFor(1 / 60)],
  ['Write review', 'past', endedFor(28_800 + 59 / 60)],
  ['Past', 'past', endedFor(28_801)],
])('a confirmed visit is %s in lists and %s on its page', (status, onPage, visit) => {
  const reservation = { ...visit, status: 'confirmed' };
  // 120 minutes and 59 seconds ahead is cut to 120 and is still "upcoming"; 121 is "future". At
  // the very start the page still says "upcoming", while lists have no word.
  expect(guestVisitStatus(reservation)).toBe(onPage);
  expect(getReservationStatusInfo(reservation)).toBe(status);
  // A guest who was invited has nothing to review.
  expect(getReservationStatusInfo(reservation, false)).toBe(status === 'Write review' ? 'Past' : status);
});

test.each([
  ['waiting', 'Pending', 'waiting'],
  ['cancelled_by_host', 'Canceled', 'canceled by host'],
  ['cancelled_by_guest', 'Canceled', 'canceled visit'],
  ['cancelled_by_admin', 'Canceled by admin', 'canceled visit'],
  ['cancelled_by_timeout', 'Expired', 'canceled visit'],
  ['failed', undefined, 'failed'],
  ['requires_payment_confirmation', undefined, 'past'],
])('a past visit that is %s shows %s in lists and %s on its page', (status, shown, onPage) => {
  const reservation = { ...endedFor(1), status };
  expect(getReservationStatusInfo(reservation)).toBe(shown);
  // A status without a fixed word on the page goes by the clock, so
  // `requires_payment_confirmation` reads "past" a minute after the end, though lists show nothing
  // for it.
  expect(guestVisitStatus(reservation)).toBe(onPage);
});

test('a missing reservation has no status', () => {
  expect(getReservationStatusInfo(undefined)).toBeNull();
});

test.each([
  ['Past', [{ stars: 4, submittedAt: '2024-03-01' }], { rating: 4 }],
  ['Write review', [{ stars: 2 }, { stars: 5, submittedAt: '2024-03-01' }], { rating: 5 }],
  ['Past', [{ stars: 4, submittedAt: null }], { status: 'Past' }],
  ['Past', [], { status: 'Past' }],
  ['Past', undefined, { status: 'Past' }],
  ['Active', [{ stars: 4, submittedAt: '2024-03-01' }], { status: 'Active' }],
])('%s with the reviews %j shows %j', (status, reviews, shown) => {
  // The first review with a `submittedAt` is taken, so the unsent one of 2 stars is passed over
  // for the one of 5. An active visit keeps its status whatever its reviews.
  expect(statusOrRating(status, { reviews })).toEqual(shown);
});
