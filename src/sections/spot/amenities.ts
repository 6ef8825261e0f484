/** The amenities that make a spot one with water, by the server's component names. */
const WATER_AMENITIES = ['AllWaterParks', 'SwimmingPool', 'Beach', 'RiverStreamCreek', 'LakePond'];

interface ListedAmenity {
  spotOrder?: number | null;
  component?: string | null;
}

interface Amenities<Amenity> {
  venueAmenities?: readonly Amenity[] | null;
  dogsAmenities?: readonly Amenity[] | null;
  essentialAmenities?: readonly Amenity[] | null;
  peopleAmenities?: readonly Amenity[] | null;
}

/** All amenities of a spot in the order of its page; none before the spot is loaded. */
export const amenitiesInOrder = <Amenity extends ListedAmenity>(spot: Amenities<Amenity>) => {
  const { venueAmenities, dogsAmenities, essentialAmenities, peopleAmenities } = spot;
  if (!venueAmenities || !dogsAmenities) return [];
  return [
    ...dogsAmenities,
    ...(essentialAmenities ?? []),
    ...(peopleAmenities ?? []),
    ...venueAmenities,
  ].sort((one, other) => (one.spotOrder ?? 0) - (other.spotOrder ?? 0));
};

export const hasWater = ({ venueAmenities }: Amenities<ListedAmenity>) =>
  !!venueAmenities?.some(({ component }) => component && WATER_AMENITIES.includes(component));
