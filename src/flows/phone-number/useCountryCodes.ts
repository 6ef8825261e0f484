import flags from 'countries-list/minimal/countries.emoji.min.json';
import names from 'countries-list/minimal/countries.en.min.json';
import { type CountryCode, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min';
import { useMemo } from 'react';

interface CountryItem {
  label: string;
  inputLabel: string;
  value: CountryCode;
  countryNameEn: string;
}

const flagOf: Record<string, string> = flags;

/** Puts the country's fields in the place of their names: "{flag} {countryNameEn}". */
const fill = (format: string, country: Record<string, string | undefined>) =>
  format.replace(/\{(\w+)\}/g, (placeholder, field: string) => country[field] ?? placeholder);

const countryItems = (labelFormat: string, inputLabelFormat: string): CountryItem[] =>
  Object.entries(names)
    .flatMap(([countryCode, countryNameEn]) => {
      if (!isSupportedCountry(countryCode)) return [];
      const country = { countryCode, countryNameEn, flag: flagOf[countryCode] };
      return {
        label: fill(labelFormat, country).replace('[+]', `+${getCountryCallingCode(countryCode)}`),
        inputLabel: fill(inputLabelFormat, country),
        value: countryCode,
        countryNameEn,
      };
    })
    // By character code, so that the order is the same in every language.
    .sort((one, other) => (one.countryNameEn < other.countryNameEn ? -1 : 1));

/** The countries whose phone numbers are known, to choose from. */
export const useCountryCodes = ({
  labelFormat = '{flag} {countryNameEn} [+]',
  inputLabelFormat = '{flag}',
} = {}) => useMemo(() => countryItems(labelFormat, inputLabelFormat), [labelFormat, inputLabelFormat]);
