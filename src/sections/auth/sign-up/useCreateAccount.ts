import { useRef } from 'react';
import { isUnanswered } from '@/data/client/errors';
import { beginSession, LoginAction, uuidForAccount } from '@/data/client/session/session';
import { type USER_SIGN_UP_MUTATION, useUserSighUp } from '@/data/operations/people/account';
import { GET_USER_FOR_SIGN_IN } from '@/data/operations/people/currentUser';
import type { ResultOf, VariablesOf } from '@/data/schema/graphql';
import { createdPlatform } from '../attribution';
import { readSignedInUser } from '../readSignedInUser';

export type NewUser = Omit<NonNullable<ResultOf<typeof USER_SIGN_UP_MUTATION>['signUp']>, 'token'>;

type Account = Omit<VariablesOf<typeof USER_SIGN_UP_MUTATION>, 'uuid' | 'createdPlatform'>;

const signInTo = async ({ email, password }: Account) => {
  const session = await LoginAction('email', { email, password });
  return session && readSignedInUser(GET_USER_FOR_SIGN_IN);
};

/** Opens an account with a password, and its session on this device. Gives nothing once it was left. */
export const useCreateAccount = () => {
  const { signUpUser } = useUserSighUp();
  /** The address of a sign-up without an answer: the account may be there all the same. */
  const unanswered = useRef<string>(undefined);

  const signUp = async (account: Account) => {
    // The server's reply doesn't repeat it.
    const uuid = (await uuidForAccount()) ?? undefined;
    return beginSession(
      async () => {
        const { data } = await signUpUser({ variables: { ...account, uuid, createdPlatform } });
        if (data?.signUp?.token) return data.signUp;
        throw new Error('Your account could not be created. Please try again.');
      },
      ({ token }) => ({ userEmail: account.email, userToken: token ?? undefined, userUuid: uuid }),
    );
  };

  return async (account: Account): Promise<NewUser | undefined> => {
    try {
      return await signUp(account);
    } catch (error) {
      if (isUnanswered(error)) unanswered.current = account.email;
      if (unanswered.current !== account.email) throw error;
      return signInTo(account).catch(() => Promise.reject(error as Error));
    }
  };
};
