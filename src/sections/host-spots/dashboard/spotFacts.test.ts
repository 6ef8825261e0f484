/*
 * Checks the dashboard's short texts with plain objects and no rendering. The objects are partial
 * on purpose, so null and absent fields are covered too.
 */
import { amenitiesText, groundText, inactiveTitle } from './spotFacts';

test.each([
  [{ size: 2, sizeUnits: 'ACRES', enclosureType: 'FULLY_FENCED' }, '2 acres, fully fenced'],
  [{ size: 1.5, sizeUnits: 'ACRES', enclosureType: null }, '1.5 acres'],
  [{ size: 900, sizeUnits: 'SQ_FT' }, '900 sq_ft'],
  [{ size: null, sizeUnits: 'ACRES', enclosureType: 'UNFENCED' }, ''],
])('the ground %j reads "%s"', (spot, text) => {
  expect(groundText(spot)).toBe(text);
});

test('amenities of all groups count, also where some are missing', () => {
  expect(amenitiesText({ dogsAmenities: [1, 2, 3], venueAmenities: [4, 5] })).toBe('5 added');
  expect(amenitiesText({ dogsAmenities: [], essentialAmenities: null })).toBe('No amenities added');
});

test('the day on which a spot is live again is the same in every zone', () => {
  // One zone lies west of UTC and one east. A day read as midnight in UTC would show as December 4
  // in Los Angeles.
  for (const zone of ['America/Los_Angeles', 'Asia/Kolkata']) {
    setTimeZone(zone);
    expect(inactiveTitle('2026-12-05')).toBe('Inactive until December 5, 2026');
  }
  setTimeZone('UTC');
  expect(inactiveTitle(null)).toBe('Inactive indefinitely');
});
