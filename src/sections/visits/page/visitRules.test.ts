/*
 * Checks the time limits and wordings of the visit rules against a frozen clock. Visits are placed
 * in minutes relative to NOW, so each table row shows on which side of a limit it falls.
 */
import type { ReservationStatus } from '@/data/schema/enumerations';
import { guestCanModify, guestCanReview, reservationInTime } from './visitRules';

const NOW = new Date('2024-03-09T20:00:00Z');
const DAY = 1440;

// The rules read the current time by default, so the clock has to stand at NOW. The tables are
// built before this hook runs, which is why startIn counts from the constant.
beforeAll(() => jest.useFakeTimers({ now: NOW }));

const startIn = (minutes: number) => new Date(NOW.getTime() + minutes * 60_000).toISOString();
/**
 * With a length of 1 hour, endedFor(31) starts 91 minutes before NOW and ends 31 before it; a
 * negative number puts the end ahead.
 */
const endedFor = (minutes: number, status: ReservationStatus = 'confirmed') => ({
  date: startIn(-60 - minutes),
  length: 1,
  status,
});

// 30 minutes and 59 seconds still count as 30, since the difference is cut to whole minutes; 31 is
// too late.
test.each([
  [endedFor(-DAY), true],
  [endedFor(30 + 59 / 60), true],
  [endedFor(31), false],
  [endedFor(-DAY, 'cancelled_by_guest'), false],
  [endedFor(-DAY, 'cancelled_by_host'), true],
])('%j can be changed: %p', (visit, expected) => {
  expect(guestCanModify(visit)).toBe(expected);
  expect(guestCanModify(visit, false)).toBe(false);
});

// 28,800 minutes are 20 days, the last minute allowed. An entry without submittedAt is no review
// yet, and one submitted entry among several is enough.
test.each([
  [endedFor(-1), undefined, false],
  [endedFor(28_800), null, true],
  [endedFor(28_801), [], false],
  [endedFor(5), [{ id: '1', submittedAt: null }], true],
  [endedFor(5), [{ id: '1' }, { id: '2', submittedAt: '2024-03-09' }], false],
  [endedFor(5, 'cancelled_by_host'), [], false],
])('%j with the reviews %j can be reviewed: %p', (visit, reviews, expected) => {
  expect(guestCanReview({ ...visit, reviews })).toBe(expected);
  expect(guestCanReview({ ...visit, reviews }, false)).toBe(false);
});

test.each([
  [0, 'In 0 minutes'],
  [1, 'In 1 minutes'],
  [9, 'In 9 minutes'],
  [19, 'In 10 minutes'],
  [59, 'In 50 minutes'],
  [69, 'In 1 hour'],
  [70, 'In 1hr 10min'],
  [119, 'In 1hr 50min'],
  [120, 'In 2 hours'],
  [179, 'In 2 hours'],
  [180, 'In 3 hours'],
  // The night in between has 23 hours there.
  [DAY - 60, 'In 1 day'],
  [2 * DAY, 'In 2 days'],
])('a visit in %d minutes begins "%s"', (minutes, text) => {
  // A zone other than the spot's shows that the zone passed in is the one that counts.
  setTimeZone('Asia/Kolkata');
  expect(reservationInTime(startIn(minutes), 'America/Los_Angeles')).toBe(text);
});
