/*
 * Runs the guest's hooks against a test marketplace, with the signed-in guest's lists, single
 * visits and mutations working on one client. The tests follow a change through to what the hooks
 * show: paging and switching between statuses, cancelling a visit, and accepting an invitation.
 * Some also read or change the marketplace's own data, to set up a case or to see what the server
 * has kept.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { throwError } from 'rxjs';
import { find } from '../../../../server/refusal';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { useGetReservation, useGetVisits } from './guestReservations';
import { useAcceptInvite } from './invitations';
import { useCancelReservation } from './reservationChanges';

const GUEST = 'guest@fennock.example';
const PAGE = { offset: 0, limit: 10, spots: [] };

test('the list of visits grows page by page and keeps what it has for each status', async () => {
  const { requests } = await openMarketplace(GUEST);
  const { result, rerender } = renderHook(
    ({ status }: { status: string[] }) => useGetVisits({ ...PAGE, status }),
    { wrapper: WithClient, initialProps: { status: ['past'] } },
  );
  const count = () => result.current.visits?.length;
  await waitFor(() => expect(count()).toBe(10));
  await act(() => result.current.loadNextPage?.());
  // Counting distinct ids shows that the second page, of 8 after 10, repeats nothing from the
  // first.
  await waitFor(() => expect(new Set(result.current.visits?.map(({ id }) => id)).size).toBe(18));
  expect(result.current.loadNextPage).toBeUndefined();

  rerender({ status: ['upcoming'] });
  await waitFor(() => expect(count()).toBe(4));

  rerender({ status: ['past'] });
  // There is no `waitFor` here on purpose: all 18 must be there at once, not after a new request.
  expect(count()).toBe(18);
  await waitFor(() => expect(result.current.loadNextPage).toBeDefined());
  // The 18 past visits take two requests in pages of ten and the upcoming ones a third, so coming
  // back to `past` may cost one more at most.
  expect(requests).toHaveLength(4);
});

test('a visit that the guest cancels shows so, and leaves the list of upcoming ones', async () => {
  await openMarketplace(GUEST);
  // The hooks share one component, and a later spread overwrites `loading` and `error` of an
  // earlier one. The test therefore reads only names that don't clash.
  const { result } = renderHook(
    () => ({
      ...useGetVisits({ ...PAGE, status: ['upcoming'] }),
      ...useGetReservation('203', { id: '203', status: 'confirmed' }),
      ...useCancelReservation(),
    }),
    { wrapper: WithClient },
  );
  expect(result.current.reservation).toEqual({ id: '203', status: 'confirmed' });
  // The fallback has no spot, so a title proves that the server's answer has taken its place.
  await waitFor(() => expect(result.current.reservation).toHaveProperty('spot.title'));
  await waitFor(() => expect(result.current.visits).toHaveLength(4));

  await act(() => result.current.cancelReservation({ variables: { code: '203' } }));
  // The single visit must show the cancellation as soon as the mutation is done, while the list
  // may take a little longer to follow.
  expect(result.current.reservation).toMatchObject({ status: 'cancelled_by_guest', fullRefund: true });
  await waitFor(() => expect(result.current.visits?.map(({ id }) => id)).not.toContain('203'));
});

// The last value is the length of the list afterwards: 4 visits and the accepted one, or the old 4
// when the list can't be read.
test.each([
  ['is done when the visits are read again', false, 5],
  ['is done also when the visits can’t be read again', true, 4],
])('accepting an invitation %s', async (_, isListDown, count) => {
  const { marketplace } = await openMarketplace(GUEST);
  const visit = find(marketplace.reservations, '211');
  // Invites the signed-in guest directly in the server's data; accepting then moves `1` into
  // `guestIds`.
  visit.invitedIds.push('1');
  const { result } = renderHook(
    () => ({ ...useGetVisits({ ...PAGE, status: ['upcoming'] }), ...useAcceptInvite() }),
    { wrapper: WithClient },
  );
  await waitFor(() => expect(result.current.visits).toHaveLength(4));
  if (isListDown) {
    // Fails the list alone and lets the mutation through. It is put in after the first load, so
    // that the 4 visits are already there.
    const dropLists = new ApolloLink((operation, forward) =>
      operation.operationName === 'ReservationList'
        ? throwError(() => new Error('Offline'))
        : forward(operation),
    );
    graphqlClient.setLink(dropLists.concat(graphqlClient.link));
  }

  const answer = await act(() => result.current.acceptInvite({ variables: { id: '211' } }));
  // The answer has to arrive whole in both cases: a list that can't be read again must not make
  // the mutation fail.
  expect(answer.data?.acceptInvite?.guests).toHaveLength(2);
  expect(visit.guestIds).toEqual(['1']);
  expect(result.current.visits).toHaveLength(count);
});
