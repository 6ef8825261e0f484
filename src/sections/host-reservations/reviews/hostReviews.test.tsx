/*
 * Checks the host's review screens, from the status rule and the summary alone up to whole flows
 * in the opened app. The flows run against a marketplace whose records the tests prepare before
 * opening a screen and read again afterwards. Operations are counted by name in `requests`, and
 * failures are arranged through `mishaps`.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { open, openApp } from '../../../../tests/app';
import { ReviewsSummary } from './ReviewsSummary';
import { getSpotStatus } from './spotStatus';

// The first case has both flags and shows that `top` wins. The last two lie on either side of the
// inclusive limit of 1.2, with a guestNumber of 4 just short of 5.
test.each([
  [{ top: true, risingStar: true }, 'top'],
  [{ risingStar: true, repeatScore: 2 }, 'rising'],
  [{ repeatScore: 1.2, guestNumber: 0 }, 'popular'],
  [{ repeatScore: 1.19, guestNumber: 4 }, undefined],
])('a spot with %j is "%s"', (spot, status) => expect(getSpotStatus(spot)).toBe(status));

test('the summary tells only what guests answered', () => {
  const { rerender } = render(<ReviewsSummary spot={{ id: '1', dogsPercentage: 40, peoplePercentage: 0 }} />);
  expect(screen.getAllByText(/of guests/)).toHaveLength(1);
  // With its only percentage at 0 the whole section has to go, title included.
  rerender(<ReviewsSummary spot={{ id: '1', dogsPercentage: 0 }} />);
  expect(screen.queryByText('Review summary')).toBeNull();
});

test('a host sees new reviews, which count as seen a little later, and the guests to review', async () => {
  const { marketplace, requests } = await openApp('host@fennock.example');
  const news = marketplace.reviews.filter(({ spotId, submittedAt }) => spotId === '101' && submittedAt);
  // The filter kept references to the marketplace's own records, so this resets them there, and
  // the later check of `received` reads what the server has stored.
  news.forEach((review) => (review.received = false));
  const sent = (operation: string) => requests.filter(({ name }) => name === operation).length;

  open('Host', { screen: 'HostReviewsTest', params: { spots: [{ id: '101', reviewsCount: news.length }] } });
  await screen.findByText('/ 5.0');
  await screen.findByText(`${news.length} Reviews`);
  // The reviews are already on the screen at this point, yet nothing has been sent. The wait on
  // the next line covers the delay.
  expect(sent('markAsReceived')).toBe(0);
  await waitFor(() => expect(news.every(({ received }) => received)).toBe(true));

  fireEvent.press(screen.getByRole('tab', { name: /^Pending Review/ }));
  const heading = await screen.findByText(/^\d+ pending reviews?$/);
  expect(screen.queryByText('Your total Fennock earnings')).toBeNull();
  // The exact name proves that the count has fallen to 0, because a tab with a count reads like
  // "Pending Review (2)".
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Pending Review' })).toBeOnTheScreen());
  expect(sent('viewPendingReviews')).toBe(1);

  // A guest who has been reviewed leaves the list.
  const before = Number.parseInt(heading.props.children as string, 10);
  fireEvent.press(screen.getAllByRole('button', { name: '4 of 5' })[0]!);
  fireEvent.press(await screen.findByRole('button', { name: 'Save comment' }));
  // From 3 pending the heading has to start with "2 pending"; from 1 the section goes and the
  // empty text takes its place.
  await screen.findByText(before === 1 ? 'No pending reviews' : new RegExp(`^${before - 1} pending`));
});

test('a host replies to a review and removes the reply, whatever becomes of the answers', async () => {
  const { marketplace } = await openApp('host@fennock.example');
  const review = marketplace.reviews.find(
    ({ spotId, submittedAt, reply }) => spotId === '101' && submittedAt && !reply,
  )!;
  // Leaves the chosen review as the only submitted one of this spot, so the "Reply" found below
  // can belong to no other.
  for (const other of marketplace.reviews)
    if (other !== review && other.spotId === '101') other.submittedAt = null;
  open('Host', { screen: 'HostReviews', params: { spots: [{ id: '101', reviewsCount: 1 }] } });

  marketplace.mishaps.set('createReply', 'lost answer');
  marketplace.mishaps.set('removeReply', 'lost answer', 'sent twice');
  // The second round shows that a review can be answered again after its reply was removed.
  for (const removals of [1, 2]) {
    fireEvent.press(await screen.findByText('Reply'));
    fireEvent.changeText(screen.getByLabelText('Your public reply'), 'Come again!');
    fireEvent.press(screen.getByRole('button', { name: 'Post reply' }));
    expect(await screen.findByText('You replied')).toBeOnTheScreen();

    fireEvent.press(screen.getByRole('button', { name: 'Remove reply' }));
    // showAlert is a mock, so no dialog can be pressed. The test calls the handler of the first
    // button in the alert's third argument instead.
    jest.mocked(showAlert).mock.lastCall![2]![0]!.onPress!();
    expect(await screen.findByText('Reply')).toBeOnTheScreen();
    // One alert per round: the question before the removal and nothing more, so a lost answer
    // isn't shown to the host as an error.
    expect(showAlert).toHaveBeenCalledTimes(removals);
    expect(review.reply).toBeNull();
  }
});
