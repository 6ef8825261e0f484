import { useState } from 'react';
import { Keyboard } from 'react-native';
import { graphqlErrorString } from '@/data/client/errors';
import { startSession } from '@/data/client/session';
import { UUID } from '@/data/client/storageKeys';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { type USER_SIGN_UP_MUTATION, useUserSighUp } from '@/data/operations/account';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { ResultOf } from '@/data/schema/graphql';
import { showAlert } from '@/platform/alert';
import { store } from '@/platform/store';
import { createdPlatform } from '../attribution';
import { type SignUpForm, signUpFault } from './signUpFault';

type NewUser = NonNullable<ResultOf<typeof USER_SIGN_UP_MUTATION>['signUp']>;

const EMPTY: SignUpForm = { email: '', firstname: '', lastname: '', password: '' };

/**
 * The form of an e-mail sign-up. `onSignedUp` takes the person on from here; the form is loading until it has, and
 * keeps what was typed when the server refuses.
 */
export const useEmailSignUp = (
  createdFrom: CreatedFrom | undefined,
  onSignedUp: (user: NewUser, clear: () => void) => Promise<void>,
) => {
  const { signUpUser } = useUserSighUp();
  const [form, setForm] = useState(EMPTY);
  const { busy: loading, run } = useOneAtATime();

  const signUp = async () => {
    // The server takes the device's uuid for the account's, and its reply doesn't repeat it.
    const uuid = (await store.getItem(UUID)) ?? undefined;
    const { data } = await signUpUser({ variables: { ...form, uuid, createdPlatform, createdFrom } });
    const user = data?.signUp;
    if (!user?.token) throw new Error('Your account could not be created. Please try again.');
    await startSession({ userEmail: form.email, userToken: user.token, userUuid: uuid });
    return user;
  };

  const submit = () => {
    const fault = signUpFault(form);
    if (fault) return showAlert('Incorrect value', fault);
    Keyboard.dismiss();
    void run(async () => {
      const user = await signUp().catch((error: unknown) => showAlert('Error', graphqlErrorString(error)));
      if (user) await onSignedUp(user, () => setForm(EMPTY));
    });
  };

  const change = (field: keyof SignUpForm) => (text: string) =>
    setForm((current) => ({ ...current, [field]: text }));

  return { form, change, submit, loading };
};
