/*
 * Follows phone numbers from the stored digits to country and national number, back again, and on
 * to the text shown. The input masks are checked on chosen countries first, then on every country
 * the library lists.
 */
import { getCountries, getExampleNumber } from 'libphonenumber-js/min';
import examples from 'libphonenumber-js/mobile/examples';
import {
  DEFAULT_PHONE_NUMBER,
  formatPhoneNumber,
  getCountryMask,
  getFormatNumber,
  parsePhoneNumber,
  serializePhoneNumber,
} from './phoneNumbers';

test.each([
  ['12133734253', { countryCode: 'US', number: '2133734253' }, '+1 213 373 4253'],
  ['14165550123', { countryCode: 'CA', number: '4165550123' }, '+1 416 555 0123'],
  ['447400123456', { countryCode: 'GB', number: '7400123456' }, '+44 7400 123456'],
  // The calling code is shared and the number tells no country: it keeps its own code all the same.
  ['441534960123', { countryCode: 'GB', number: '1534960123' }, '+44 1534 960123'],
])('%s is %j', (stored, value, shown) => {
  expect(parsePhoneNumber(stored)).toEqual(value);
  // Parsing and serializing must undo each other, or a number would change merely by being loaded
  // and saved.
  expect(serializePhoneNumber(parsePhoneNumber(stored))).toBe(stored);
  expect(getFormatNumber(stored)).toBe(shown);
});

test('without a number there is nothing to store or to show', () => {
  expect(parsePhoneNumber('')).toEqual(DEFAULT_PHONE_NUMBER);
  expect(serializePhoneNumber(DEFAULT_PHONE_NUMBER)).toBe('');
  expect(serializePhoneNumber(DEFAULT_PHONE_NUMBER, 'none')).toBe('none');
  expect(formatPhoneNumber(null)).toBeNull();
  // Digits that can't be read as a number come back as they were stored.
  expect(['', '1', '999'].map(getFormatNumber)).toEqual(['', '1', '999']);
});

test.each([
  ['US', '([000]) [000]-[0000]'],
  ['RU', '([000]) [000]-[00]-[00]'],
  ['GB', '[0000] [000000]'],
  ['SG', '[0000] [0000]'],
  ['CI', '[00] [00] [00] [0000]'],
  ['HU', '[00] [000] [0000]'],
] as const)('the mask of %s is %s', (country, mask) => {
  // The British example has 11 digits with its leading 0 but 10 national ones, so that 0 gets no
  // place.
  expect(getCountryMask(country)).toBe(mask);
});

test('every mask has a place for each digit of a number', () => {
  const misfits = getCountries().filter((country) => {
    // Without an example the mask is empty and both sides are undefined, so such a country is no
    // misfit.
    const places = getCountryMask(country).match(/0/g)?.length;
    return places !== getExampleNumber(country, examples)?.nationalNumber.length;
  });
  expect(misfits).toEqual([]);
});
