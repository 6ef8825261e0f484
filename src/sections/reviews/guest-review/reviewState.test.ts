/*
 * Pins down at which step an unfinished review is reopened, when an earlier review allows the
 * short flow, and which page of thanks follows.
 */
import { getInitialStep, thankfulReviewScreen, userLeftReview } from './reviewState';

const PHOTO = { id: '1' };

// The number is one for the stars plus the finished steps before the first open one. A note
// without answers gives 1 + 1 = 2, because the open questionnaire comes before the note.
test.each([
  ['nothing', {}, 0],
  ['stars', { rating: 4 }, 1],
  ['a comment', { rating: 4, comment: 'Lovely' }, 2],
  ['answers', { rating: 4, comment: 'Lovely', dogs: 'NO' }, 3],
  ['pictures', { rating: 4, comment: 'Lovely', dogs: 'NO', photos: [PHOTO] }, 4],
  ['a note', { rating: 4, comment: 'Lovely', dogs: 'NO', photos: [PHOTO], note: 'Thanks' }, 5],
  ['a note without answers', { rating: 4, comment: 'Lovely', note: 'Thanks' }, 2],
  ['a comment without stars', { comment: 'Lovely' }, 1],
] as const)('a review with %s goes on where it was left', (_, state, step) => {
  expect(getInitialStep({ photos: [], ...state }, false)).toBe(step);
  // The short flow looks at the stars alone, whatever else is filled in.
  expect(getInitialStep({ photos: [], ...state }, true)).toBe('rating' in state ? 1 : 0);
});

test('only five stars that were handed in shorten the next review', () => {
  const submittedAt = '2027-03-10T12:00:00Z';
  // One review has to meet both conditions; five stars in one and a date in another don't add up.
  expect(
    userLeftReview([
      { stars: 5, submittedAt: null },
      { stars: 4, submittedAt },
    ]),
  ).toBe(false);
  expect(userLeftReview([{ stars: 5, submittedAt }])).toBe(true);
});

// Sharing needs five stars, a live spot and a guest who isn't banned. Each row after the first
// breaks one of these.
test.each([
  [5, { live: true, guestBanned: false }, 'ShareReview'],
  [4, { live: true }, 'CompletedReview'],
  [5, { live: false }, 'CompletedReview'],
  [5, { live: true, guestBanned: true }, 'CompletedReview'],
])('%i stars for a spot with %j end on %s', (stars, spot, page) => {
  expect(thankfulReviewScreen(stars, spot)).toBe(page);
});
