import type { MapRegion } from '@/data/rules/mapRegion';
import { centerWithZoomedDelta, regionToShow, type SearchRegion, withSpans } from './mapRegions';

const region = (latitude: number, longitude: number, latitudeDelta = 0.5, longitudeDelta = 0.5) => ({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
});
const box = {
  northEast: { latitude: 48, longitude: -122 },
  southWest: { latitude: 47, longitude: -123 },
};

test.each([
  ['zoom-in', region(1, 2), region(47.5, -122.5, 0.25, 0.25)],
  ['zoom-out', region(1, 2), region(47.5, -122.5, 1, 1)],
  // After a search with one result.
  ['zoom-in', region(1, 2, 0, 0), region(47.5, -122.5, 0.5, 0.5)],
  ['zoom-out', region(1, 2, 0, 0.2), region(47.5, -122.5, 2, 0.4)],
] as const)('%s goes on from the middle of the visible box', (direction, position, zoomed) =>
  expect(centerWithZoomedDelta(box, withSpans(position, box), direction)).toEqual(zoomed),
);

const point = { lat: 47, lng: -122 };
const spots = [region(47, -122), region(47, -123), region(47, -122.5)];

test.each<[string, SearchRegion, MapRegion[], MapRegion | undefined]>([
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
