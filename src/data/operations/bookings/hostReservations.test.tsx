/*
 * Runs the host's hooks against a test marketplace under fake timers, so that minutes of polling
 * pass at once. One test mixes polling with paging, the other opens single reservations while the
 * server's data changes beneath them.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useGetHostVisits, useHostReservation } from './hostReservations';

const HOST = 'host@fennock.example';

beforeEach(() => jest.useFakeTimers());
// Puts the real clock back, so that fake timers don't reach into other tests.
afterEach(() => jest.useRealTimers());

test('the host’s list keeps its pages while it is polled, and ends with the last one', async () => {
  const { requests } = await openMarketplace(HOST);
  const { result } = renderHook(
    () => useGetHostVisits({ page: 1, limit: 12, asHost: true, status: ['past'], sortOrder: 'DESC' }),
    { wrapper: WithClient },
  );
  await waitFor(() => expect(result.current.visits).toHaveLength(12));
  // Exactly one poll interval of the list, hence the second request.
  await act(() => jest.advanceTimersByTimeAsync(300_000));
  expect(requests).toHaveLength(2);
  await waitFor(() => expect(result.current.fetchingMore).toBe(false));

  await act(() => result.current.loadNextPage?.());
  // The second page brings the 9 visits left of 21, and 21 in pages of 12 make the 2 pages in the
  // metadata.
  await waitFor(() => expect(result.current.visits).toHaveLength(21));
  expect(result.current.metadata).toMatchObject({ totalCount: 21, currentPage: 2, totalPages: 2 });
  // Two more intervals: a poll must not cut the list back to its first 12.
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect(result.current.visits).toHaveLength(21);
  expect(result.current.loadNextPage).toBeUndefined();
});

test('the host’s reservation comes from the server each time, over what the caller knew', async () => {
  const { marketplace } = await openMarketplace(HOST);
  const open = (code: string) =>
    renderHook(() => useHostReservation({ code }, { id: code }), { wrapper: WithClient }).result;
  const reservation = open('216');
  expect(reservation.current.reservation).toEqual({ id: '216' });
  await waitFor(() =>
    expect(reservation.current.reservation).toMatchObject({ totalDue: 12, netToHost: 9.24 }),
  );

  // Changed behind the client's back, so only a new request can show it; a cached answer would
  // still say 9.24.
  marketplace.reservations.find(({ id }) => id === '216')!.fullRefund = true;
  const again = open('216');
  await waitFor(() => expect(again.current.reservation).toMatchObject({ fullRefund: true, netToHost: 0 }));

  const unknown = open('99');
  await waitFor(() => expect(unknown.current.error?.message).toBe('Reservation not found'));
  // After a failure the caller's own knowledge stays on the screen beside the error.
  expect(unknown.current.reservation).toEqual({ id: '99' });
});
