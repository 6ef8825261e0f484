/*
 * A fixed place inside the box of `shownMap`: 47.6 lies between 47.25 and 47.75, -122.3 between
 * -122.5 and -122.
 */
import type { ReadPosition } from '@/platform/position/types';

export const readPosition: ReadPosition = jest.fn(async () => ({
  latitude: 47.6,
  longitude: -122.3,
  altitude: null,
  accuracy: null,
  heading: null,
  speed: null,
}));
