/*
 * Checks the pure rules of the details form: which answers count as missing, what is sent for a
 * spot nobody edited, and which section the host is led to. The cases start from one complete spot
 * and change a field or two of it.
 */
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { detailsForm, type Missing, missingDetails, openSection, sentDetails } from './detailsForm';

const SPOT = {
  size: 1.7,
  enclosureType: 'FULLY_FENCED',
  fenceHeight: 'FT_NULL',
  gaps: true,
  describeDogsPresent: 'None',
  describeDomesticAnimalsPresent: 'Hens',
  describePeoplePresent: 'A few',
  instructions: 'By the gate',
} as HostSpot;

// The set is spread into an array, so the order counts too: required texts come first, then size,
// address and fence height.
test.each([
  ['complete', {}, '1 Pine Street', []],
  ['without a size', { size: null }, '1 Pine Street', ['size']],
  ['of the size 0', { size: 0 }, '1 Pine Street', ['size']],
  ['with blanks for an answer', { instructions: ' \n' }, ' ', ['instructions', 'address']],
  ['with a fence of no height', { fenceHeight: null }, '1 Pine Street', ['fenceHeight']],
  ['half fenced', { fenceHeight: null, enclosureType: 'PARTIALLY_FENCED' }, '1 Pine Street', []],
])('a spot %s', (_, change, address, missing) =>
  expect([...missingDetails(detailsForm({ ...SPOT, ...change } as HostSpot), address)]).toEqual(missing),
);

// The form holds the enclosure in upper case and the gaps as "1", so this covers the way back to
// lower case and to true.
test('a spot that was not touched goes out as it was', () =>
  expect(sentDetails(detailsForm(SPOT))).toMatchObject({
    size: 1.7,
    enclosureType: 'fully_fenced',
    fenceHeight: 'FT_NULL',
    gaps: true,
    describeDomesticAnimalsPresent: 'Hens',
  }));

// In the first row the dogs' text comes before the size, yet "space" wins: the order on the screen
// decides, not the order in the set.
test.each<[Missing[], string]>([
  [['describeDogsPresent', 'size'], 'space'],
  [['describePeoplePresent', 'instructions', 'address'], 'others'],
  [['instructions', 'address'], 'access'],
])('without %j the form leads to "%s"', (missing, section) =>
  expect(openSection(new Set(missing))).toBe(section),
);
