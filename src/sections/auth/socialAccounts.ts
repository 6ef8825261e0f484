import { googleAndroid, googleIOS } from '@/data/client/environment';
import type { AppleAccount } from '@/platform/apple-sign-in/types';
import { googleSignIn } from '@/platform/google-sign-in';

/** What the server learns of an Apple account beside its token. */
export const appleExtra = ({ user, givenName, familyName }: AppleAccount) => ({
  code: user,
  name: givenName && familyName ? `${givenName} ${familyName}` : undefined,
});

/** Google's code for the server; nothing when the person cancels. */
export const askGoogle = () => googleSignIn.signIn({ iosClientId: googleIOS, webClientId: googleAndroid });
