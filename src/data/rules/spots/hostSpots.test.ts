/*
 * Pins how the three choices among a host's spots differ. The table runs each list through both
 * the live-first sort and the featured pick, which agree there on the first spot. The other tests
 * cover what sets the last two apart: drafts drop out of the featured pick, and the checklist
 * keeps the order it is given.
 */
import { featuredSpot, liveSpotsFirst, spotNeedingWork } from './hostSpots';

/**
 * Ten photos and one dog amenity meet the spot's own half of the checklist, so a lower `photos`
 * count is what leaves work on it.
 */
const spot = (id: string, live: boolean, publishedAt: string | null, photos = 10) => ({
  id,
  live,
  publishedAt,
  photos: Array.from({ length: photos }),
  dogsAmenities: [{}],
});

const JANUARY = '2027-01-05T10:00:00Z';
const MARCH = '2027-03-05T10:00:00Z';
const MAY = '2027-05-05T10:00:00Z';

test.each([
  ['live before later', [spot('a', false, MARCH), spot('b', true, JANUARY)], 'b,a', 'b'],
  ['of two live ones the later', [spot('a', true, JANUARY), spot('b', true, MARCH)], 'b,a', 'b'],
  ['equals as the server has them', [spot('b', true, MARCH), spot('a', true, MARCH)], 'b,a', 'b'],
  ['none live', [spot('a', false, MARCH), spot('b', false, MAY)], 'b,a', 'b'],
])('%s', (_, spots, order, featured) => {
  expect(
    liveSpotsFirst(spots)
      .map(({ id }) => id)
      .join(),
  ).toBe(order);
  expect(featuredSpot(spots)?.id).toBe(featured);
});

test('a draft is never featured', () => {
  expect(featuredSpot([spot('a', false, null)])).toBeUndefined();
});

test('work is offered for the first spot that needs some, whatever its date', () => {
  const host = { hostRulesAccepted: true, phoneNumber: '1' };
  const spots = [spot('a', true, MAY), spot('b', false, JANUARY, 9), spot('c', true, MARCH, 0)];
  expect(spotNeedingWork(spots, host)?.id).toBe('b');
  // The user's conditions count against each spot, so without a phone number even the complete
  // first one matches.
  expect(spotNeedingWork(spots, { ...host, phoneNumber: null })?.id).toBe('a');
  expect(spotNeedingWork([spot('a', true, MAY)], host)).toBeUndefined();
});
