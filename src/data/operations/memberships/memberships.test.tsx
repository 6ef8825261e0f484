/*
 * Takes one guest through a trial, a paid plan and a cancellation, and checks that the list of
 * memberships and the user keep up. All hooks share one render and one cache, so what a mutation
 * changes or has read again shows in the others. The recorded requests prove which queries a
 * mutation sets off, and that a refused one sets off none.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useGetUser } from '../people/currentUser';
import {
  useCancelMembership,
  useGetMemberships,
  useStartMembership,
  useUpdateMembership,
} from './memberships';
import { useGetMembership as useSpotMembership } from '../spots/spots';

const wrapper = WithClient;
const TRIAL = { roamcard: true, roamcardType: 'silver_new', period: 'MONTHLY', trial: true } as const;

const openMemberships = async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  // The spread hooks overwrite each other's `loading` and `error`; the tests use only the names
  // that are unique.
  const { result } = renderHook(
    () => ({
      ...useGetMemberships(),
      ...useStartMembership(),
      ...useUpdateMembership(),
      ...useCancelMembership(),
      user: useGetUser().user,
      terms: useSpotMembership('101').membership,
    }),
    { wrapper },
  );
  // Holds right after the first render, before any answer, because the hook falls back to an empty
  // list.
  expect(result.current.memberships).toEqual([]);
  await waitFor(() => expect(result.current.user?.activeRoamcard).toBe(false));
  return { requests, result };
};

test('a trial begins, is changed into a paid plan and is cancelled, and the user follows', async () => {
  const { requests, result } = await openMemberships();
  // Emptied in place, because the marketplace goes on recording into this same array.
  requests.length = 0;
  await act(() => result.current.startMembership({ variables: TRIAL }));
  await waitFor(() =>
    expect(result.current.user).toMatchObject({ activeRoamcard: true, hasRoamcardTrial: true }),
  );
  // The answer to a start has no id, so the new membership appears only after the list has been
  // read again.
  await waitFor(() => expect(result.current.memberships).toHaveLength(1));
  const { id, ...trial } = result.current.memberships[0]!;
  expect(trial).toMatchObject({ status: 'FREE_TRIAL', roamcardType: 'silver', price: 60, renewsAt: null });

  // The exact list also guards against a query being read twice.
  expect(requests.map(({ name }) => name)).toEqual([
    'startMembershipV2',
    'GetUser',
    'getMemberships',
    'getMembership',
  ]);
  // The spot's terms are read again with the variables of the mounted hook.
  expect(requests.find(({ name }) => name === 'getMembership')?.variables).toEqual({ id: '101' });

  await act(() =>
    result.current.updateMembership({ variables: { id, active: true, roamcardType: 'gold_new' } }),
  );
  // No waiting is needed: the answer carries the whole membership, which replaces the cached one
  // with the same id. The plan is sent as `gold_new` and comes back as `gold`.
  expect(result.current.memberships[0]).toMatchObject({ status: 'ACTIVE', roamcardType: 'gold', price: 120 });

  const reason = { reason: 'Too far away', reasonPredefined: 'OTHER' } as const;
  await act(() => result.current.cancelMembership({ variables: { id, ...reason } }));
  // A cancelled membership stays active for now; only its status tells of the end.
  expect(result.current.memberships[0]).toMatchObject({ status: 'ABOUT_TO_CANCEL', active: true });
  await waitFor(() => expect(result.current.user?.hasCanceledRoamcard).toBe(true));
});

test('a refused start reads nothing again', async () => {
  const { requests, result } = await openMemberships();
  requests.length = 0;
  // The assertion is returned to `act`, which therefore waits until the call has been refused.
  await act(() =>
    expect(result.current.startMembership({ variables: { roamcard: true } })).rejects.toThrow(
      'choose a plan',
    ),
  );
  expect(requests.map(({ name }) => name)).toEqual(['startMembershipV2']);
});
