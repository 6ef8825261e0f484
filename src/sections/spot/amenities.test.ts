/*
 * Checks the order in which a spot's amenities are merged, and which list decides whether it has
 * water.
 */
import { amenitiesInOrder, hasWater } from './amenities';

/**
 * Gives the pairs the two fields that the tested functions read.
 */
const list = (...amenities: [component: string, spotOrder: number | null][]) =>
  amenities.map(([component, spotOrder]) => ({ component, spotOrder }));

const SPOT = {
  dogsAmenities: list(['DogBags', 3], ['DogTowels', 2]),
  essentialAmenities: null,
  peopleAmenities: list(['Chairs', 2]),
  venueAmenities: list(['Field', 1]),
};

test('amenities of all kinds come in the order of the page, equal ones as their lists do', () => {
  // DogTowels and Chairs share order 2. The dogs' list is spread first and the sort is stable, so
  // DogTowels leads.
  const names = amenitiesInOrder(SPOT).map(({ component }) => component);
  expect(names).toEqual(['Field', 'DogTowels', 'Chairs', 'DogBags']);
  // Without the venue's list the others don't count either.
  expect(amenitiesInOrder({ ...SPOT, venueAmenities: undefined })).toEqual([]);
});

test('only the venue itself makes a spot one with water', () => {
  expect(hasWater(SPOT)).toBe(false);
  expect(hasWater({ ...SPOT, dogsAmenities: list(['SwimmingPool', 1]) })).toBe(false);
  expect(hasWater({ ...SPOT, venueAmenities: list(['SwimmingPool', 1]) })).toBe(true);
});
