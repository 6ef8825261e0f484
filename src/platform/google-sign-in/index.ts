/*
 * Sets up Google's SDK, lets the person choose an account and returns a code that the server can
 * exchange for tokens.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  signIn: async (clients, scopes = ['email', 'profile']) => {
    // Without `offlineAccess` there would be no `serverAuthCode`. The scopes are copied because
    // the caller's list is readonly.
    GoogleSignin.configure({ ...clients, scopes: [...scopes], offlineAccess: true });
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    // Or it would take the last account without asking.
    if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
    const { type, data } = await GoogleSignin.signIn();
    // `data` is null after a cancellation, so this comes before its code is read.
    if (type === 'cancelled') return undefined;
    if (!data.serverAuthCode) throw new Error('Google gave no code for the server');
    return data.serverAuthCode;
  },
};
