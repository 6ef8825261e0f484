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
}

/** What lies over the edges of the map. */
export const MAP_PADDING = { top: 64, left: 16, right: 48, bottom: 8 };

const middle = (one: number, other: number) => (one + other) / 2;

export const getCenterByBoundaries = ({ northEast, southWest }: MapBox): MapPoint => ({
  latitude: middle(northEast.latitude, southWest.latitude),
  longitude: middle(northEast.longitude, southWest.longitude),
});

/** The middle of what the map shows, with less or more around it than the position has. */
export const centerWithZoomedDelta = (
  box: MapBox,
  position: MapRegion,
  direction: 'zoom-in' | 'zoom-out',
): MapRegion => {
  const zoomed = direction === 'zoom-in' ? getZoomedInPosition : getZoomedOutPosition;
  return zoomed({ ...position, ...getCenterByBoundaries(box) });
};

/** The position of a single result has no spans to zoom; what the map shows of it has. */
export const withSpans = (position: MapRegion, { northEast, southWest }: MapBox): MapRegion => ({
  ...position,
  latitudeDelta: position.latitudeDelta || northEast.latitude - southWest.latitude,
  longitudeDelta: position.longitudeDelta || northEast.longitude - southWest.longitude,
});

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
export const regionToShow = ({ boundaries, fitMarkers }: SearchRegion, points: readonly MapPoint[]) => {
  if (!fitMarkers) return;
  return points.length ? regionOfPoints(points) : regionOfBoundaries(boundaries);
};
