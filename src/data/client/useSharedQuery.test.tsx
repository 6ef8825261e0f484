/*
 * Checks when callers of the shared query cause a request and when they get an answer that is
 * already there, by counting what reaches the opened marketplace. Each test opens its own, so the
 * counts start from zero.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { cutOff, openMarketplace } from '../../../tests/marketplace';
import { GET_API_KEYS } from '../operations/apiKeys';
import { graphqlClient } from './graphqlClient';
import { useSharedQuery } from './useSharedQuery';

const come = () => renderHook(() => useSharedQuery(GET_API_KEYS)).result;

const hasAnswer = (comer: ReturnType<typeof come>) =>
  waitFor(() => expect(comer.current).toMatchObject({ loading: false, data: { apiKeys: {} } }));

test('all who want to know share one request, and who comes later has the answer at once', async () => {
  const { requests } = await openMarketplace();
  const first = [come(), come()];
  await Promise.all(first.map(hasAnswer));
  // Read right after mounting, without waiting: the latecomer's first render must already hold the
  // very same object.
  expect(come().current.data).toBe(first[0]!.current.data);
  expect(requests).toHaveLength(1);
});

const fail = async () => {
  const connect = cutOff('apiKeys');
  const first = come();
  await waitFor(() => expect(first.current.error).toBeDefined());
  connect();
};

const signOut = async () => {
  await hasAnswer(come());
  await act(() => graphqlClient.clearStore());
};

// The last column counts requests that arrived. One cut off isn't among them, so only the retry
// counts, giving 1; a sign-out follows an answered request, so 1 + 1 = 2.
test.each([
  ['a failure', fail, 1],
  ['a sign-out', signOut, 2],
])('after %s the next one asks anew', async (_, happen, requestsInAll) => {
  const { requests } = await openMarketplace();
  await happen();
  await hasAnswer(come());
  expect(requests).toHaveLength(requestsInAll);
});

test('nothing is asked until it is needed', async () => {
  const { requests } = await openMarketplace();
  const { result, rerender } = renderHook((isNeeded: boolean) => useSharedQuery(GET_API_KEYS, isNeeded), {
    initialProps: false,
  });
  expect(result.current).toMatchObject({ loading: false, data: undefined });
  expect(requests).toHaveLength(0);
  rerender(true);
  await hasAnswer(result);
});
