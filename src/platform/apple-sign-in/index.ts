/*
 * Runs Apple's sign-in dialog through Expo and reduces the outcome to three cases: an account,
 * undefined when the person cancels, or a thrown error.
 */
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { os } from '../os';
import type { AppleSignIn } from './types';

const isCancel = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED';

export const appleSignIn: AppleSignIn = {
  isOffered: os === 'ios',
  signIn: async () => {
    try {
      const { user, identityToken, email, fullName } = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      });
      // Thrown inside the try, but without a code, so the catch below passes it on to the caller.
      if (!identityToken) throw new Error('Apple gave no identity token');
      return {
        user,
        identityToken,
        email,
        givenName: fullName?.givenName,
        familyName: fullName?.familyName,
      };
    } catch (error) {
      if (isCancel(error)) return undefined;
      throw error;
    }
  },
};
