/*
 * Imitates a place search over a fixed list of towns, parks and addresses, joined by the addresses
 * of the marketplace's spots. Autocomplete matches the typed words against each place and returns
 * suggestions, whose id is the place's position in the joined list. The details request builds
 * that list again and takes the place at the position. Both requests therefore depend on
 * `placesOf` giving the same order.
 */
import type { Records } from './records';
import type { Answer } from './reply';
import { abbreviationOf, STATES } from './states';

export interface Place {
  /** Empty for a plain address. */
  name?: string;
  /**
   * Missing for a town, whose details then have neither a street number nor a route.
   */
  street?: string;
  city: string;
  /** Two letters. */
  state: string;
  zip: string;
  lat: number;
  lng: number;
}

/**
 * Fixes the city and state first, so that the entries of one city needn't repeat them.
 */
const placesIn =
  (city: string, state: string) =>
  (name: string, street: string, zip: string, lat: number, lng: number): Place => ({
    name,
    street,
    city,
    state,
    zip,
    lat,
    lng,
  });
const seattle = placesIn('Seattle', 'WA');
const austin = placesIn('Austin', 'TX');

/**
 * New entries move the positions of those after them and of all spots, and with them the ids that
 * suggestions carry.
 */
const PLACES: Place[] = [
  { city: 'Seattle', state: 'WA', zip: '98101', lat: 47.6062, lng: -122.3321 },
  { city: 'Bellevue', state: 'WA', zip: '98004', lat: 47.6101, lng: -122.2015 },
  { city: 'Redmond', state: 'WA', zip: '98052', lat: 47.674, lng: -122.1215 },
  { city: 'Kirkland', state: 'WA', zip: '98033', lat: 47.6769, lng: -122.206 },
  { city: 'Issaquah', state: 'WA', zip: '98027', lat: 47.5301, lng: -122.0326 },
  { city: 'Edmonds', state: 'WA', zip: '98020', lat: 47.8107, lng: -122.3774 },
  { city: 'Vashon', state: 'WA', zip: '98070', lat: 47.4473, lng: -122.4598 },
  seattle('Green Lake Park', '7201 E Green Lake Dr N', '98115', 47.6803, -122.3286),
  seattle('Discovery Park', '3801 Discovery Park Blvd', '98199', 47.6573, -122.4057),
  seattle('Gas Works Park', '2101 N Northlake Way', '98103', 47.6456, -122.3344),
  seattle('Volunteer Park', '1247 15th Ave E', '98112', 47.6301, -122.3151),
  seattle('Magnuson Park', '7400 Sand Point Way NE', '98115', 47.6817, -122.2536),
  seattle('Golden Gardens Park', '8498 Seaview Pl NW', '98117', 47.6917, -122.4031),
  seattle('Alki Beach', '1702 Alki Ave SW', '98116', 47.5809, -122.4091),
  seattle('Lincoln Park', '8011 Fauntleroy Way SW', '98136', 47.5307, -122.3948),
  seattle('Seward Park', '5900 Lake Washington Blvd S', '98118', 47.5498, -122.2577),
  seattle('Pike Place Market', '85 Pike St', '98101', 47.6097, -122.3425),
  seattle('King Street Station', '303 S Jackson St', '98104', 47.5984, -122.3302),
  seattle('Ballard Locks', '3015 NW 54th St', '98107', 47.6655, -122.3972),
  seattle('', '400 Pine St', '98101', 47.6116, -122.3372),
  seattle('', '1200 Pine St', '98101', 47.6149, -122.3283),
  seattle('', '2200 Westlake Ave', '98121', 47.6181, -122.3385),
  seattle('', '4100 Stone Way N', '98103', 47.6573, -122.3421),
  { city: 'Austin', state: 'TX', zip: '78701', lat: 30.2672, lng: -97.7431 },
  { city: 'Round Rock', state: 'TX', zip: '78664', lat: 30.5083, lng: -97.6789 },
  { city: 'Cedar Park', state: 'TX', zip: '78613', lat: 30.5052, lng: -97.8203 },
  { city: 'Dripping Springs', state: 'TX', zip: '78620', lat: 30.1902, lng: -98.0867 },
  { city: 'Pflugerville', state: 'TX', zip: '78660', lat: 30.4394, lng: -97.62 },
  austin('Zilker Park', '2100 Barton Springs Rd', '78704', 30.267, -97.7729),
  austin('Barton Springs Pool', '2131 William Barton Dr', '78746', 30.2641, -97.771),
  austin('Auditorium Shores', '800 W Riverside Dr', '78704', 30.2626, -97.7513),
  austin('Mount Bonnell', '3800 Mt Bonnell Rd', '78731', 30.3208, -97.7735),
  austin('Pease Park', '1100 Kingsbury St', '78703', 30.2822, -97.7514),
  austin('Walnut Creek Park', '12138 N Lamar Blvd', '78753', 30.3996, -97.6836),
  austin('Texas State Capitol', '1100 Congress Ave', '78701', 30.2747, -97.7404),
  austin('McKinney Falls State Park', '5808 McKinney Falls Pkwy', '78744', 30.1809, -97.7222),
  austin('', '500 E 7th St', '78701', 30.2672, -97.7369),
  austin('', '1300 S Lamar Blvd', '78704', 30.2531, -97.7637),
  austin('', '4500 Duval St', '78751', 30.3065, -97.7239),
];

/** The two lines of a suggestion. */
const linesOf = ({ name, street, city, state }: Place) => {
  // Empty parts drop out and the first one left becomes the main line. Bellevue gives 'Bellevue'
  // over 'WA, USA'; an address without a name gives '400 Pine St' over 'Seattle, WA, USA'.
  const [first, ...rest] = [name, street, city, `${state}, USA`].filter(Boolean);
  return { main_text: first, secondary_text: rest.join(', ') };
};

/**
 * The index must be the one in the full list, taken before any filtering, because the details
 * request looks the place up by it.
 */
const suggestionOf = (place: Place, index: number) => {
  const lines = linesOf(place);
  return {
    place_id: String(index),
    description: `${lines.main_text}, ${lines.secondary_text}`,
    structured_formatting: lines,
  };
};

/**
 * Returns a list of one or none, so that the caller can spread it and a missing value leaves no
 * entry behind. The short name equals the long one unless given.
 */
const component = (type: string, long_name: string | undefined, short_name = long_name) =>
  long_name ? [{ types: [type], long_name, short_name }] : [];

/** A place in the layout of the Google web services. */
export const detailsOf = ({ street, city, state, zip, lat, lng }: Place) => {
  // '7201 E Green Lake Dr N' splits into '7201' and 'E Green Lake Dr N'. A street that doesn't
  // begin with digits and a space yields neither part.
  const [, number, route] = street?.match(/^(\d+) (.+)$/) ?? [];
  return {
    geometry: { location: { lat, lng } },
    address_components: [
      ...component('street_number', number),
      ...component('route', route),
      ...component('locality', city),
      ...component('administrative_area_level_1', STATES[state], state),
      ...component('country', 'United States', 'US'),
      ...component('postal_code', zip),
    ],
  };
};

/**
 * Anything but letters a to z and digits separates words: 'Pine St., 400' becomes pine, st and
 * 400. Text without any gives an empty list.
 */
const wordsOf = (text: string) => text.toLowerCase().match(/[a-z0-9]+/g) ?? [];

/** With the addresses of the spots, which the geocoder gives to people nearby. */
export const placesOf = ({ spots }: Records): Place[] => [
  ...PLACES,
  ...spots.flatMap(({ street, city, state, zip, latitude: lat, longitude: lng }) => {
    const short = abbreviationOf(state) ?? '';
    // A spot joins only with a known state and a complete address. A coordinate of 0 counts as
    // missing.
    return short in STATES && street && city && zip && lat && lng
      ? [{ street, city, state: short, zip, lat, lng }]
      : [];
  }),
];

/** Five places at most; each typed word begins a word of theirs. */
const suggestionsFor = (marketplace: Records, input: string) => {
  const typed = wordsOf(input);
  // Needed because `every` is true for an empty list: without this, blank input would match all
  // places and return the first five.
  if (!typed.length) return [];
  return placesOf(marketplace)
    .map((place, index) => ({ ...suggestionOf(place, index), zip: place.zip }))
    .filter(({ description, zip }) => {
      // The description lacks the zip code, so it is added here to be searchable. 'green la' finds
      // Green Lake Park, as 'la' begins 'lake'. The order of the typed words doesn't matter, and
      // one word of a place may serve several of them.
      const words = [...wordsOf(description), zip];
      return typed.every((start) => words.some((word) => word.startsWith(start)));
    })
    .slice(0, 5);
};

/** The place search, in the words of the Google Places web service, and where the asker's address is. */
export const placeRequests: Record<string, Answer> = {
  'GET /json/': () => ({ status: 200, body: { city: 'Seattle', latitude: 47.6062, longitude: -122.3321 } }),
  'GET /maps/api/place/autocomplete/json': (marketplace, { searchParams }) => {
    const predictions = suggestionsFor(marketplace, searchParams.get('input') ?? '');
    return { status: 200, body: { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions } };
  },
  'GET /maps/api/place/details/json': (marketplace, { searchParams }) => {
    // A missing id becomes -1 and text that is no number becomes NaN; neither is a position in the
    // list, so both end in NOT_FOUND.
    const place = placesOf(marketplace)[Number(searchParams.get('place_id') ?? -1)];
    if (!place) return { status: 200, body: { status: 'NOT_FOUND' } };
    const asked = searchParams.get('fields')?.split(',');
    // Without `fields` both parts are returned. Names that aren't among them are ignored:
    // 'geometry,name' gives the geometry alone.
    const result = Object.entries(detailsOf(place)).filter(([field]) => !asked || asked.includes(field));
    return { status: 200, body: { status: 'OK', result: Object.fromEntries(result) } };
  },
};
