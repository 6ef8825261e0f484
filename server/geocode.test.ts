/*
 * Checks the geocoder against the sample data at a known spot, a little beside it and far from
 * everything.
 */
import { geocode } from './geocode';
import type { Records } from './records';
import { find } from './refusal';
import { Marketplace } from './marketplace';

const addressOf = (marketplace: Records, lat: number, lon: number) => {
  // The street address comes first and the town second; where nothing is near, both are undefined.
  const [place, town] = geocode(null, { lat, lon }, { marketplace, viewer: undefined });
  const components = place?.data.address_components.map(({ types, long_name }) => [types[0], long_name]);
  return { ...Object.fromEntries(components ?? []), town: town?.data.formatted_address };
};

test('a point has an address of its own, with all that a spot needs', () => {
  const marketplace = new Marketplace();
  const { latitude, longitude } = find(marketplace.spots, '101');
  const meadow = addressOf(marketplace, latitude!, longitude!);
  expect(meadow).toEqual({
    street_number: '3812',
    route: 'W Viewmont Way',
    locality: 'Seattle',
    administrative_area_level_1: 'Washington',
    country: 'United States',
    postal_code: '98199',
    town: 'Seattle, WA, USA',
  });
  // About 0.14 miles north: too far to be the same address, near enough for the same street, so
  // only the number changes.
  const nearby = addressOf(marketplace, latitude! + 0.002, longitude!);
  expect(nearby).toEqual({ ...meadow, street_number: expect.not.stringMatching('3812') });
  expect(geocode(null, { lat: 10, lon: 10 }, { marketplace, viewer: undefined })).toEqual([]);
});
