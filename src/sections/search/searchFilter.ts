import type { Day } from '@/data/rules/days';
import type { Enclosure, FenceHeight, PresenceState } from '@/data/schema/enumerations';

/** Hours from and to which a part of the day lasts. */
type DayPart = [from: number, to: number];

export const DAY_PARTS: DayPart[] = [
  [0, 12],
  [12, 17],
  [17, 24],
];

/** What may be seen or heard from a spot, each with a filter for less of it. */
export const distractionTypes = [
  'dogsPresent',
  'peoplePresent',
  'domesticAnimalsPresent',
  'dogsSaw',
  'dogsHeard',
  'domesticAnimalsSaw',
  'domesticAnimalsHeard',
  'peopleSaw',
  'peopleHeard',
] as const;

/** What a guest searches for. A filter that is off has no key, except that `openNow` may be false. */
export interface SearchFilter extends Partial<Record<(typeof distractionTypes)[number], PresenceState>> {
  enclosureType?: Enclosure;
  /** The least height of the fence, only beside `enclosureType`. */
  fenceHeight?: FenceHeight;
  /** Miles at most. */
  distance?: number;
  /** Acres at least. */
  minimumSize?: number;
  reviewRating?: number;
  /** Hours of notice that the spot may ask for at most. */
  advanceNotice?: number;
  /** In the order chosen. */
  availableDates?: Day[];
  /** Members of `DAY_PARTS` in the order chosen. */
  availableTimes?: DayPart[];
  openNow?: boolean;
  topSpots?: boolean;
  newSpots?: boolean;
  cleanerSpots?: boolean;
  roamcardDiscount?: boolean;
  /** Members of `amenityTypes`. */
  amenities?: string[];
  maximumDogsAllowed?: number;
  /** Dollars. */
  minimumPrice?: number;
  maximumPrice?: number;
}

export const spotTypes = ['topSpots', 'newSpots', 'cleanerSpots', 'roamcardDiscount'] as const;
export const amenityTypes = [
  'AllWaterParks',
  'Beach',
  'SwimmingPool',
  'LakePond',
  'RiverStreamCreek',
  'Trail',
  'Indoor',
  'AgilityEquipment',
  'SmallDog',
  'Field',
  'Accessible',
  'LitAtNight',
  'IndoorRestroom',
  'FertilizerFree',
  'PesticideFree',
  'RainShelter',
  'Snow',
  'BugSpray',
  'Chairs',
  'DockForDogDiving',
  'DogBags',
  'DogDrinkingWater',
  'ElectricOutlet',
  'FarmAnimal',
  'Hill',
  'LureCourse',
  'Parking',
  'Pasture',
  'ShortGrass',
  'Sign',
  'TrashCan',
  'WaterHose',
  'Wifi',
  'Woods',
  'PooperScooper',
  'Table',
  'KiddiePool',
];

/** A copy without these filters. */
export const withoutFilters = ({ ...filter }: SearchFilter, ...keys: (keyof SearchFilter)[]) => {
  for (const key of keys) delete filter[key];
  return filter;
};

export const pickFilters = (filter: SearchFilter, keys: readonly (keyof SearchFilter)[]): SearchFilter =>
  Object.fromEntries(keys.flatMap((key) => (key in filter ? [[key, filter[key]]] : [])));

/** Nothing instead of an empty list, which the record doesn't hold. */
export const toggleAmenities = (amenities: string[] = [], amenity: string) => {
  const toggled = amenities.includes(amenity)
    ? amenities.filter((other) => other !== amenity)
    : [...amenities, amenity];
  return toggled.length ? toggled : undefined;
};

/** How many filters the header's badge counts. A fence counts once, with or without a height. */
export const countFilters = (filter: SearchFilter) => {
  const others = withoutFilters(filter, 'fenceHeight', 'amenities');
  return Object.values(others).filter(Boolean).length + (filter.amenities?.length ?? 0);
};
