/*
 * Compares the first page of each of the two review hooks with the server's own summaries, using
 * user 2 as a host and user 1 as a guest.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { reviewsOfGuest, reviewsOfHost } from '../../../../server/reviews/summaries';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useReviewsFromGuests, useReviewsFromHosts } from './reviewsOfUser';

test('what guests wrote about a user stays apart from what hosts wrote', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // Cuts the server's full list to the three reviews that a limit of 3 at offset 0 asks for; only
  // ids and their order are compared.
  const pageOf = (reviews: readonly { id: string }[]) => reviews.slice(0, 3).map(({ id }) => id);
  const { result } = renderHook(
    () => ({
      host: useReviewsFromGuests({ id: '2', limit: 3, offset: 0 }),
      guest: useReviewsFromHosts({ id: '1', limit: 3, offset: 0 }),
    }),
    { wrapper: WithClient },
  );
  // Until both queries are done, their lists are just the empty fallback.
  await waitFor(() =>
    expect([result.current.host.loading, result.current.guest.loading]).toEqual([false, false]),
  );
  expect(pageOf(result.current.host.reviews)).toEqual(pageOf(reviewsOfHost(marketplace, '2')));
  expect(pageOf(result.current.guest.reviews)).toEqual(pageOf(reviewsOfGuest(marketplace, '1')));
});
