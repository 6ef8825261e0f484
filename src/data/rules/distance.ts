const EARTH_RADIUS = 6371000;
const MILES_PER_METRE = 0.00062137;

/** The distance on a spot's card; none from 200 miles on. */
export const distanceFormater = (miles?: number | null) => {
  if (!miles) return null;
  if (miles < 2) return miles.toFixed(1);
  return miles < 200 ? miles.toFixed(0) : null;
};

interface Point {
  latitude: number;
  longitude: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In miles, as the crow flies. */
export const distanceBetween = (from: Point, to: Point) => {
  const [start, end] = [radians(from.latitude), radians(to.latitude)];
  const turn = radians(to.longitude - from.longitude);
  const angle = Math.acos(Math.sin(start) * Math.sin(end) + Math.cos(start) * Math.cos(end) * Math.cos(turn));
  return angle * EARTH_RADIUS * MILES_PER_METRE;
};
