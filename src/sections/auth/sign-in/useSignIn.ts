/*
 * Turns each way of signing in into one set of credentials and sends them all down the same path:
 * open a session, read the account from the server, track the success, then lead on through
 * backupHistory. The e-mail way checks its input first; the services first ask for a token or
 * code, and end quietly if none comes. Failures of a service are told by that way's own message,
 * and those of the session by openSession. The attribution is settled once and shared by all ways.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { LoginParams } from '@/app/routes/login';
import { customTrace, trackAmplitudeEvent } from '@/data/analytics/track';
import { LoginAction } from '@/data/client/session/session';
import { GET_USER_FOR_SIGN_IN } from '@/data/operations/people/currentUser';
import { isValidEmail } from '@/data/rules/formats';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';
import type { Navigation } from '@/flows/navigation/types';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { showAlert } from '@/platform/alert';
import { appleSignIn } from '@/platform/apple-sign-in';
import { facebookSignIn } from '@/platform/facebook-sign-in';
import { signUpAttribution, signUpOrigin } from '../attribution';
import { failureJson, failureReason } from '../failureText';
import { readSignedInUser } from '../readSignedInUser';
import { appleExtra, askGoogle } from '../socialAccounts';
import { useSignInLock } from '../useSignInLock';

/**
 * Taken from LoginAction itself, so the tuples built below are checked against its real
 * parameters.
 */
type Credentials = Parameters<typeof LoginAction>;

/**
 * Gives the account, or a falsy value when there is no session or something failed. Failures end
 * here in an alert, so the caller only has to test the result.
 */
const openSession = async (...credentials: Credentials) => {
  // Started before the try, so the finally block has a trace to stop. A failure to start it isn't
  // caught here.
  const trace = await customTrace('login_trace');
  try {
    const session = await LoginAction(...credentials);
    // The await inside the return matters: without it a rejected read would slip past the catch,
    // and the trace would stop before the account is loaded.
    return session && (await readSignedInUser(GET_USER_FOR_SIGN_IN));
  } catch (failure) {
    showAlert('Error', failureReason(failure));
    return undefined;
  } finally {
    trace.stop();
  }
};

/** What the sign-in screen's buttons do. `loading` tells of a sign-in by e-mail until the next screen shows. */
export const useSignIn = (navigation: Navigation, params: NonNullable<LoginParams['SignIn']>) => {
  // The initialiser runs on the first render only, so later changes of the params don't alter
  // where the sign-in counts as coming from.
  const [attribution] = useState(() => signUpAttribution(signUpOrigin(params)));
  const { busy: loading, run } = useSignInLock();
  // Its busy state isn't taken, which is why "loading" speaks of the e-mail way alone.
  const { run: runWithService } = useSignInLock();

  const signIn = async (...credentials: Credentials) => {
    const user = await openSession(...credentials);
    // openSession has shown its alert by now if something failed, so there is nothing more to
    // tell.
    if (!user) return;
    void trackAmplitudeEvent('signinsuccess');
    // Awaited, so the task given to the lock lasts until this settles, not just until the session
    // is open.
    await backupHistory(navigation, user, {
      redirect: params.redirectTo,
      createdFrom: attribution.created_from,
    });
  };

  const signInByEmail = (email: string, password: string) => {
    if (!email || !password) return;
    if (!isValidEmail(email)) return showAlert('Error', 'E-mail is invalid format');
    Keyboard.dismiss();
    // Reached only with a filled-in and well-formed address, and with the keyboard already asked
    // to go.
    void run(() => signIn('email', { email, password }));
  };

  /** `tell` shows a failure of the service's own; it shows nothing when the person cancels there. */
  const withService = (ask: () => Promise<Credentials | undefined>, tell: (failure: unknown) => void) => () =>
    void runWithService(() => ask().then((credentials) => credentials && signIn(...credentials), tell));

  // The message below is the second argument of "then" in withService, so it hears only a failure
  // of asking Apple. An error thrown later in signIn doesn't come to it.
  const signInWithApple = withService(
    async () => {
      const account = await appleSignIn.signIn();
      // Without an account the falsy value goes through and signIn isn't called. The attribution
      // is spread last, so it wins where appleExtra has the same key.
      return account && ['apple', account.identityToken, { ...appleExtra(account), ...attribution }];
    },
    (failure) => {
      showErrorDevEnv({ message: failureReason(failure) }, 'login-utils/apple');
      showAlert('Error logging in, please try again.', failureReason(failure));
    },
  );

  const signInWithFacebook = withService(
    async () => {
      const token = await facebookSignIn.signIn();
      return token ? ['facebook', token, attribution] : undefined;
    },
    () => showAlert('Error logging in, please try again.'),
  );

  const signInWithGoogle = withService(
    async () => {
      const code = await askGoogle();
      return code ? ['google', code, attribution] : undefined;
    },
    (failure) => showAlert('Error logging in', failureJson(failure)),
  );

  return { loading, signInByEmail, signInWithApple, signInWithFacebook, signInWithGoogle };
};
