import { DEFAULT_DELTA } from '@/data/rules/constants';
import { getZoomedInPosition, getZoomedOutPosition, type MapRegion } from '@/data/rules/mapRegion';
import type { MapBox, MapPoint } from '@/platform/maps/types';

/** A point as the server has it. */
interface Point {
  lat: number;
  lng: number;
}

export const pointOf = ({ latitude, longitude }: MapPoint): Point => ({ lat: latitude, lng: longitude });

/** Where to search: around a point, inside a box, or where the server thinks best. */
export type Boundaries = Point | { ne: Point; sw: Point } | undefined;

export interface SearchRegion {
  boundaries: Boundaries;
  /** Whether the map goes to the results. */
  fitMarkers: boolean;
  /** The name of that place, if it has one. */
  place: string;
  /** How often somebody has chosen where to search. In between the search only follows the guest's position. */
  choices: number;
}

/** What lies over the edges of the map. */
export const MAP_PADDING = { top: 64, left: 16, right: 48, bottom: 8 };

const middle = (one: number, other: number) => (one + other) / 2;

export const getCenterByBoundaries = ({ northEast, southWest }: MapBox): MapPoint => ({
  latitude: middle(northEast.latitude, southWest.latitude),
  longitude: middle(northEast.longitude, southWest.longitude),
});

/**
 * The map position or, with spans of its own, what the map shows: somebody has zoomed it by hand, it can't come as near
 * as it was told, or it went to a single result, which has no spans.
 */
const zoomedPosition = (box: MapBox, position: MapRegion): MapRegion => {
  const { northEast, southWest } = box;
  const latitudeDelta = northEast.latitude - southWest.latitude;
  const longitudeDelta = northEast.longitude - southWest.longitude;
  // On one of its sides a map always shows more than its position.
  const factor = Math.min(latitudeDelta / position.latitudeDelta, longitudeDelta / position.longitudeDelta);
  // Where it shows twice as much, a step out would change nothing.
  const isAsTold = factor < 1.9 && factor >= 0.5;
  return { ...(isAsTold ? position : { latitudeDelta, longitudeDelta }), ...getCenterByBoundaries(box) };
};

/** The middle of what the map shows, with less or more around it. */
export const centerWithZoomedDelta = (
  box: MapBox,
  position: MapRegion,
  direction: 'zoom-in' | 'zoom-out',
): MapRegion => {
  const zoomed = direction === 'zoom-in' ? getZoomedInPosition : getZoomedOutPosition;
  return zoomed(zoomedPosition(box, position));
};

const regionOfBoundaries = (boundaries: Boundaries): MapRegion | undefined => {
  if (!boundaries) return;
  const [one, other] = 'ne' in boundaries ? [boundaries.ne, boundaries.sw] : [boundaries, boundaries];
  return { latitude: middle(one.lat, other.lat), longitude: middle(one.lng, other.lng), ...DEFAULT_DELTA };
};

const regionOfPoints = (points: readonly MapPoint[]): MapRegion => {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  return {
    latitude: middle(south, north),
    longitude: middle(west, east),
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
};

/** Where the map goes for a search; nowhere when the search began on the map itself. */
export const regionToShow = (
  { boundaries, fitMarkers }: Pick<SearchRegion, 'boundaries' | 'fitMarkers'>,
  points: readonly MapPoint[],
) => {
  if (!fitMarkers) return;
  return points.length ? regionOfPoints(points) : regionOfBoundaries(boundaries);
};
