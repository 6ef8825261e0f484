/*
 * Checks where a search starts, what the hook stores and what it tells the server. Each test
 * prepares the stored place, the params or the permission before it renders the hook, whose first
 * effect reads them. That work is asynchronous, so the tests wait for the position or the region
 * before they look at the rest.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { storeSession } from '@/data/client/session/storedSession';
import { permissions } from '@/platform/permissions';
import { store } from '@/platform/store';
import { openMarketplace } from '../../../../tests/marketplace';
import { useSearchRegion } from './useSearchRegion';

// A place that one test leaves behind must not become the last place of the next.
beforeEach(() => localStorage.clear());

const SEATTLE = { lat: 47.6062095, lng: -122.3320708 };
const DEVICE = { lat: 47.6, lng: -122.3 };
const LAST = { lat: 30.2, lng: -97.7 };
const UNKNOWN = { latitude: null, longitude: null };

/** After all that the hook does by itself. */
const openRegion = async (params?: object) => {
  const { result } = renderHook(() => useSearchRegion(params));
  await waitFor(() => expect(permissions.location).toHaveBeenCalled());
  // The hook sets the guest's position after the region on each of these paths, so once it is
  // known the region is final too.
  await waitFor(() => expect(result.current.userPosition).not.toEqual(UNKNOWN));
  return result.current;
};

// After the name come the stored last place, the params, the expected boundaries and whether the
// map goes to the results. Params without a usable centre still keep the last place out: the
// region stays as it began, with `fitMarkers` false. `1e999` turns into Infinity, fails the limit
// of 90 degrees and takes the name Austin with it.
test.each<[string, string, object | undefined, object | undefined, boolean]>([
  ['the device at the first search', '', undefined, DEVICE, true],
  ['the last place after that', JSON.stringify(LAST), undefined, LAST, true],
  ['where the server thinks best when that place had no centre', '""', undefined, undefined, true],
  [
    'the centre of a link',
    JSON.stringify(LAST),
    { 'center.lat': '45.5', 'center.lng': '-122.6' },
    { lat: 45.5, lng: -122.6 },
    true,
  ],
  ['the start of the map for a link without one', JSON.stringify(LAST), { filter: {} }, SEATTLE, false],
  [
    'the start of the map for a place that isn’t there',
    '',
    { 'center.lat': '1e999', 'center.lng': '5', location: 'Austin' },
    SEATTLE,
    false,
  ],
])('searches around %s', async (_, lastLocation, params, boundaries, fitMarkers) => {
  await openMarketplace();
  await store.setItem('lastLocation', lastLocation);
  const { region, userPosition } = await openRegion(params);
  expect(region).toMatchObject({ boundaries, fitMarkers, place: '' });
  expect(userPosition).toMatchObject({ latitude: DEVICE.lat, longitude: DEVICE.lng });
});

test('remembers where the device is, and tells the server of a signed-in guest', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  await storeSession({ userToken: 'token', userUuid: 'uuid' });
  await openRegion();
  // The span shows that a whole map region is kept, ready for the next start, and not just a
  // point.
  expect(JSON.parse((await store.getItem('LAST_LOCATION')) ?? '')).toMatchObject({
    latitude: DEVICE.lat,
    latitudeDelta: 0.5,
  });
  // The hook doesn't wait for this request, so the test has to.
  await waitFor(() =>
    expect(requests.at(-1)).toMatchObject({
      name: 'updateUserLocation',
      variables: { latitude: DEVICE.lat, city: 'Seattle', state: 'WA' },
    }),
  );
});

test('without the device’s position the internet address tells where to search, but no distances', async () => {
  // With the permission refused, the hook falls back to the position of the internet address,
  // which the mocked `fetch` answers.
  jest.mocked(permissions.location).mockResolvedValueOnce(false);
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(Response.json({ latitude: LAST.lat, longitude: LAST.lng }));
  const { result, unmount } = renderHook(() => useSearchRegion());
  await waitFor(() => expect(result.current.region).toMatchObject({ boundaries: LAST, fitMarkers: true }));
  expect(result.current).toMatchObject({ currentPosition: { latitude: LAST.lat }, userPosition: UNKNOWN });

  // The region is stored in an effect's cleanup that nobody awaits, hence the repeated look into
  // the store.
  unmount();
  await waitFor(async () => expect(await store.getItem('lastLocation')).toBe(JSON.stringify(LAST)));
});
