import { startSession } from '@/data/client/session';
import { UUID } from '@/data/client/storageKeys';
import { type USER_SIGN_UP_MUTATION, useUserSighUp } from '@/data/operations/account';
import type { ResultOf, VariablesOf } from '@/data/schema/graphql';
import { store } from '@/platform/store';
import { createdPlatform } from '../attribution';

export type NewUser = NonNullable<ResultOf<typeof USER_SIGN_UP_MUTATION>['signUp']>;

type Account = Omit<VariablesOf<typeof USER_SIGN_UP_MUTATION>, 'uuid' | 'createdPlatform'>;

/** Opens an account with a password, and its session on this device. */
export const useCreateAccount = () => {
  const { signUpUser } = useUserSighUp();
  return async (account: Account): Promise<NewUser> => {
    // The server takes the device's uuid for the account's, and its reply doesn't repeat it.
    const uuid = (await store.getItem(UUID)) ?? undefined;
    const { data } = await signUpUser({ variables: { ...account, uuid, createdPlatform } });
    const user = data?.signUp;
    if (!user?.token) throw new Error('Your account could not be created. Please try again.');
    await startSession({ userEmail: account.email, userToken: user.token, userUuid: uuid });
    return user;
  };
};
