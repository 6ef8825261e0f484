import { AsYouType, type CountryCode, validatePhoneNumberLength } from 'libphonenumber-js/min';
import { getCountryMask, parsePhoneNumber, type PhoneNumberValue } from '@/data/rules/people/phoneNumbers';

const read = ({ countryCode, number }: PhoneNumberValue) => {
  const reader = new AsYouType(countryCode);
  reader.input(number);
  return reader;
};

export const isValidPhoneNumber = (value: PhoneNumberValue) => read(value).isValid();

/**
 * The national digits of what a person has typed or pasted. A prefix that only dials, such as the "0" before a
 * German number or the "1" before an American one, is dropped; stored, it would make another number.
 */
export const nationalDigits = (countryCode: CountryCode, typed: string): string => {
  const reader = read({ countryCode, number: typed });
  const national = reader.getNumber()?.nationalNumber ?? '';
  // Half a number can pass for a local one, to which the reader adds an area code.
  if (reader.isValid() && typed.endsWith(national)) return national;
  // A country's numbers can be longer than its mask, so the mask alone doesn't end them.
  return validatePhoneNumberLength(typed, countryCode) === 'TOO_LONG'
    ? typed.slice(0, getCountryMask(countryCode).match(/0/g)?.length)
    : typed;
};

/** What a person has typed, or pasted with a calling code, which names the country too. */
export const readTyped = (countryCode: CountryCode, digits: string, typed: string): PhoneNumberValue => {
  const international = parsePhoneNumber(digits);
  return typed.includes('+') && isValidPhoneNumber(international)
    ? international
    : { countryCode, number: nationalDigits(countryCode, digits) };
};
