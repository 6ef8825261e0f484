/*
 * Pins the distance label at its limits and checks one real distance.
 */
import { distanceBetween, distanceFormater } from './distance';

// The limits apply before rounding, so 1.96 reads "2.0" while 2 reads "2".
test.each([
  [undefined, null],
  [0, null],
  [1.4, '1.4'],
  [1.96, '2.0'],
  [2, '2'],
  [199.4, '199'],
  [199.6, '200'],
  [200, null],
  [NaN, null],
])('%s miles read %s', (miles, text) => expect(distanceFormater(miles)).toBe(text));

test('measures along the globe', () => {
  const seattle = { latitude: 47.6062, longitude: -122.3321 };
  const portland = { latitude: 45.5152, longitude: -122.6784 };
  // Zero digits allow a difference below half a mile.
  expect(distanceBetween(seattle, portland)).toBeCloseTo(145.4, 0);
});
