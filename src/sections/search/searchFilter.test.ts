/*
 * Checks the path of a search filter from route parameters or a stored record to the badge's
 * count, the chips and the quick buttons. Reading gives a plain SearchFilter, and the later cases
 * start from such an object and compare the whole result, so a key left over by mistake fails
 * them. The tables hold one case per row, with the expected value last. Only the case about days
 * depends on the time zone, which it sets itself.
 */
import { getActiveFilters, withoutActiveFilters } from './filters/activeFilters';
import { getLabel } from './filters/filterOptions';
import { quickFilters } from './filters/quickFilters';
import { readRouteFilter, readSearchFilter } from './readSearchFilter';
import { countFilters, type SearchFilter } from './searchFilter';

const fenced: SearchFilter = { enclosureType: 'FULLY_FENCED', fenceHeight: 'FT_4' };

// Undefined and {} mean different things here: useSearchFilter falls back to the last search on
// undefined, while {} stands as a filter with nothing set. Parameters that are all refused
// therefore give undefined. A kind of spot counts as on once it is mentioned, even with the text
// 'false', and '1,2' drops out because it is no member of DAY_PARTS.
test.each<[string, object, SearchFilter | undefined]>([
  ['texts', { 'filters.amenities': 'Beach', 'filters.distance': '5' }, { amenities: ['Beach'], distance: 5 }],
  ['a repeated parameter', { 'filters.amenities': ['Trail', 'Beach'] }, { amenities: ['Trail', 'Beach'] }],
  ['lower case', { 'filters.enclosureType': 'fully_fenced' }, { enclosureType: 'FULLY_FENCED' }],
  ['a mentioned kind of spot', { 'filters.topSpots': 'false' }, { topSpots: true }],
  ['times', { 'filters.availableTimes': ['17,24', '1,2'] }, { availableTimes: [[17, 24]] }],
  ['a link before a record', { 'filters.distance': '5', filter: fenced }, { distance: 5 }],
  ['a record', { filter: fenced, location: 'Seattle' }, fenced],
  ['an empty record', { filter: {} }, {}],
  ['a text in the place of a record', { filter: 'Trail' }, undefined],
  ['a place only', { 'center.lat': '47.6' }, undefined],
  [
    'what the server would refuse',
    {
      'filters.distance': 'near',
      'filters.minimumSize': '',
      'filters.maximumDogsAllowed': '2.5',
      'filters.advanceNotice': '99999999999',
      'filters.minimumPrice': '-5',
      'filters.fenceHeight': 'tall',
      'filters.amenities': 'Casino',
      'filters.availableDates': 'soon',
      'filters.colour': 'green',
    },
    undefined,
  ],
])('the filter of a route with %s', (_, params, filter) => expect(readRouteFilter(params)).toEqual(filter));

test.each(['America/Los_Angeles', 'Asia/Kolkata', 'Pacific/Auckland'])(
  'days of the store and of a shared link keep their date in %s',
  (zone) => {
    setTimeZone(zone);
    // Local time would shift both values. Midnight UTC of May 3 is still May 2 in Los Angeles, and
    // noon UTC of May 1 is already May 2 in Auckland.
    const availableDates = ['2025-05-03', '2025-05-01T12:00:00.000Z'];
    expect(readSearchFilter({ availableDates })).toEqual({ availableDates: ['2025-05-03', '2025-05-01'] });
  },
);

// Count and chips differ on purpose in these rows. Ten to forty dollars with a fence and two
// amenities counts 1 + 2 + 2 = 5 but shows four chips, as both prices share one. A minimum of 0
// has a chip but isn't counted, and 'Sign' is counted but has no chip.
test.each<[SearchFilter, number, string[]]>([
  [{}, 0, []],
  [{ openNow: false }, 0, []],
  [
    { ...fenced, minimumPrice: 10, maximumPrice: 40, amenities: ['Trail', 'Beach'] },
    5,
    ['4+ ft', 'Beach space', 'Hiking trails', '$10 - $40'],
  ],
  [{ enclosureType: 'FULLY_FENCED', minimumPrice: 0 }, 1, ['Any fencing height', 'Min: $0']],
  [{ distance: 15, maximumDogsAllowed: 1, maximumPrice: 40 }, 3, ['', '1 dog', 'Max: $40']],
  [{ availableDates: ['2025-05-03'], openNow: true, amenities: ['Sign'] }, 3, ['Dates', 'Open now']],
])('%j counts %i filters and shows the chips %j', (filter, count, labels) => {
  expect(countFilters(filter)).toBe(count);
  expect(getActiveFilters(filter).map(({ label }) => label)).toEqual(labels);
});

test('takes off the filters whose chips are no longer selected', () => {
  const filter: SearchFilter = {
    ...fenced,
    distance: 5,
    minimumPrice: 10,
    maximumPrice: 40,
    amenities: ['Trail', 'Beach', 'Sign'],
  };
  // The second argument names the chips to take off. Even with none, the amenities come back in
  // the order of the chips and without 'Sign', which has no chip.
  expect(withoutActiveFilters(filter, [])).toEqual({ ...filter, amenities: ['Beach', 'Trail'] });
  // One chip can stand for two keys: 'fenceHeight' takes enclosureType along, and 'price' takes
  // both ends of the range.
  expect(withoutActiveFilters(filter, ['fenceHeight', 'price', 'Beach'])).toEqual({
    distance: 5,
    amenities: ['Trail'],
  });
  // With its last amenity gone the list goes too, instead of staying as an empty one.
  expect(withoutActiveFilters(filter, ['Beach', 'Trail', 'distance'])).toEqual({
    ...fenced,
    minimumPrice: 10,
    maximumPrice: 40,
  });
});

// The last column is the event to send, undefined for none. Turning on openNow removes
// advanceNotice and availableTimes, and it is the one toggle here that also sends its event when
// turned off.
test.each<[keyof typeof quickFilters, SearchFilter, SearchFilter, string | undefined]>([
  ['toggleFence', { distance: 5 }, { distance: 5, enclosureType: 'FULLY_FENCED' }, 'filter_fencedany'],
  ['toggleFence', { ...fenced, distance: 5 }, { distance: 5 }, undefined],
  ['toggleAcres', {}, { minimumSize: 0.5 }, undefined],
  ['toggleDogsPresent', {}, { dogsPresent: 'NO' }, 'filter_nodogs'],
  ['toggleTrail', { amenities: ['Beach'] }, { amenities: ['Beach', 'Trail'] }, 'filter_hiking'],
  ['toggleWaterParks', { amenities: ['AllWaterParks'] }, {}, undefined],
  ['toggleIndoor', { amenities: ['Indoor', 'Trail'] }, { amenities: ['Trail'] }, undefined],
  [
    'toggleOpenNow',
    { advanceNotice: 2, availableTimes: [[0, 12]], distance: 5 },
    { distance: 5, openNow: true },
    'filter_open_now',
  ],
  ['toggleOpenNow', { openNow: true }, {}, 'filter_open_now'],
])('%s changes %j to %j', (name, filter, changed, event) => {
  const [next, sent] = quickFilters[name](filter);
  expect({ next, sent }).toEqual({ next: changed, sent: event });
});

test('numbers and texts are different options', () => {
  // The number 0 is the option for any height, while 6 finds nothing although 'FT_6_PLUS' has a
  // label.
  expect(getLabel('fence', 0)).toBe('Any fencing height');
  expect(getLabel('fence', 'FT_6_PLUS')).toBe('6+ ft');
  expect(getLabel('fence', 6)).toBeUndefined();
});
