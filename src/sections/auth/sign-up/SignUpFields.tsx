/*
 * Draws the inputs of a new account and keeps no text itself: values come from `form`, and what is
 * typed goes back through `change`. The refs made here chain the inputs from the address to the
 * first name, the last name and the password, whose keyboard submit runs `submit`. Folded, only
 * the address field is drawn.
 */
import { type Ref, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { TextInput, type TextInputHandle } from '@/ui/fields/TextInput';
import { EmailField, NameFields, PasswordField } from './accountFields';
import type { useEmailSignUp } from './useEmailSignUp';

interface SignUpFieldsProps extends Pick<ReturnType<typeof useEmailSignUp>, 'form' | 'change' | 'submit'> {
  /** Only the e-mail field shows when it isn't. */
  expanded?: boolean;
  emailRef?: Ref<TextInputHandle>;
  onEmailFocus?: () => void;
  onEmailBlur?: () => void;
}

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
  // Null while the form is folded, since the field isn't mounted then. The address field gets the
  // ref object and not its content, so the chain works once the form has unfolded.
  const firstname = useRef<TextInputHandle>(null);
  const lastname = useRef<TextInputHandle>(null);
  const password = useRef<TextInputHandle>(null);

  // `EmailField` keeps its place among the children in both states. Moved into a branch, it would
  // mount anew on unfolding and lose the focus that caused it.
  return (
    <>
      {expanded && <FieldLabel>Email address</FieldLabel>}
      <EmailField
        inputRef={emailRef}
        value={form.email}
        onChangeText={change('email')}
        nextField={firstname}
        onFocus={onEmailFocus}
        onBlur={onEmailBlur}
      />
      {expanded && (
        <>
          <NameFields
            form={form}
            change={change}
            firstnameRef={firstname}
            lastnameRef={lastname}
            nextField={password}
          />
          {/* An iPhone takes the field before a password for the account's name: not the last name, then. */}
          <TextInput aria-hidden tabIndex={-1} style={styles.invisible} />
          <PasswordField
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
  invisible: { width: 1, height: 1, marginTop: 15, padding: 0, borderWidth: 0, fontSize: 1 },
});
