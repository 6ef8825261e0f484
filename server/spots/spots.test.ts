/*
 * Tests the search, the favourites, a spot's page and the host's changes against the sample
 * marketplace. Some tests go through the GraphQL client as a signed-in guest, while others call
 * the resolvers directly with a marketplace and viewer of their own. Expected ids refer to the
 * sample spots, so a change to their places, prices or amenities can change the answers here.
 */
import { graphqlClient } from '../../src/data/client/graphqlClient';
import { GET_SPOT } from '../../src/data/operations/spots/spots';
import { graphql, type VariablesOf } from '../../src/data/schema/graphql';
import { openMarketplace } from '../../tests/marketplace';
import { reserve } from '../bookings/reserve';
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { favoriteSpots } from './guestSpots';
import { updateSpot } from './updateSpot';

const SEARCH = graphql(`
  query search(
    $bounds: BoundsInputObject, $filters: FiltersInputObject, $sortBy: SortBy, $page: Int, $limit: Int,
    $withDistanceFrom: CoordinatesInputObject
  ) {
    spotsPagedWithBox(
      bounds: $bounds, filtersNew: $filters, sortBy: $sortBy, page: $page, limit: $limit,
      withDistanceFrom: $withDistanceFrom
    ) {
      spots {
        collection { id }
        metadata { totalCount totalPages currentPage }
      }
    }
  }
`);

/** The city west of Lake Washington, with 6 live spots. */
const SEATTLE = { ne: { lat: 47.7, lng: -122.25 }, sw: { lat: 47.5, lng: -122.43 } };

/**
 * Searches the Seattle box by distance unless the variables say otherwise. The cache is passed
 * over so that a second search in the same test sees what was changed in between. Ids and page
 * figures are flattened into one object for easy comparison.
 */
const search = async (variables: VariablesOf<typeof SEARCH>) => {
  const { data } = await graphqlClient.query({
    query: SEARCH,
    variables: { bounds: SEATTLE, sortBy: 'DISTANCE', ...variables },
    fetchPolicy: 'no-cache',
  });
  const spots = data?.spotsPagedWithBox?.spots;
  return { ids: spots?.collection.map(({ id }) => id), ...spots?.metadata };
};

// Distances count from the middle of the box, 47.6 and -122.34, and the order of the ids is part
// of the expectation. The cases with two amenities show that a spot needs both: 107 has a beach
// and a pool, but no spot has a field and a beach.
test.each<[VariablesOf<typeof SEARCH>['filters'], string[]]>([
  [{}, ['113', '107', '106', '101', '105', '114']],
  [{ enclosureType: 'FULLY_FENCED', fenceHeight: 'FT_6_PLUS' }, ['101']],
  [{ amenities: ['Beach', 'SwimmingPool'] }, ['107']],
  [{ amenities: ['Field', 'Beach'] }, []],
  [{ minimumPrice: 5, maximumPrice: 12, dogsPresent: 'NO' }, ['101', '105', '114']],
  [{ newSpots: true }, ['114']],
  [{ minimumSize: 0.5, distance: 5 }, ['107', '101']],
])('in a map box the filters %j find %j, the nearest first', async (filters, ids) => {
  await openMarketplace('guest@fennock.example');
  expect((await search({ filters })).ids).toEqual(ids);
});

test('a distance filter counts from where the guest searches, not from where they are', async () => {
  await openMarketplace('guest@fennock.example');
  // A point in Texas, far more than 5 miles from any spot in the box. Spot 101 is still found
  // because the filter measures from the middle of the box.
  const withDistanceFrom = { lat: 30.27, lng: -97.74 };
  expect((await search({ filters: { distance: 5 }, withDistanceFrom })).ids).toContain('101');
});

test('a search comes in pages, without spots that are turned off or whose host is blocked', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // Blocking host 4 removes spot 107 and the next line removes 106, so four of the six spots
  // remain.
  marketplace.people[0]?.blockedUserIds.push('4');
  for (const spot of marketplace.spots) if (spot.id === '106') spot.live = false;
  // Four spots in pages of three make two pages, the second with 114 alone.
  expect(await search({ limit: 3 })).toMatchObject({
    ids: ['113', '101', '105'],
    totalCount: 4,
    totalPages: 2,
  });
  expect(await search({ limit: 3, page: 2 })).toMatchObject({ ids: ['114'], currentPage: 2 });
});

test('a day without a free hour takes a spot out of the search for it', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // The filter and the block below share this one UTC date, so they speak of the same day.
  const tomorrow = new Date(marketplace.now().getTime() + 30 * 60 * 60 * 1000).toISOString().slice(0, 10);
  const filters = { availableDates: [tomorrow], enclosureType: 'UNFENCED' };
  // Found before the block is added, which proves that the block alone makes the difference
  // afterwards.
  expect((await search({ filters })).ids).toEqual(['107']);
  // Covers the day from midnight to 23:59 UTC, so no free hour is left.
  marketplace.blocks.push({
    id: '1',
    spotId: '107',
    starts: `${tomorrow}T00:00:00Z`,
    ends: `${tomorrow}T23:59:00Z`,
    stops: null,
    weekDays: [],
    recurrentType: 'DAILY',
  });
  expect((await search({ filters })).ids).toEqual([]);
});

// The times are pairs of start and end in hours, where 9.5 is half past nine and an equal pair
// means that no length was chosen. With the next guest due at 12, a visit until 11 fits and one
// until 12 doesn't.
test.each<[string, string[], number[][], boolean]>([
  ['any time', [], [], true],
  ['any time of a day', ['2027-03-12'], [], true],
  ['a start without a length', ['2027-03-12'], [[9.5, 9.5]], true],
  ['a visit before the next guest', ['2027-03-12'], [[9.5, 11]], true],
  ['a visit that runs into the next guest', ['2027-03-12'], [[9.5, 12]], false],
])('favourites can be filtered by %s', (_, availableDates, availableTimes, isFound) => {
  // A fixed clock keeps the day in the cases two days ahead, whenever the tests run.
  const marketplace = new Marketplace(() => new Date('2027-03-10T20:00:00Z'));
  const viewer = find(marketplace.people, '1');
  const context = { marketplace, viewer };
  viewer.favoriteSpotIds = ['101'];
  // Empties the sample's reservations, so that only the one made below can stand in the way.
  marketplace.reservations.length = 0;
  reserve(null, { spotId: '101', date: '2027-03-12', time: 12, length: 1 }, context);
  const found = favoriteSpots(null, { filters: { availableDates, availableTimes } }, context);
  expect(found.map(({ id }) => id)).toEqual(isFound ? ['101'] : []);
});

test('every published spot has a page; the way in is for guests with a visit', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const read = async (id: string) =>
    (await graphqlClient.query({ query: GET_SPOT, variables: { id }, fetchPolicy: 'no-cache' })).data?.spot;
  // Drafts are skipped, since a guest is refused them, as spot 104 shows further down.
  for (const { id, title, publishedAt } of marketplace.spots) {
    if (publishedAt) expect(await read(id)).toMatchObject({ id, title });
  }
  // Takes the reservations out of the array in place and keeps them, so that the running
  // marketplace sees a guest without visits until they are pushed back.
  const visits = marketplace.reservations.splice(0);
  expect(await read('101')).toMatchObject({ fullAddress: 'Seattle, WA 98199', instructions: null });
  marketplace.reservations.push(...visits);
  expect(await read('101')).toMatchObject({
    fullAddress: '3812 W Viewmont Way, Seattle, WA 98199',
    instructions: expect.any(String),
  });
  await expect(read('104')).rejects.toThrow('Spot not found');

  // The host's change goes straight to the resolver, past the client, which is still signed in as
  // the guest.
  updateSpot(null, { id: '101', state: 'Oregon' }, { marketplace, viewer: find(marketplace.people, '2') });
  expect(await read('101')).toMatchObject({ stateShort: 'OR' });
});

// Path and message are joined as the host reads them. The draft's 0 passes because it equals the
// price the draft already has, whereas for spot 101 it would be a change to less than a dollar.
test.each<[string, Parameters<typeof updateSpot>[1], string[]]>([
  ['a price of nothing', { id: '101', manualPrice: 0 }, ['The price must be at least $1.']],
  ['only the title of a draft without a price', { id: '104', manualPrice: 0, title: 'Orchard' }, []],
  [
    'visits that are longer at least than at most',
    { id: '101', minimumLength: 3, maximumLength: 2 },
    ['The maximum length of a booking must not be below the minimum length.'],
  ],
])('a host who saves %s reads why it is refused, if it is', (_, changes, refusals) => {
  const marketplace = new Marketplace();
  const { errors } = updateSpot(null, changes, { marketplace, viewer: find(marketplace.people, '2') });
  expect(errors.map(({ path, message }) => [...path, message].join(' '))).toEqual(refusals);
});

test('a draft can be published once it has an address', () => {
  const marketplace = new Marketplace();
  const context = { marketplace, viewer: find(marketplace.people, '2') };
  const publish = (address: object) => updateSpot(null, { id: '104', publish: true, ...address }, context);
  // A refusal saves nothing, so the second attempt starts from the same draft.
  expect(publish({}).errors).toEqual([{ path: ['street'], message: "can't be blank" }]);
  expect(publish({ street: '1 Pine St', latitude: 47.6, longitude: -122.3 })).toMatchObject({
    spot: { publishedAt: expect.any(String) },
    errors: [],
  });
});
