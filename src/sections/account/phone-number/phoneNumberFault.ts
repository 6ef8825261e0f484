import type { PhoneNumberValue } from '@/data/rules/people/phoneNumbers';

/** What the line under a phone number says. */
export const phoneNumberFault = ({ number }: PhoneNumberValue, isValid: boolean) => {
  if (!number) return 'This field is required';
  return isValid ? undefined : 'Phone number is invalid';
};
