/*
 * Draws the names and the e-mail address of the profile form. Values, changes and the error flag
 * come from the profile object, so nothing typed is stored here. The fields are linked for the
 * keyboard's next key: the first name leads to the last name through a local ref, and the last
 * name to the address through emailField, which belongs to the page because the page may also
 * focus that field on opening.
 */
import { type RefObject, useRef } from 'react';
import { Icons } from '@/icons/Icons';
import { SAMPLE_EMAIL, SAMPLE_FIRST_NAME, SAMPLE_LAST_NAME } from '@/sections/auth/sampleTexts';
import { LabeledField } from '@/ui/fields/LabeledField';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { MediumP, RegularS1, SemiBoldM2 } from '@/ui/text/variants';
import { PrivacyNote } from './PrivacyNote';
import type { Profile } from './useProfile';

interface PersonalFieldsProps {
  profile: Profile;
  emailField: RefObject<TextInputHandle | null>;
}

/** Names and the e-mail address. */
export const PersonalFields = ({ profile, emailField }: PersonalFieldsProps) => {
  const { form, change, showErrors } = profile;
  const lastname = useRef<TextInputHandle>(null);
  /** The server's own words, the first ones with their slip. */
  const missed = (value: string, statusText: string) =>
    showErrors && !value ? ({ status: 'error', statusText } as const) : {};

  // Each field spreads the result of missed last. With showErrors on and an empty first name it
  // adds the error status and its text; otherwise it is {} and adds nothing. Only an empty string
  // counts as missing, so a single space passes.
  return (
    <>
      <SemiBoldM2 role="heading">Personal information</SemiBoldM2>
      <PrivacyNote icon={<Icons.CheckShieldIcon size={16} />}>
        <MediumP>We take privacy seriously</MediumP>
        <RegularS1>
          We’ll never share your contact information. We also never share profile information outside of
          Fennock.
        </RegularS1>
      </PrivacyNote>
      <LabeledField
        label="First name"
        placeholder={SAMPLE_FIRST_NAME}
        autoComplete="given-name"
        returnKeyType="next"
        value={form.firstname}
        onChangeText={(firstname) => change({ firstname })}
        nextField={lastname}
        {...missed(form.firstname, 'This filed is required')}
      />
      <LabeledField
        label="Last Name"
        placeholder={SAMPLE_LAST_NAME}
        autoComplete="family-name"
        returnKeyType="next"
        inputRef={lastname}
        value={form.lastname}
        onChangeText={(text) => change({ lastname: text })}
        nextField={emailField}
        {...missed(form.lastname, 'This field is required')}
      />
      <LabeledField
        label="Email address"
        placeholder={SAMPLE_EMAIL}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        inputRef={emailField}
        value={form.email}
        onChangeText={(email) => change({ email })}
        {...missed(form.email, 'This field is required')}
      />
    </>
  );
};
