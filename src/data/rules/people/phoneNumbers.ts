import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  getExampleNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';
import examples from 'libphonenumber-js/mobile/examples';

export interface PhoneNumberValue {
  countryCode: CountryCode;
  /** The national digits alone, without a trunk prefix. */
  number: string;
}

export const DEFAULT_PHONE_NUMBER: PhoneNumberValue = { countryCode: 'US', number: '' };

/** The server's form: the calling code and the national digits in one, without "+". */
export const serializePhoneNumber = (value?: PhoneNumberValue | null, fallback = ''): string =>
  value?.number ? getCountryCallingCode(value.countryCode) + value.number : fallback;

/** Countries that share a calling code can't always be told apart. Any of them keeps the number whole. */
const anyCountryOf = (callingCode?: string): CountryCode =>
  [DEFAULT_PHONE_NUMBER.countryCode, ...getCountries()].find(
    (country) => getCountryCallingCode(country) === callingCode,
  ) ?? DEFAULT_PHONE_NUMBER.countryCode;

export const parsePhoneNumber = (
  stored?: string | null,
  fallback = DEFAULT_PHONE_NUMBER,
): PhoneNumberValue => {
  try {
    // Unlike the strict parser it also splits a number that is not complete.
    const recogniser = new AsYouType();
    recogniser.input(`+${stored ?? ''}`);
    return {
      countryCode: recogniser.getCountry() ?? anyCountryOf(recogniser.getCallingCode()),
      number: recogniser.getNumber()?.nationalNumber ?? '',
    };
  } catch {
    return fallback;
  }
};

/** "+1 213 373 4253"; none without a value, or when the digits are no number. */
export const formatPhoneNumber = (value?: PhoneNumberValue | null): string | null =>
  parsePhoneNumberFromString(`+${serializePhoneNumber(value)}`)?.formatInternational() ?? null;

/** The same for a stored number, which stays as it is when it can't be read. */
export const getFormatNumber = (stored: string): string =>
  formatPhoneNumber(parsePhoneNumber(stored)) ?? stored;

/** The input mask of a country's mobile numbers, with a "0" for each digit: "([000]) [000]-[0000]". */
export const getCountryMask = (countryCode: CountryCode): string => {
  const example = getExampleNumber(countryCode, examples);
  if (!example) return '';
  let mask = example.formatNational();
  // What the national form has in front of the number is a trunk prefix, which is never typed.
  while (mask.replace(/\D/g, '').length > example.nationalNumber.length) mask = mask.replace(/\d[\s-]*/, '');
  return mask.replace(/\d+/g, '[$&]').replace(/\d/g, '0');
};
