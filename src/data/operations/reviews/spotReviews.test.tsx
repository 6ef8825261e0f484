/*
 * Checks that a spot's reviews and topic comments grow by a page at a time, and that marking
 * reviews as received brings the count of new ones to zero. Expected values come from the server's
 * own summaries rather than from fixed lists.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { reviewsOfHost, reviewsOfSpot } from '../../../../server/reviews/summaries';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useMarkAsReceived } from './hostReviews';
import { useNewReviewsCount } from './reviewsOfUser';
import { useSpotComments, useSpotReview } from './spotReviews';

test('a spot’s reviews and its comments on a topic come page by page', async () => {
  const { marketplace } = await openMarketplace();
  const { result } = renderHook(
    () => ({
      reviews: useSpotReview({ id: '101', first: 8, skip: 0, sortBy: 'DATE', sortOrder: 'DESC' }),
      comments: useSpotComments({ id: '101', type: 'DOGS_PRESENT_COMMENT', page: 1, limit: 1 }),
    }),
    { wrapper: WithClient },
  );
  await waitFor(() => expect(result.current.reviews.reviews).toHaveLength(8));
  // One comment is loaded, yet the total is 3: it counts the whole topic, not the pages fetched so
  // far.
  await waitFor(() => expect(result.current.comments).toMatchObject({ comments: [{}], totalComments: 3 }));

  // Both lists load at the same time, one paging by `skip` and the other by `page`, so neither may
  // disturb the other.
  await act(async () => {
    await Promise.all([result.current.reviews.loadNextPage?.(), result.current.comments.loadNextPage?.()]);
  });
  // The ids must match in order and number, so a second page that repeats, skips or replaces
  // reviews fails here.
  const all = reviewsOfSpot(marketplace, '101').map(({ id }) => id);
  expect(result.current.reviews.reviews.map(({ id }) => id)).toEqual(all);
  expect(result.current.comments.comments).toHaveLength(2);
});

test('reviews that the host has seen no longer count as new', async () => {
  const { marketplace } = await openMarketplace('host@fennock.example');
  const { result } = renderHook(() => ({ ...useNewReviewsCount(), ...useMarkAsReceived() }), {
    wrapper: WithClient,
  });
  // Taken before the marking, as the same records are changed by it on the server.
  const fresh = reviewsOfHost(marketplace, '2').filter(({ received }) => !received);
  await waitFor(() => expect(result.current.newReviewsCount).toBe(fresh.length));
  // The hook also reports 0 before it has an answer, so without fresh reviews the test would prove
  // nothing.
  expect(fresh).not.toHaveLength(0);
  await act(() => result.current.reviewMark({ variables: { ids: fresh.map(({ id }) => id) } }));
  await waitFor(() => expect(result.current.newReviewsCount).toBe(0));
});
