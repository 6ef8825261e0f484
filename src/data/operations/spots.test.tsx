/*
 * Covers what spot reading does at its edges: showing known fields before the answer, going past
 * the cache for the live state, and sending nothing without an id.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { checkSpotIsLive } from './checkSpotIsLive';
import { useGetSpot, useGetSpotPhotos } from './spots';

test('a spot page shows what the caller knows until the server answers', async () => {
  await openMarketplace('guest@fennock.example');
  // The title differs from the server's on purpose, so the test can tell which of the two is
  // shown.
  const known = { id: '101', title: 'From the list' };
  const { result } = renderHook(() => useGetSpot('101', {}, known), { wrapper: WithClient });
  // Checked without waiting: the first render must already have the known fields while still
  // reporting that it loads.
  expect(result.current).toMatchObject({ spot: known, loading: true });
  await waitFor(() => expect(result.current.spot?.title).toBe('Hilltop meadow with a Sound view'));
});

test('whether a spot is live is asked of the server, whatever is cached', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const { result } = renderHook(() => useGetSpot('101'), { wrapper: WithClient });
  await waitFor(() => expect(result.current.spot?.live).toBe(true));
  // Changes the server behind the cache's back. The cache still says live, so only a new request
  // can give false.
  for (const spot of marketplace.spots) spot.live = false;
  expect(await checkSpotIsLive('101', { popToTop: jest.fn() })).toBe(false);
});

test('photos of no spot are not asked for', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  const { result } = renderHook(() => useGetSpotPhotos(undefined), { wrapper: WithClient });
  // A skipped query must not report loading, or a screen without a spot would wait forever.
  expect(result.current).toMatchObject({ spotPhotos: undefined, loading: false });
  expect(requests).toEqual([]);
});
