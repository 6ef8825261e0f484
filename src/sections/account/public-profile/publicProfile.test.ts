/*
 * Pins down the two choices of the public profile that depend on counts: which spots rank as most
 * visited, and how the reviews are titled, tabbed and opened.
 */
import { mostVisitedSpots, reviewsView } from './publicProfile';

test('the spots visited most are three at most, in the order of the server', () => {
  const counts = (...visits: (number | null)[]) =>
    mostVisitedSpots(visits.map((visitsCount) => ({ visitsCount }))).map(({ visitsCount }) => visitsCount);
  // Of these, 5, 4, 3 and 7 reach three visits; the 7 is cut because nothing is sorted before the
  // first three are taken.
  expect(counts(5, 4, 3, 2, 7)).toEqual([5, 4, 3]);
  expect(counts(2, null, 1)).toEqual([]);
});

// Columns: reviews by hosts, reviews by guests, opened from a conversation, then the title, tabs
// and first tab.
test.each([
  [0, 0, false, undefined],
  [1, 0, false, ['Review from host', false, 'fromHosts']],
  [2, 0, false, ['Reviews from hosts', false, 'fromHosts']],
  // There is nothing from hosts to begin with.
  [0, 3, true, ['Reviews from guests', false, 'fromGuests']],
  [1, 3, false, ['Reviews', true, 'fromGuests']],
  [1, 3, true, ['Reviews', true, 'fromHosts']],
])(
  '%i reviews by hosts and %i by guests, opened from a conversation: %s',
  (reviewsCount, reviewsFromGuestsCount, fromMessages, expected) => {
    const view = reviewsView({ reviewsCount, reviewsFromGuestsCount }, fromMessages);
    expect(view && [view.title, view.hasTabs, view.firstTab]).toEqual(expected);
  },
);
