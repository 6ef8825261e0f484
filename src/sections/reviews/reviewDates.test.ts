/*
 * Checks that both formats follow the time zone, and that only the review card drops the current
 * year.
 */
import { dayjs } from '@/data/rules/dayjs';
import { formatDateCommentCard, formatDateReviewCard } from './reviewDates';

afterEach(() => setTimeZone('UTC'));

test.each([
  ['UTC', 'Jan 1', 'Jan 1, 2024'],
  ['America/Los_Angeles', 'Dec 31, 2023', 'Dec 31, 2023'],
])('a night of New Year in %s is %s, and %s for a comment', (zone, onReview, onComment) => {
  setTimeZone(zone);
  // Two at night in UTC is still 18:00 on December 31 in Los Angeles, so there the year differs
  // from that of June 2024.
  const submitted = { submittedAt: '2024-01-01T02:00:00Z' };
  expect(formatDateReviewCard(submitted, dayjs('2024-06-01'))).toBe(onReview);
  expect(formatDateCommentCard(submitted)).toBe(onComment);
});
