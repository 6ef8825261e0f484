import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { open, openApp } from '../../../../tests/app';
import { ReviewsSummary } from './ReviewsSummary';
import { getSpotStatus } from './spotStatus';

test.each([
  [{ top: true, risingStar: true }, 'top'],
  [{ risingStar: true, repeatScore: 2 }, 'rising'],
  [{ repeatScore: 1.2, guestNumber: 0 }, 'popular'],
  [{ repeatScore: 1.19, guestNumber: 4 }, undefined],
])('a spot with %j is "%s"', (spot, status) => expect(getSpotStatus(spot)).toBe(status));

test('the summary tells only what guests answered', () => {
  const { rerender } = render(<ReviewsSummary spot={{ id: '1', dogsPercentage: 40, peoplePercentage: 0 }} />);
  expect(screen.getAllByText(/of guests/)).toHaveLength(1);
  rerender(<ReviewsSummary spot={{ id: '1', dogsPercentage: 0 }} />);
  expect(screen.queryByText('Review summary')).toBeNull();
});

test('a host sees new reviews, which count as seen a little later, and the guests to review', async () => {
  const { marketplace, requests } = await openApp('host@fennock.example');
  const news = marketplace.reviews.filter(({ spotId, submittedAt }) => spotId === '101' && submittedAt);
  news.forEach((review) => (review.received = false));
  const sent = (operation: string) => requests.filter(({ name }) => name === operation).length;

  open('Host', { screen: 'HostReviewsTest', params: { spots: [{ id: '101', reviewsCount: news.length }] } });
  await screen.findByText('/ 5.0');
  await screen.findByText(`${news.length} Reviews`);
  expect(sent('markAsReceived')).toBe(0);
  await waitFor(() => expect(news.every(({ received }) => received)).toBe(true));

  fireEvent.press(screen.getByRole('tab', { name: /^Pending Review/ }));
  const heading = await screen.findByText(/^\d+ pending reviews?$/);
  expect(screen.queryByText('Your total Fennock earnings')).toBeNull();
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Pending Review' })).toBeOnTheScreen());
  expect(sent('viewPendingReviews')).toBe(1);

  // A guest who has been reviewed leaves the list.
  const before = Number.parseInt(heading.props.children as string, 10);
  fireEvent.press(screen.getAllByRole('button', { name: '4 of 5' })[0]!);
  fireEvent.press(await screen.findByRole('button', { name: 'Save comment' }));
  await screen.findByText(before === 1 ? 'No pending reviews' : new RegExp(`^${before - 1} pending`));
});
