/*
 * Checks what the spot hooks show before the server has answered: the caller's fallback, the
 * cached spot, or nothing when there is no id.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_SPOT, useGetSpot, useGetSpotPhotos } from './spots';

test('a spot page shows what the caller knows until the server answers', async () => {
  await openMarketplace('guest@fennock.example');
  const known = { id: '101', title: 'From the list' };
  const { result } = renderHook(() => useGetSpot('101', {}, known), { wrapper: WithClient });
  // Read right after the first render, before an answer can arrive.
  expect(result.current).toMatchObject({ spot: known, loading: true });
  await waitFor(() => expect(result.current.spot?.title).toBe('Hilltop meadow with a Sound view'));
});

test('a cached spot shows at once while it is read again', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // Fills the cache first; without it the hook would start with no spot and `loading` true.
  await graphqlClient.query({ query: GET_SPOT, variables: { id: '101' } });
  // Only the server's record changes, so the old title proves a cached spot and the new one a
  // fresh answer.
  for (const spot of marketplace.spots) spot.title = 'Renamed';
  const { result } = renderHook(() => useGetSpot('101', { fetchPolicy: 'cache-and-network' }), {
    wrapper: WithClient,
  });
  expect(result.current).toMatchObject({
    spot: { title: 'Hilltop meadow with a Sound view' },
    loading: false,
  });
  await waitFor(() => expect(result.current.spot?.title).toBe('Renamed'));
});

test('photos of no spot are not asked for', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  const { result } = renderHook(() => useGetSpotPhotos(undefined), { wrapper: WithClient });
  expect(result.current).toMatchObject({ spotPhotos: undefined, loading: false });
  // An undefined `spotPhotos` alone would also fit a request under way; the empty list shows that
  // none was sent.
  expect(requests).toEqual([]);
});
