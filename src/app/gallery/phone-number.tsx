/*
 * Shows the phone number prompt in two forms above the bare number field, with the second prompt
 * and the field tied together by one value.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { DEFAULT_PHONE_NUMBER } from '@/data/rules/people/phoneNumbers';
import { PhoneNumberInput } from '@/flows/phone-number/PhoneNumberInput';
import { PhoneNumberPrompt } from '@/flows/phone-number/PhoneNumberPrompt';
import { SemiBoldM2 } from '@/ui/text/variants';

/** The phone number field, and the card that asks for a number after a booking. */
export const Page = () => {
  // Saving in the second prompt replaces this value, so the number turns up in the field below.
  const [value, setValue] = useState(DEFAULT_PHONE_NUMBER);
  // The first prompt's save only sets this flag; the number isn't kept, and nothing sets the flag
  // back.
  const [saved, setSaved] = useState(false);
  return (
    <ScrollView contentContainerStyle={{ gap: 16 }}>
      <PhoneNumberPrompt showInput saved={saved} onSavePress={() => setSaved(true)} />
      <PhoneNumberPrompt onSavePress={setValue} />
      <SemiBoldM2>PhoneNumberInput</SemiBoldM2>
      <PhoneNumberInput value={value} onChange={setValue} />
    </ScrollView>
  );
};
