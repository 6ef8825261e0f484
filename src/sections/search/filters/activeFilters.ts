/*
 * Turns a search record into a flat list of labelled chips, and takes the filters of given chips
 * out of such a record again. The two directions meet in a chip's `type`: it is a key of the
 * record, the name of an amenity, or `price` for two keys at once. `keysOfChip` translates it back
 * for the keys, while amenities are matched by name. Nothing here changes the record passed in.
 */
import pluralize from 'pluralize';
import type { SearchFilter } from '../searchFilter';
import { getLabel } from './filterOptions';

/** A filter that is on, as a chip that can be marked to be taken off. */
export interface ActiveFilter {
  /**
   * Identifies the chip both in lists and when its filter is removed.
   */
  type: string;
  /** Empty for a value that is none of its filter's options. */
  label: string;
  value: unknown;
  /**
   * True at first. Unselected means marked to go, while the record still has the filter.
   */
  selected: boolean;
}

/**
 * Also the list of amenities known here, and its order is that of the chips. A name missing from
 * it gets no chip and is dropped whenever `withoutActiveFilters` rebuilds the list.
 */
const AMENITIES = {
  AllWaterParks: 'Water parks',
  Beach: 'Beach space',
  SwimmingPool: 'Swimming pool',
  LakePond: 'Lake or pond',
  RiverStreamCreek: 'River, stream or creek',
  Trail: 'Hiking trails',
  Indoor: 'Indoor play space',
  AgilityEquipment: 'Dog agility equipment',
  SmallDog: 'Small dog friendly',
  Field: 'Field space',
  Accessible: 'Accessible',
  LitAtNight: 'Lit at night',
  IndoorRestroom: 'Restroom',
  FertilizerFree: 'Fertilizer-free',
  PesticideFree: 'Pesticide-free',
  RainShelter: 'Rain shelter / sun shade',
  Snow: 'Snow',
  Chairs: 'Chairs',
  // These go by their own names.
  DogBags: 'DogBags',
  DockForDogDiving: 'DockForDogDiving',
  TrashCan: 'TrashCan',
  LureCourse: 'LureCourse',
  WaterHose: 'WaterHose',
  KiddiePool: 'KiddiePool',
  BugSpray: 'BugSpray',
  ElectricOutlet: 'ElectricOutlet',
  Parking: 'Parking',
  PooperScooper: 'PooperScooper',
  Table: 'Table',
  Wifi: 'Wifi',
  FarmAnimal: 'FarmAnimal',
  Hill: 'Hill',
  Pasture: 'Pasture',
  ShortGrass: 'ShortGrass',
  Woods: 'Woods',
};

/**
 * A value of undefined or false means that the filter is off.
 */
type Chip = [type: string, label: string | undefined, value: unknown];

/**
 * A minimum of 10 alone gives "Min: $10", and with a maximum of 30 it gives "$10 - $30" under the
 * single type `price`. With neither set, the first return carries an undefined value, so the chip
 * is filtered out later.
 */
const priceChip = ({ minimumPrice, maximumPrice }: SearchFilter): Chip => {
  if (minimumPrice === undefined) return ['maximumPrice', `Max: $${maximumPrice ?? ''}`, maximumPrice];
  if (maximumPrice === undefined) return ['minimumPrice', `Min: $${minimumPrice}`, minimumPrice];
  // Both limits are known to be set here, so the value need only say that the chip is on.
  return ['price', `$${minimumPrice} - $${maximumPrice}`, true];
};

/** One chip for each filter that is on, all selected. */
export const getActiveFilters = (filter: SearchFilter): ActiveFilter[] => {
  const { maximumDogsAllowed: dogs, amenities = [] } = filter;
  // Built for all filters, on or off, and sifted afterwards. The fence chip depends on
  // `enclosureType` but is named by the height: without one, 0 finds "Any fencing height".
  const chips: Chip[] = [
    ['fenceHeight', getLabel('fence', filter.fenceHeight ?? 0), filter.enclosureType],
    ['distance', getLabel('distance', filter.distance), filter.distance],
    ['minimumSize', getLabel('size', filter.minimumSize), filter.minimumSize],
    ['dogsPresent', 'Fewer dogs seen/heard', filter.dogsPresent],
    ['domesticAnimalsPresent', 'Fewer domestic animals seen/heard', filter.domesticAnimalsPresent],
    ['peoplePresent', 'Fewer people seen/heard', filter.peoplePresent],
    ['dogsSaw', 'Fewer dogs seen', filter.dogsSaw],
    ['dogsHeard', 'Fewer dogs heard', filter.dogsHeard],
    ['domesticAnimalsSaw', 'Fewer domestic animals seen', filter.domesticAnimalsSaw],
    ['domesticAnimalsHeard', 'Fewer domestic animals heard', filter.domesticAnimalsHeard],
    ['peopleSaw', 'Fewer people seen', filter.peopleSaw],
    ['peopleHeard', 'Fewer people heard', filter.peopleHeard],
    ['reviewRating', getLabel('reviewRating', filter.reviewRating), filter.reviewRating],
    ['availableDates', 'Dates', filter.availableDates?.length],
    ['availableTimes', 'Times of day', filter.availableTimes?.length],
    ['advanceNotice', getLabel('advanceNotice', filter.advanceNotice), filter.advanceNotice],
    ['topSpots', 'Top spots', filter.topSpots],
    ['newSpots', 'New spots', filter.newSpots],
    ['cleanerSpots', 'Cleaner spots', filter.cleanerSpots],
    ['roamcardDiscount', 'Member discount', filter.roamcardDiscount],
    ['openNow', 'Open now', filter.openNow],
    ...Object.entries(AMENITIES).map(([name, label]): Chip => [name, label, amenities.includes(name)]),
    ['maximumDogsAllowed', pluralize('dog', dogs ?? 0, true), dogs],
    priceChip(filter),
  ];
  // Compares with undefined and false instead of testing for truth, because 0 is a real choice: an
  // `advanceNotice` of 0 keeps its chip, "None". A distance of 7 is no option, so its chip stays
  // with an empty label.
  return chips
    .filter(([, , value]) => value !== undefined && value !== false)
    .map(([type, label = '', value]) => ({ type, label, value, selected: true }));
};

/**
 * Chips that stand for two keys, which must leave together. A lone `minimumPrice` or
 * `maximumPrice` chip is its own key.
 */
const KEYS_OF_CHIPS: Record<string, (keyof SearchFilter)[] | undefined> = {
  fenceHeight: ['enclosureType', 'fenceHeight'],
  price: ['minimumPrice', 'maximumPrice'],
};

/** Where the record has the filter of a chip, unless it is an amenity's. */
export const keysOfChip = (type: string) => KEYS_OF_CHIPS[type] ?? [type as keyof SearchFilter];

/** The record without the filters of these chips. Amenities that have no chip leave it too. */
export const withoutActiveFilters = (filter: SearchFilter, chips: readonly string[]): SearchFilter => {
  // Amenities are always taken out here and put back below if some remain. Removing `Trail` and
  // `distance` from a record with `Trail`, `Beach` and a distance of 10 leaves just `Beach`.
  const removed: string[] = ['amenities', ...chips.flatMap(keysOfChip)];
  // Goes through the known names, so what remains follows their order, not the record's. When none
  // remain, spreading 0 adds nothing and the key is absent, not an empty list.
  const amenities = Object.keys(AMENITIES).filter(
    (name) => filter.amenities?.includes(name) && !chips.includes(name),
  );
  return {
    ...Object.fromEntries(Object.entries(filter).filter(([key]) => !removed.includes(key))),
    ...(amenities.length && { amenities }),
  };
};
