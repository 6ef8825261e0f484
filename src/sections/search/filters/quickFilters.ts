import { TrackEvent } from '@/data/analytics/events';
import { Enclosure, PresenceState } from '@/data/schema/enumerations';
import { type SearchFilter, toggleAmenities, withoutFilters } from '../searchFilter';

/** Gives the changed record, and the event that tells of the change. */
type Toggle = (filter: SearchFilter) => [filter: SearchFilter, event?: string];

/** Takes these filters away when one of them is set, else adds those of `on`. */
const toggleKeys =
  (keys: (keyof SearchFilter)[], on: SearchFilter, event?: string): Toggle =>
  (filter) =>
    keys.some((key) => key in filter) ? [withoutFilters(filter, ...keys)] : [{ ...filter, ...on }, event];

const toggleAmenity =
  (name: string, event: string): Toggle =>
  (filter) => {
    const amenities = toggleAmenities(filter.amenities, name);
    if (!amenities) return [withoutFilters(filter, 'amenities')];
    return [{ ...filter, amenities }, amenities.includes(name) ? event : undefined];
  };

/** A spot that is open now has no other day, time or notice to match. */
const toggleOpenNow: Toggle = (filter) => [
  filter.openNow
    ? withoutFilters(filter, 'openNow')
    : { ...withoutFilters(filter, 'availableDates', 'availableTimes', 'advanceNotice'), openNow: true },
  TrackEvent.FilterOpenNow,
];

/** The filters that one press changes. */
export const quickFilters = {
  toggleOpenNow,
  toggleFence: toggleKeys(
    ['enclosureType', 'fenceHeight'],
    { enclosureType: Enclosure.FullyFenced },
    TrackEvent.FilterFullyFencedAnyHeight,
  ),
  toggleWaterParks: toggleAmenity('AllWaterParks', TrackEvent.FilterWaterPark),
  toggleDogsPresent: toggleKeys(
    ['dogsPresent'],
    { dogsPresent: PresenceState.No },
    TrackEvent.FilterNoOtherDogs,
  ),
  toggleDistance: toggleKeys(['distance'], { distance: 10 }, TrackEvent.FilterDistance10Miles),
  toggleAcres: toggleKeys(['minimumSize'], { minimumSize: 0.5 }),
  toggleTopSpots: toggleKeys(['topSpots'], { topSpots: true }, TrackEvent.FilterTopSpots),
  toggleTrail: toggleAmenity('Trail', TrackEvent.FilterTrail),
  toggleIndoor: toggleAmenity('Indoor', TrackEvent.FilterIndoor),
};
