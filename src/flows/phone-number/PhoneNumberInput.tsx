/*
 * Draws a phone number field as one row: a country picker, the calling code and a masked input for
 * the digits. It keeps no value of its own, so what a person types or chooses shows only once the
 * owner passes it back as `value`. Both controls report the country and the number together.
 * Choosing a country keeps the digits, while typed text goes through `readTyped`, which can change
 * the country as well.
 */
import { getCountryCallingCode } from 'libphonenumber-js/min';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DEFAULT_PHONE_NUMBER,
  getCountryMask,
  type PhoneNumberValue,
} from '@/data/rules/people/phoneNumbers';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { OptionPicker } from '@/platform/option-picker';
import { MaskedInput } from '@/ui/fields/MaskedInput';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { Fonts } from '@/ui/text/fonts';
import { RegularP } from '@/ui/text/variants';
import { readTyped } from './typedNumbers';
import { useCountryCodes } from './useCountryCodes';

interface PhoneNumberInputProps {
  /**
   * Either half may be missing, and each falls back by itself.
   */
  value?: Partial<PhoneNumberValue> | null;
  /**
   * Called at each change, so unfinished numbers arrive here too.
   */
  onChange: (value: PhoneNumberValue) => void;
  onSubmitEditing?: () => void;
  /** Takes the focus when it shows. */
  focused?: boolean;
  inputRef?: Ref<TextInputHandle>;
}

/** A country and the number there. Whether it is one, its owner judges with `isValidPhoneNumber`. */
export const PhoneNumberInput = ({
  value,
  onChange,
  onSubmitEditing,
  focused = false,
  inputRef,
}: PhoneNumberInputProps) => {
  // Without formats of its own, the hook gives the flag alone as `inputLabel`, for the row, and
  // flag, name and calling code as `label`, for the list.
  const countries = useCountryCodes();
  // With only { number: '7400123456' } the field shows the default country's flag and +1; choosing
  // the United Kingdom then reports GB with the same digits.
  const countryCode = value?.countryCode ?? DEFAULT_PHONE_NUMBER.countryCode;
  const number = value?.number ?? '';
  return (
    <View style={styles.row}>
      <View style={styles.country}>
        <RegularP>{countries.find((country) => country.value === countryCode)?.inputLabel}</RegularP>
        <Icons.ChevronDownIcon size={16} color={Palette.lightGray} />
        <OptionPicker
          aria-label="Country"
          items={countries}
          value={countryCode}
          onChoose={(chosen) => onChange({ countryCode: chosen, number })}
        />
      </View>
      <RegularP>+{getCountryCallingCode(countryCode)}</RegularP>
      <MaskedInput
        aria-label="Phone number"
        mask={getCountryMask(countryCode)}
        value={number}
        onChangeText={(_, digits, typed) => onChange(readTyped(countryCode, digits, typed))}
        onSubmitEditing={onSubmitEditing}
        autoFocus={focused}
        keyboardType="number-pad"
        autoComplete="tel"
        autoCapitalize="none"
        autoCorrect={false}
        ref={inputRef}
        style={styles.number}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
  country: { flexDirection: 'row', alignItems: 'center', gap: 4, height: '100%', paddingHorizontal: 12 },
  number: {
    flex: 1,
    height: '100%',
    paddingHorizontal: 8,
    color: Palette.darkGray,
    fontFamily: Fonts.Regular,
    fontSize: 16,
  },
});
