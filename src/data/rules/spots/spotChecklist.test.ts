/*
 * Checks the checklist and its progress count on the same spots. Each row names the conditions
 * left open and the steps filled, which differ for the phone number: it stays open while the count
 * is already 3.
 */
import { checklistConditions, checklistFilledSteps } from './spotChecklist';

const photos = (count: number) => Array.from({ length: count }, () => ({}));
const complete = { photos: photos(10), dogsAmenities: [{}], peopleAmenities: [], essentialAmenities: null };
/**
 * Venue amenities are not among the three groups that count, and this also empties the dog group,
 * so no group is left with an entry.
 */
const venueOnly = { venueAmenities: [{}], dogsAmenities: [] };
const host = { hostRulesAccepted: true, phoneNumber: '+12065550100' };

test.each([
  ['everything', complete, host, [], 3],
  ['nine photos', { ...complete, photos: photos(9) }, host, ['photosCondition'], 2],
  ['venue amenities only', { ...complete, ...venueOnly }, host, ['amenitiesCondition'], 2],
  ['no phone number', complete, { ...host, phoneNumber: '' }, ['numberCondition'], 3],
  ['no user yet', complete, undefined, ['rulesCondition', 'numberCondition'], 2],
  ['nothing', {}, {}, ['photosCondition', 'amenitiesCondition', 'rulesCondition', 'numberCondition'], 0],
  ['no spot', null, host, [], 0],
] as const)('a spot with %s', (_, spot, user, open, filledSteps) => {
  const conditions = checklistConditions(spot, user);
  // Null turns into no entries here, so a finished checklist and a missing spot both give an empty
  // list.
  const unmet = Object.entries(conditions ?? {}).flatMap(([name, holds]) => (holds ? [] : [name]));
  expect(unmet).toEqual(open);
  expect(conditions === null).toBe(!open.length);
  expect(checklistFilledSteps(spot, user)).toBe(filledSteps);
});
