import { distanceBetween } from '../../src/data/rules/distance';
import type { Context } from '../context';
import type { SpotRecord } from './records';

export interface Coordinates {
  lat: number;
  lng: number;
}

/** Miles from a point; none for a draft without an address. */
export const milesFrom = (
  { lat, lng }: Coordinates,
  { latitude, longitude }: Pick<SpotRecord, 'latitude' | 'longitude'>,
) => {
  if (latitude === null || longitude === null) return null;
  const miles = distanceBetween({ latitude: lat, longitude: lng }, { latitude, longitude });
  // The formula has no answer for two equal points.
  return Number.isNaN(miles) ? 0 : miles;
};

/** Where the viewer's device was last seen. */
export const viewersPosition = ({ viewer }: Context) =>
  viewer?.latitude && viewer.longitude ? { lat: viewer.latitude, lng: viewer.longitude } : undefined;
