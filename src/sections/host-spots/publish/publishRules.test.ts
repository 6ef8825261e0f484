/*
 * Checks, table by table, how a place overwrites an address and how sizes are opened and read as
 * acres.
 */
import { withPlace } from './address';
import { acresOf, sizeChoiceOf } from './size';

/**
 * The extra type 'political' has no field of its own, so each part also shows that such types are
 * skipped.
 */
const part = (type: string, long_name: string) => ({ types: [type, 'political'], long_name });
const before = {
  country: 'United States',
  city: 'Issaquah',
  state: 'Washington',
  street: '1 Old St',
  zip: '98027',
};

test.each([
  [[part('route', 'Pine Street'), part('street_number', '1200')], { street: '1200 Pine Street' }],
  [[part('route', 'Pine Street')], { street: 'Pine Street' }],
  [[part('locality', 'Seattle'), part('postal_code', '98101')], { city: 'Seattle', zip: '98101' }],
  [
    [part('administrative_area_level_1', 'Texas'), part('country', 'USA')],
    { state: 'Texas', country: 'USA' },
  ],
  [[part('neighborhood', 'Queen Anne')], {}],
])('a place with %j changes the address by %j', (components, change) => {
  expect(withPlace(before, components)).toEqual({ ...before, ...change });
});

test.each([
  [0.25, { listed: 0.25, custom: null }, 0.25],
  [2.7, { listed: 2.7, custom: '2.7' }, 2.7],
  [null, { listed: null, custom: null }, 0],
])('a stored size of %s opens as %j', (size, choice, acres) => {
  expect(sizeChoiceOf(size)).toEqual(choice);
  expect(acresOf(choice)).toBe(acres);
});

// '2,5' passes with one digit after the comma, while '0,125' has three and '500 sq ' a unit other
// than acres, so both give NaN; toEqual takes NaN as equal to NaN.
test('a size of the host’s own counts as a number, or as none', () => {
  const typed = ['2.5', '2,5', '2 acres', '', 'two', '-3', '0,125', '500 sq '];
  const acres = typed.map((custom) => acresOf({ listed: null, custom }));
  expect(acres).toEqual([2.5, 2.5, 2, 0, NaN, NaN, NaN, NaN]);
});
