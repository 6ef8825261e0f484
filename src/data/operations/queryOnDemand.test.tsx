/*
 * Checks that overlapping calls each resolve with their own page while the hook's `data` follows
 * the last one, and that a request on its way outlives the screen.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { QUERY_USER_COMMUNITY_POSTS } from './people/communityPosts';
import { useQueryOnDemand } from './queryOnDemand';

test('each call gets its own answer, also when another follows or the screen goes away', async () => {
  await openMarketplace('host@fennock.example');
  const { result, unmount } = renderHook(() => useQueryOnDemand(QUERY_USER_COMMUNITY_POSTS), {
    wrapper: WithClient,
  });
  const ask = async (page: number) => {
    // One post a page, so the first id tells which page was answered.
    const { data } = await result.current[0]({ variables: { page, limit: 1 } });
    return data?.me?.communities?.[0]?.id;
  };
  const [first, second] = await act(() => Promise.all([ask(1), ask(2)]));
  expect(first).toBeDefined();
  expect(second).not.toBe(first);
  expect(result.current[1].data?.me?.communities?.[0]?.id).toBe(second);

  const third = await act(() => {
    const answer = ask(3);
    unmount();
    return answer;
  });
  // `undefined` is listed so that an answer lost with the screen fails the test too.
  expect([first, second, undefined]).not.toContain(third);
});
