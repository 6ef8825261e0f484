/*
 * Drives a guest's review through its three mutations against a marketplace server and checks both
 * the requests sent and the cached visit. The visits query and the mutation hooks share one
 * rendered hook, so a write to the cache shows in `visits` without another render.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { visitsToReview } from '../../../../server/reviews/reminders';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useGetVisits } from '../bookings/guestReservations';
import { useCreateReview, useSubmitReview, useUpdateReview } from './guestReviews';

test('a review is written answer by answer, each step leaving the others alone', async () => {
  const { marketplace, requests } = await openMarketplace('guest@fennock.example');
  const reservationId = visitsToReview(marketplace, '1')[0]?.id ?? '';
  const { result } = renderHook(
    () => ({
      ...useGetVisits({ offset: 0, limit: 20, status: ['past'] }),
      ...useCreateReview(),
      ...useUpdateReview(),
      ...useSubmitReview(),
    }),
    { wrapper: WithClient },
  );
  // The visit has to be cached before the first mutation, because the new review is added to its
  // existing `reviews` field.
  await waitFor(() => expect(result.current.visits).toBeDefined());
  const { createReview, updateReview, submitReview } = result.current;

  await act(async () => {
    await createReview({ variables: { reservationId, stars: 5 } });
    await updateReview({ variables: { reservationId, clean: 'YES', dogs: 'HEARD' } });
    await updateReview({ variables: { reservationId, note: 'The latch is loose.' } });
    await submitReview({ variables: { reservationId } });
  });
  // An answer that isn't given must be absent from the request, not null: the last update carries
  // the note and neither `clean` nor `dogs`.
  expect(requests.filter(({ name }) => name === 'updateReviewByGuest').at(-1)?.variables).toEqual({
    reservationId,
    note: 'The latch is loose.',
  });
  // Some variables have other names than the fields they fill: `clean` becomes `cleanAsExpected`
  // and `note` becomes `privateComment`.
  const review = {
    stars: 5,
    cleanAsExpected: 'YES',
    dogsPresent: 'HEARD',
    privateComment: 'The latch is loose.',
  };
  await waitFor(() =>
    expect(result.current.visits?.find(({ id }) => id === reservationId)?.reviews).toEqual([
      expect.objectContaining({ ...review, submittedAt: expect.any(String) }),
    ]),
  );
});
