/*
 * Checks how ticking a status box changes the chosen statuses, how a range of days becomes the
 * bounds for the server, and how a range reads as text.
 */
import { dateRangeFormatted, requestedRange, STATUS_BOXES, toggleStatus } from './visitFilter';

/**
 * Taken by position, so reordering STATUS_BOXES changes what the first test toggles.
 */
const DECLINED = STATUS_BOXES[2].values;

test('"Declined" stands for two values, and new ones join at the end', () => {
  const both = toggleStatus(['upcoming'], DECLINED);
  expect(both).toEqual(['upcoming', 'declined', 'cancelled']);
  expect(toggleStatus(both, DECLINED)).toEqual(['upcoming']);
});

// The last day ends at the next local midnight. Los Angeles is eight hours behind UTC on March 8
// but seven on March 11, and Kolkata is five and a half ahead.
test.each([
  ['America/Los_Angeles', '2024-03-07', '2024-03-08T08:00:00.000Z'],
  // The clocks change on the 10th.
  ['America/Los_Angeles', '2024-03-10', '2024-03-11T07:00:00.000Z'],
  ['Asia/Kolkata', '2024-03-07', '2024-03-07T18:30:00.000Z'],
])('in %s the whole of %s counts', (zone, to, sent) => {
  setTimeZone(zone);
  expect(requestedRange({ from: '2024-03-01', to })).toEqual({ from: '2024-03-01', to: sent });
  setTimeZone('UTC');
});

test.each([
  [null, null, ''],
  ['2024-03-03', null, 'March 3, 2024'],
  ['2024-03-03', '2024-03-03', 'March 3, 2024'],
  ['2024-03-03', '2024-03-07', 'March 3 - 7, 2024'],
  ['2024-03-28', '2024-04-02', 'March 28 - April 2, 2024'],
  ['2024-12-28', '2025-01-02', 'December 28 - January 2, 2025'],
])('%s to %s reads "%s"', (from, to, text) => expect(dateRangeFormatted({ from, to })).toBe(text));
