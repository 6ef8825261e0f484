/*
 * Drives the distraction page through the whole app, against a marketplace whose reviews the tests
 * change before the page opens. One test follows the comments from a failure to the last page, the
 * other counts the boxes of topics without comments.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GUEST, open, openApp } from '../../../../tests/app';
import { cutOff } from '../../../../tests/marketplace';

const NONE = 'Guests provided no additional comments';

const openDistraction = (type: string, spot: object) =>
  open('Guest', {
    screen: 'SpotDetails',
    params: { screen: 'PresentScreen', params: { type, spot: { id: '107', ...spot } } },
  });

test('comments that could not be loaded are not “none”, and come page by page', async () => {
  const { marketplace } = await openApp(GUEST);
  const reviews = marketplace.reviews.filter(({ spotId, submittedAt }) => spotId === '107' && submittedAt);
  // Three comments against a page size of 2 leave one for the second page. The rest are cleared so
  // that they don't add to the three.
  reviews.forEach((review, index) => {
    review.peoplePresentComment = index < 3 ? `Comment ${index}` : null;
  });
  // Cut before the page opens, so that its first request fails.
  const reconnect = cutOff('reviewComments');
  // With 40 percent the note would be due if the failure were taken for an empty list.
  openDistraction('people', { peoplePercentage: 40 });
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(NONE)).toBeNull();

  reconnect();
  fireEvent.press(retry);
  await waitFor(() => expect(screen.getAllByText(/^Comment \d$/)).toHaveLength(2));
  fireEvent.press(screen.getByText('Load more feedback'));
  await waitFor(() => expect(screen.getAllByText(/^Comment \d$/)).toHaveLength(3));
  expect(screen.queryByText('Load more feedback')).toBeNull();
});

// The numbers are the expected feedback boxes and notes. A share of 0 still gets its box but no
// note; entry gets neither.
test.each([
  ['dogs', { dogsPercentage: 40 }, 1, 1],
  ['domestic', { otherAnimalsPercentage: 0 }, 1, 0],
  ['entry', { privateEntry: 'YES' }, 0, 0],
])('without comments the page about %s with %j has its boxes', async (type, spot, shares, notes) => {
  const { marketplace } = await openApp(GUEST);
  marketplace.reviews.length = 0;
  openDistraction(type, spot);
  await screen.findByText('HOST REPORTS');
  expect(screen.queryAllByText('GUEST FEEDBACK')).toHaveLength(shares);
  expect(screen.queryAllByText(NONE)).toHaveLength(notes);
});
