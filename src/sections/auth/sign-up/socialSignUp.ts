/*
 * Gives the three providers one kind of sign-up. Each asks its provider for an account and passes
 * the credentials to `openAccount`, which logs in, reads the user and reports to the ads.
 * `socialSignUp` wraps these steps: a user goes to `onDone`, undefined ends quietly, and anything
 * thrown becomes an alert.
 */
import { graphqlClient } from '@/data/client/graphqlClient';
import { LoginAction } from '@/data/client/session/session';
import { within } from '@/data/client/within';
import { type CurrentUser, GET_USER, UPDATE_USER } from '@/data/operations/people/currentUser';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';
import { showAlert } from '@/platform/alert';
import { appleSignIn } from '@/platform/apple-sign-in';
import { facebookSignIn } from '@/platform/facebook-sign-in';
import type { SignUpAttribution } from '../attribution';
import { failureJson } from '../failureText';
import { readSignedInUser } from '../readSignedInUser';
import { appleExtra, askGoogle } from '../socialAccounts';
import { reportToAds } from './reportToAds';

/** `onDone` gets the user of a success; `onFinally` runs in any case, also after a cancel, and after `onDone`. */
export type SocialSignUp = (
  onDone: (user: CurrentUser) => void,
  onFinally: (() => void) | undefined,
  attribution: SignUpAttribution,
) => Promise<void>;

/** The button takes no second press until the service has answered. */
const PROFILE_LIMIT = 30_000;

const NAMES_MISSING = 'Required information not provided - we require first and last name';

const socialSignUp =
  (
    label: string,
    /** Gives nothing when the person cancels. */
    signUp: (attribution: SignUpAttribution) => Promise<CurrentUser | undefined>,
  ): SocialSignUp =>
  async (onDone, onFinally, attribution) => {
    // `onDone` is called inside the try, so an error thrown by it is also shown as a failed login.
    try {
      const user = await signUp(attribution);
      if (user) onDone(user);
    } catch (failure) {
      showErrorDevEnv({ message: failureJson(failure) }, label);
      showAlert('Error logging in', failureJson(failure));
    } finally {
      onFinally?.();
    }
  };

const openAccount = async (...credentials: Parameters<typeof LoginAction>) => {
  // A login without a result ends like a cancel, with no alert.
  if (!(await LoginAction(...credentials))) return undefined;
  // Only after the login, as it reads the user of the session just begun.
  const user = await readSignedInUser(GET_USER);
  reportToAds(user.id, credentials[2]?.kind);
  return user;
};

export const appleLogin = socialSignUp('login-utils', async (attribution) => {
  const account = await appleSignIn.signIn();
  if (!account) return undefined;
  const extra = appleExtra(account);
  // An e-mail marks a first sign-in, which must bring a full name: 'Ada' without a family name is
  // turned away. Without an e-mail the name may be missing.
  if (account.email && !extra.name) throw { message: NAMES_MISSING };
  return openAccount('apple', account.identityToken, { ...extra, ...attribution });
});

export const facebookSignUp = socialSignUp('login-utils/facebook', async (attribution) => {
  facebookSignIn.signOut();
  const token = await facebookSignIn.signIn();
  if (!token) return undefined;
  const profile = await within(PROFILE_LIMIT, facebookSignIn.profile(token));
  // Checked before `openAccount`, so a profile without any name leaves no account behind. Either
  // name will do.
  if (!profile.firstname && !profile.lastname) throw NAMES_MISSING;
  const user = await openAccount('facebook', token, attribution);
  if (!user) return undefined;
  const variables = { id: user.id, ...profile };
  // Not awaited, and a failure is dropped: the account exists by then, and a name that couldn't be
  // saved shouldn't end the sign-up. `onDone` gets the user as read before this change.
  graphqlClient.mutate({ mutation: UPDATE_USER, variables }).catch(() => undefined);
  return user;
});

export const googleLogin = socialSignUp('login-utils/goolge', async (attribution) => {
  const code = await askGoogle();
  return code ? openAccount('google', code, attribution) : undefined;
});
