/*
 * Answers the paged search for spots, within a map box or else within a radius of a centre. The
 * spots are filtered first, then copied with their distance and a rank, sorted, and cut into a
 * page at the end. The answer also carries the centre that was used.
 */
import type { Context } from '../context';
import { type PageRequest, pageOf } from '../page';
import { type Filters, matches } from './filters';
import { type Coordinates, milesFrom, viewersPosition } from './position';
import type { SpotRecord } from './records';
import { standingOf } from './standing';

interface Box {
  ne: Coordinates;
  sw: Coordinates;
}

interface SearchRequest extends PageRequest {
  bounds?: Box | null;
  filtersNew?: Filters | null;
  center?: Coordinates | null;
  ids?: string[] | null;
  sortBy?: string | null;
  withDistanceFrom?: Coordinates | null;
}

const SEATTLE = { lat: 47.6062095, lng: -122.3320708 };
/** Miles around a centre that a search without a box covers. */
const RADIUS = 60;

const middleOf = ({ ne, sw }: Box) => ({ lat: (ne.lat + sw.lat) / 2, lng: (ne.lng + sw.lng) / 2 });

/**
 * The edges count as inside, and a spot without a position is in no box.
 */
const isInside = ({ ne, sw }: Box, { latitude, longitude }: SpotRecord) =>
  latitude !== null &&
  longitude !== null &&
  latitude >= sw.lat &&
  latitude <= ne.lat &&
  longitude >= sw.lng &&
  longitude <= ne.lng;

export const spotsPagedWithBox = (_: unknown, request: SearchRequest, context: Context) => {
  const { marketplace, viewer } = context;
  const { bounds, filtersNew, ids, sortBy, withDistanceFrom } = request;
  const center = request.center ?? (bounds ? middleOf(bounds) : (viewersPosition(context) ?? SEATTLE));
  // Shown distances and the sorting may count from another point, while the radius and the filters
  // keep to the centre.
  const from = withDistanceFrom ?? center;

  const found = marketplace.spots
    .filter(
      (spot) =>
        spot.live &&
        !viewer?.blockedUserIds.includes(spot.hostId) &&
        (!ids || ids.map(String).includes(spot.id)) &&
        (bounds ? isInside(bounds, spot) : (milesFrom(center, spot) ?? Infinity) <= RADIUS) &&
        matches(spot, filtersNew, { marketplace, from: center }),
    )
    .map((spot) => {
      const distanceFrom = milesFrom(from, spot) ?? Infinity;
      // The lowest rank comes first, hence the minus below: a top spot rated 4.5 has -6.5 and goes
      // before an ordinary one rated 5 with -5.
      const relevance = (standingOf(marketplace, spot).rating ?? 0) + (spot.top ? 2 : 0);
      return { spot: { ...spot, distanceFrom }, rank: sortBy === 'DISTANCE' ? distanceFrom : -relevance };
    })
    .sort((one, other) => one.rank - other.rank)
    .map(({ spot }) => spot);
  return { spots: pageOf(found, request), box: { center } };
};
