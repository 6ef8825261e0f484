/*
 * Tries both spans at the zoom limit: 50 degrees double to exactly 100, which is still allowed.
 */
import { isZoomOutDisabled } from './mapRegion';

test.each([
  [50, 1, false],
  [50.1, 1, true],
  [1, 50.1, true],
])('spans of %s and %s degrees end the zooming out: %s', (latitudeDelta, longitudeDelta, disabled) =>
  expect(isZoomOutDisabled({ latitude: 0, longitude: 0, latitudeDelta, longitudeDelta })).toBe(disabled),
);
