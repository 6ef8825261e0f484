export interface Coordinates {
  latitude: number;
  longitude: number;
  altitude: number | null;
  accuracy: number | null;
  heading: number | null;
  speed: number | null;
}

/**
 * Where the device is, or was at most `maxAge` milliseconds ago; fails when finding it takes longer than `timeout`
 * milliseconds.
 */
export type ReadPosition = (options: { timeout: number; maxAge: number }) => Promise<Coordinates>;
