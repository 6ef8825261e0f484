import type { Context } from './context';
import { detailsOf, type Place, placesOf } from './places';
import { milesFrom } from './spots/position';

/** Farther from a known place nobody lives. */
const REACH = 50;
/** So near to an address a point is that address. */
const DOORSTEP = 0.02;

/** A number for a house that isn't among the known ones; the same point has always the same. */
const houseNumber = (lat: number, lng: number) => 100 + (Math.round(Math.abs(lat + lng) * 20_000) % 9000);

const result = (type: string, place: Place) => {
  const { street, city, state, zip } = place;
  return {
    data: {
      formatted_address: [street, city, street ? `${state} ${zip}` : state, 'USA'].filter(Boolean).join(', '),
      types: [type],
      address_components: detailsOf(place).address_components,
    },
  };
};

/** Stands in for a geocoder: the address of a point, made of the nearest street that is known, and its town. */
export const geocode = (
  _: unknown,
  { lat, lon: lng }: { lat: number; lon: number },
  { marketplace }: Context,
) => {
  const nearest = placesOf(marketplace)
    .map((place) => ({
      place,
      miles: milesFrom({ lat, lng }, { latitude: place.lat, longitude: place.lng }) ?? Infinity,
    }))
    .filter(({ miles }) => miles < REACH)
    .sort((one, other) => one.miles - other.miles);
  const town = nearest[0]?.place;
  const neighbour = nearest.find(({ place }) => place.street);
  if (!town || !neighbour) return [];
  const street =
    neighbour.miles < DOORSTEP
      ? neighbour.place.street
      : neighbour.place.street?.replace(/^\d+/, String(houseNumber(lat, lng)));
  return [
    result('street_address', { ...town, street, lat, lng }),
    result('locality', { ...town, street: undefined }),
  ];
};
