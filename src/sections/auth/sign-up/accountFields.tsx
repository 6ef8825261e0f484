/*
 * Sets up the inputs for an address, a password and a name, with the labels, keyboard and autofill
 * hints that suit them. They keep no state: values, handlers and refs come from the form around
 * them.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Field, type FieldProps } from '@/ui/fields/Field';
import { Labeled } from '@/ui/fields/Labeled';
import { LabeledField } from '@/ui/fields/LabeledField';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { Row } from '@/ui/layout/Row';
import { SAMPLE_EMAIL, SAMPLE_FIRST_NAME, SAMPLE_LAST_NAME } from '../sampleTexts';
import type { SignUpForm } from './signUpFault';

/**
 * The caller's props come last and win over the presets. Even an explicit undefined does:
 * `returnKeyType={undefined}` would take away 'next'.
 */
export const EmailField = (props: FieldProps) => (
  <Field
    aria-label="Email address"
    placeholder={SAMPLE_EMAIL}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    returnKeyType="next"
    rightIcon={<Icons.EnvelopeIcon />}
    {...props}
  />
);

/**
 * Two labels on purpose to keep apart: 'Set a password' is the visible one, 'Password' the one
 * that assistive technology and the tests find the input by. The 'new-password' hint asks for a
 * fresh password instead of a saved one.
 */
export const PasswordField = (props: FieldProps) => (
  <Labeled label="Set a password">
    <Field
      aria-label="Password"
      placeholder="********"
      secureTextEntry
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="new-password"
      rightIcon={<Icons.HidenPasswordIcon />}
      {...props}
    />
  </Labeled>
);

/**
 * Null until the field is mounted, and again after it has gone.
 */
type Input = RefObject<TextInputHandle | null>;

interface NameFieldsProps {
  form: SignUpForm;
  /**
   * Asks for no more than the two names, so the form's wider `change`, which takes any field, fits
   * as it is.
   */
  change: (field: 'firstname' | 'lastname') => (text: string) => void;
  firstnameRef: Input;
  lastnameRef: Input;
  nextField: Input;
  /**
   * Called for either of the two fields, without telling which.
   */
  onFocus?: () => void;
}

export const NameFields = ({
  form,
  change,
  firstnameRef,
  lastnameRef,
  nextField,
  onFocus,
}: NameFieldsProps) => (
  <Row self="stretch" style={styles.names}>
    <View style={styles.name}>
      <LabeledField
        label="First name"
        placeholder={SAMPLE_FIRST_NAME}
        autoComplete="given-name"
        returnKeyType="next"
        inputRef={firstnameRef}
        value={form.firstname}
        onChangeText={change('firstname')}
        nextField={lastnameRef}
        onFocus={onFocus}
      />
    </View>
    <View style={styles.name}>
      <LabeledField
        label="Last name"
        placeholder={SAMPLE_LAST_NAME}
        autoComplete="family-name"
        returnKeyType="next"
        inputRef={lastnameRef}
        value={form.lastname}
        onChangeText={change('lastname')}
        nextField={nextField}
        onFocus={onFocus}
      />
    </View>
  </Row>
);

/**
 * Both columns get half of the row, whatever they hold; `minWidth: 0` lets one shrink below the
 * width of its content.
 */
const styles = StyleSheet.create({
  names: { gap: 16, marginTop: 16 },
  name: { flex: 1, minWidth: 0 },
});
