/**
 * Lists the amenities as pairs of a name and a label, in two parts: a flat list for the start and
 * groups under headings for the rest. The label is what a guest reads, while the name is what goes
 * into the filter: pressing "Beach space" stores "Beach". The event lookup also goes by these
 * names, for instance for the water amenities, and they are typed as plain strings, so a misspelt
 * one passes the type check. No name stands in both parts.
 */
type AmenityRow = [name: string, label: string];

/** The amenities that the sheet shows from the start. */
export const AMENITY_ROWS: AmenityRow[] = [
  ['AllWaterParks', 'All water parks'],
  ['Beach', 'Beach space'],
  ['SwimmingPool', 'Swimming pool'],
  ['LakePond', 'Lake or pond'],
  ['RiverStreamCreek', 'River, stream or creek'],
  ['Trail', 'Hiking trails'],
  ['Indoor', 'Indoor play space'],
  ['AgilityEquipment', 'Dog agility equipment'],
  ['SmallDog', 'Small dog friendly'],
  ['Field', 'Field space'],
  ['Accessible', 'Accessible'],
  ['LitAtNight', 'Lit at night'],
  ['IndoorRestroom', 'Restroom'],
  ['FertilizerFree', 'Fertilizer-free'],
  ['PesticideFree', 'Pesticide-free'],
  ['RainShelter', 'Rain shelter / sun shade'],
  ['Snow', 'Snow'],
];

/** Those that "Show more" adds. */
export const MORE_AMENITIES: { heading: string; rows: AmenityRow[] }[] = [
  {
    heading: 'Essentials',
    rows: [
      ['Chairs', 'Chairs'],
      ['DogBags', 'Dog bags'],
      ['DogDrinkingWater', 'Dog drinking water'],
      ['Sign', 'Sign at entrance'],
      ['TrashCan', 'Trash can'],
    ],
  },
  {
    heading: 'For dogs',
    rows: [
      ['DockForDogDiving', 'Dock for dog diving'],
      ['LureCourse', 'Lure course'],
      ['WaterHose', 'Water - hose'],
      ['KiddiePool', 'Water - kiddie pool'],
    ],
  },
  {
    heading: 'For people',
    rows: [
      ['BugSpray', 'Bug spray'],
      ['ElectricOutlet', 'Electric outlet'],
      ['Parking', 'Off street parking'],
      ['PooperScooper', 'Pooper scooper'],
      ['Table', 'Table'],
      ['Wifi', 'Wifi'],
    ],
  },
  {
    heading: 'Venue',
    rows: [
      ['FarmAnimal', 'Farm animal sightings'],
      ['Hill', 'Hill'],
      ['Pasture', 'Pasture'],
      ['ShortGrass', 'Short grass'],
      ['Woods', 'Woods'],
    ],
  },
];
