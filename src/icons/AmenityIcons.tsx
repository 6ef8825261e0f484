import { amenities } from './artwork/amenities';
import { type Icon, standardIcons } from './standardIcon';

/** One icon per kind of amenity, under the name that the server gives it in an amenity's `component`. */
export const AmenityIcons = standardIcons(amenities);

export const amenityIcon = (component: string): Icon | undefined =>
  Object.hasOwn(AmenityIcons, component) ? AmenityIcons[component as keyof typeof AmenityIcons] : undefined;
