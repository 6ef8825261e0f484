/*
 * Holds the table of amenities and answers questions about it: the catalogue by category, the
 * names behind a set of pictures, and whether a spot has what a guest wants. The table is
 * flattened once, on loading, into a list in which an entry's position becomes both of its order
 * numbers. Spots keep display names while searches ask by picture name, so hasAmenities translates
 * between the two through that list.
 */
import type { SpotRecord } from './records';

/**
 * The four lists of a spot that hold amenity names; amenitiesOf reads them by these keys.
 */
type AmenityField = 'essentialAmenities' | 'dogsAmenities' | 'peopleAmenities' | 'venueAmenities';

interface Category {
  name: string;
  /**
   * The catalogue splits the flat list into categories again by this field, so two categories with
   * the same field would each show the amenities of both.
   */
  field: AmenityField;
  /** From the name of its picture to its own name. */
  amenities: Record<string, string>;
}

/**
 * The order here sets hostOrder and spotOrder: after the five essential entries, 0 to 4,
 * AgilityEquipment gets 5, and an entry put in between moves all later ones. Spots hold the names
 * on the right, so a name changed here no longer matches a spot that keeps the old one.
 */
const CATEGORIES: Category[] = [
  {
    name: 'Essential',
    field: 'essentialAmenities',
    amenities: {
      Chairs: 'Chairs',
      DogBags: 'Dog bags',
      DogDrinkingWater: 'Dog drinking water',
      Sign: 'Sign at entrance',
      TrashCan: 'Trash can',
    },
  },
  {
    name: 'For dogs',
    field: 'dogsAmenities',
    amenities: {
      AgilityEquipment: 'Dog agility equipment',
      DiggingArea: 'Digging area',
      DockForDogDiving: 'Dock for dog diving',
      DogFirstAid: 'Dog first aid',
      DogTowels: 'Dog towels',
      DogToys: 'Dog toys',
      DogTreats: 'Dog treats',
      DoggySwimmingVest: 'Doggy swimming vest',
      KiddiePool: 'Water - kiddie pool',
      LureCourse: 'Lure course',
      ParkourObstacles: 'Parkour obstacles',
      SmallDog: 'Small dog friendly',
      WaterHose: 'Water - hose',
      WaterMister: 'Water - mister',
      WaterSprinkler: 'Water - sprinkler',
    },
  },
  {
    name: 'For people',
    field: 'peopleAmenities',
    amenities: {
      Accessible: 'Accessible',
      BugSpray: 'Bug spray',
      Drinks: 'Drinks',
      ElectricOutlet: 'Electric outlet',
      FirePit: 'Fire pit',
      FruitPicking: 'Fruit picking',
      Hammocks: 'Hammocks',
      HandSanitizer: 'Hand sanitizer',
      IndoorRestroom: 'Restroom',
      LitAtNight: 'Lit at night',
      Outhouse: 'Outhouse',
      Parking: 'Off street parking',
      PooperScooper: 'Pooper scooper',
      RainShelter: 'Rain shelter / sun shade',
      Snacks: 'Snacks',
      Sunscreen: 'Sunscreen',
      Table: 'Table',
      Toys: 'Toys for children',
      Wifi: 'Wifi',
    },
  },
  {
    name: 'Venue',
    field: 'venueAmenities',
    amenities: {
      Beach: 'Beach space',
      FarmAnimal: 'Farm animal sightings',
      FertilizerFree: 'Fertilizer-free',
      Field: 'Field space',
      FlowerGarden: 'Flower garden',
      Hill: 'Hill',
      Indoor: 'Indoor play space',
      LakePond: 'Lake or pond',
      LongGrass: 'Long grass',
      Mud: 'Mud',
      Mulch: 'Mulch',
      Pasture: 'Pasture',
      PesticideFree: 'Pesticide-free',
      RiverStreamCreek: 'River, stream or creek',
      RubberFloor: 'Rubber floor',
      Sand: 'Sand',
      ScenicView: 'Scenic view',
      ShortGrass: 'Short grass',
      Snow: 'Snow',
      SwimmingPool: 'Swimming pool',
      Trail: 'Hiking trails',
      Turf: 'Turf',
      Wetlands: 'Wetlands',
      WildAnimal: 'Wild animal sightings',
      WoodChips: 'Wood chips',
      Woods: 'Woods',
    },
  },
];

/** All amenities, in the order of spot pages. */
const AMENITIES = CATEGORIES.flatMap(({ field, amenities }) =>
  Object.entries(amenities).map(([component, name]) => ({ field, component, name })),
).map((amenity, order) => ({ ...amenity, icon: amenity.component, hostOrder: order, spotOrder: order }));

export const amenityCatalogue = CATEGORIES.map(({ name, field }) => ({
  name,
  amenities: AMENITIES.filter((amenity) => amenity.field === field),
}));

/** The amenities of that name; one of a host's own making has no picture and comes last. */
export const amenitiesNamed = (names: string[]) =>
  names.map(
    (name) => AMENITIES.find((amenity) => amenity.name === name) ?? { name, spotOrder: AMENITIES.length },
  );

/** The names that a spot with these pictures has in one of its four lists. */
export const amenityNames = (field: AmenityField, components: string[]) =>
  AMENITIES.filter((amenity) => amenity.field === field && components.includes(amenity.component)).map(
    ({ name }) => name,
  );

/** The names of all that a spot has. */
export const amenitiesOf = (spot: SpotRecord) => CATEGORIES.flatMap(({ field }) => spot[field]);

/**
 * Picture names, as in a guest's wishes, not the display names that spots keep.
 */
const WATER = ['SwimmingPool', 'Beach', 'RiverStreamCreek', 'LakePond'];

/** Whether a spot has all that a guest looks for; of several kinds of water one is enough. */
export const hasAmenities = (spot: SpotRecord, wanted: string[]) => {
  const names = amenitiesOf(spot);
  // A name that isn't in the table is never found, so a wish for an unknown amenity rules out
  // every spot.
  const has = (component: string) =>
    AMENITIES.some((amenity) => amenity.component === component && names.includes(amenity.name));
  // AllWaterParks widens the wish to all four kinds, even if single ones are named too. For Beach,
  // LakePond and Wifi, water holds the first two and others holds Wifi, so a spot with a pond and
  // Wifi passes without a beach.
  const water = wanted.includes('AllWaterParks') ? WATER : wanted.filter((name) => WATER.includes(name));
  const others = wanted.filter((name) => name !== 'AllWaterParks' && !WATER.includes(name));
  // No wishes at all must pass. For an empty list every is true but some is false, hence the look
  // at the length of water.
  return others.every(has) && (water.length === 0 || water.some(has));
};
