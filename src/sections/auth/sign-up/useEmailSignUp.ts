import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import { showAlert } from '@/platform/alert';
import { failureReason } from '../failureText';
import { useSignInLock } from '../useSignInLock';
import { type SignUpForm, signUpFault } from './signUpFault';
import { type NewUser, useCreateAccount } from './useCreateAccount';

const EMPTY: SignUpForm = { email: '', firstname: '', lastname: '', password: '' };

/** What the fields of a new account hold. */
export const useSignUpForm = () => {
  const [form, setForm] = useState(EMPTY);
  const change = (field: keyof SignUpForm) => (text: string) =>
    setForm((current) => ({ ...current, [field]: text }));
  return { form, change, clear: () => setForm(EMPTY) };
};

/**
 * The form of an e-mail sign-up. `onSignedUp` takes the person on from here; the form is loading until it has, and
 * keeps what was typed when the server refuses.
 */
export const useEmailSignUp = (
  createdFrom: CreatedFrom | undefined,
  onSignedUp: (user: NewUser, clear: () => void) => Promise<void>,
) => {
  const createAccount = useCreateAccount();
  const { form, change, clear } = useSignUpForm();
  const { busy: loading, run } = useSignInLock();

  const submit = () => {
    const fault = signUpFault(form);
    if (fault) return showAlert('Incorrect value', fault);
    Keyboard.dismiss();
    void run(async () => {
      // On the page of an ended session the lock takes a refusal for the session's end.
      const user = await createAccount({ ...form, createdFrom }).catch((failure: unknown) =>
        showAlert('Error', failureReason(failure)),
      );
      if (user) await onSignedUp(user, clear);
    });
  };

  return { form, change, submit, loading };
};
