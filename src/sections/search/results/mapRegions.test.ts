/*
 * Checks the arithmetic that decides where the map goes. The first table zooms one fixed visible
 * box, while the position that the map was told varies. The second turns a search and its results
 * into a region, or into undefined where the map has to stay. The told positions are all centred
 * on 1, 2, far from the box, so the expected centre proves that zooming starts from what is
 * visible.
 */
import type { MapRegion } from '@/data/rules/mapRegion';
import { centerWithZoomedDelta, regionToShow } from './mapRegions';

const region = (latitude: number, longitude: number, latitudeDelta = 0.5, longitudeDelta = 0.5) => ({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
});
/**
 * Half a degree each way around 47.5, -122.5.
 */
const box = {
  northEast: { latitude: 47.75, longitude: -122.25 },
  southWest: { latitude: 47.25, longitude: -122.75 },
};

// In the third row the visible 0.5 is 50 times the told 0.01 but only 1.25 times the told 0.4. The
// smaller ratio counts and lies between 0.5 and 1.9, so the told spans are kept and halved.
test.each([
  ['zoom-in', 'as it was told', region(1, 2), [0.25, 0.25]],
  ['zoom-out', 'as it was told', region(1, 2), [1, 1]],
  ['zoom-in', 'as it was told, with more at two sides', region(1, 2, 0.01, 0.4), [0.005, 0.2]],
  ['zoom-in', 'less, zoomed by hand', region(1, 2, 20, 20), [0.25, 0.25]],
  ['zoom-out', 'less, zoomed by hand', region(1, 2, 20, 20), [1, 1]],
  ['zoom-in', 'more, zoomed by hand', region(1, 2, 0.1, 0.1), [0.25, 0.25]],
  ['zoom-out', 'more, as it comes no nearer', region(1, 2, 0.25, 0.25), [1, 1]],
  ['zoom-in', 'a single result', region(1, 2, 0, 0), [0.25, 0.25]],
  ['zoom-out', 'results in a row', region(1, 2, 0, 0.4), [0, 0.8]],
] as const)('%s of a map that shows %s', (direction, _, position, [latitudeDelta, longitudeDelta]) =>
  expect(centerWithZoomedDelta(box, position, direction)).toEqual(
    region(47.5, -122.5, latitudeDelta, longitudeDelta),
  ),
);

const point = { lat: 47, lng: -122 };
/**
 * In a row from -123 to -122, so their region is 0 high and 1 wide.
 */
const spots = [region(47, -122), region(47, -123), region(47, -122.5)];

test.each<[string, Parameters<typeof regionToShow>[0], MapRegion[], MapRegion | undefined]>([
  ['a search of the visible box', { boundaries: point, fitMarkers: false }, spots, undefined],
  ['no results around a point', { boundaries: point, fitMarkers: true }, [], region(47, -122)],
  [
    'no results in a box',
    { boundaries: { ne: { lat: 48, lng: -120 }, sw: point }, fitMarkers: true },
    [],
    region(47.5, -121),
  ],
  ['no results anywhere', { boundaries: undefined, fitMarkers: true }, [], undefined],
  ['results', { boundaries: undefined, fitMarkers: true }, spots, region(47, -122.5, 0, 1)],
])('after %s the map goes where the spots are', (_, searched, points, shown) =>
  expect(regionToShow(searched, points)).toEqual(shown),
);
