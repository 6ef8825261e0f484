/*
 * Signs a person in with Facebook's SDK, and reads their name and address from the Graph API with
 * the token that `signIn` gave.
 */
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import type { FacebookSignIn } from './types';

const PROFILE_URL = 'https://graph.facebook.com/v2.5/me?fields=email,first_name,last_name,picture';

export const facebookSignIn: FacebookSignIn = {
  signOut: () => LoginManager.logOut(),
  signIn: async () => {
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return undefined;
    // The dialog's result holds no token, so it is asked for afterwards. None at this point is an
    // error, unlike a cancelled dialog, which gives undefined.
    const token = await AccessToken.getCurrentAccessToken();
    if (!token) throw new Error('Facebook gave no access token');
    return token.accessToken;
  },
  profile: async (accessToken) => {
    // The address already has its `?fields=`, so the token follows with `&`.
    const reply = await fetch(`${PROFILE_URL}&access_token=${encodeURIComponent(accessToken)}`);
    const { first_name: firstname, last_name: lastname, email } = await reply.json();
    return { firstname, lastname, email };
  },
};
