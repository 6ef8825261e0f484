import { type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Field, type FieldProps } from '@/ui/fields/Field';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { TextInput, type TextInputHandle } from '@/ui/fields/TextInput';
import { Row } from '@/ui/layout/Row';
import { SAMPLE_EMAIL, SAMPLE_FIRST_NAME, SAMPLE_LAST_NAME } from '../sampleTexts';
import type { useEmailSignUp } from './useEmailSignUp';

interface SignUpFieldsProps extends Pick<ReturnType<typeof useEmailSignUp>, 'form' | 'change' | 'submit'> {
  /** Only the e-mail field shows when it isn't. */
  expanded?: boolean;
  emailRef?: Ref<TextInputHandle>;
  onEmailFocus?: () => void;
  onEmailBlur?: () => void;
}

const EMAIL: FieldProps = {
  placeholder: SAMPLE_EMAIL,
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'email',
  returnKeyType: 'next',
  rightIcon: <Icons.EnvelopeIcon />,
};

const PASSWORD: FieldProps = {
  placeholder: '********',
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'new-password',
  rightIcon: <Icons.HidenPasswordIcon />,
};

/** What an account begins with. */
export const SignUpFields = ({
  form,
  change,
  submit,
  expanded = true,
  emailRef,
  onEmailFocus,
  onEmailBlur,
}: SignUpFieldsProps) => {
  const firstname = useRef<TextInputHandle>(null);
  const lastname = useRef<TextInputHandle>(null);
  const password = useRef<TextInputHandle>(null);

  return (
    <>
      {expanded && <FieldLabel>Email address</FieldLabel>}
      <Field
        {...EMAIL}
        aria-label="Email address"
        inputRef={emailRef}
        value={form.email}
        onChangeText={change('email')}
        nextField={firstname}
        onFocus={onEmailFocus}
        onBlur={onEmailBlur}
      />
      {expanded && (
        <>
          <Row self="stretch" style={styles.names}>
            <View style={styles.name}>
              <FieldLabel>First name</FieldLabel>
              <Field
                aria-label="First name"
                placeholder={SAMPLE_FIRST_NAME}
                autoComplete="given-name"
                returnKeyType="next"
                inputRef={firstname}
                value={form.firstname}
                onChangeText={change('firstname')}
                nextField={lastname}
              />
            </View>
            <View style={styles.name}>
              <FieldLabel>Last name</FieldLabel>
              <Field
                aria-label="Last name"
                placeholder={SAMPLE_LAST_NAME}
                autoComplete="family-name"
                returnKeyType="next"
                inputRef={lastname}
                value={form.lastname}
                onChangeText={change('lastname')}
                nextField={password}
              />
            </View>
          </Row>
          {/* An iPhone takes the field before a password for the account's name: not the last name, then. */}
          <TextInput aria-hidden tabIndex={-1} style={styles.invisible} />
          <FieldLabel>Set a password</FieldLabel>
          <Field
            {...PASSWORD}
            aria-label="Password"
            inputRef={password}
            value={form.password}
            onChangeText={change('password')}
            onSubmitEditing={submit}
          />
        </>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  names: { gap: 16, marginTop: 16 },
  name: { flex: 1, minWidth: 0 },
  invisible: { width: 1, height: 1, marginTop: 15, padding: 0, borderWidth: 0, fontSize: 1 },
});
