import { askStandIn } from '../sign-in-stand-in';
import type { AppleSignIn } from './types';

/** A stand-in for Apple's dialog. The local server opens an account for the person with the first sign-in. */
export const appleSignIn: AppleSignIn = {
  isOffered: true,
  signIn: async () => {
    if (!(await askStandIn('Apple', 'Robin Vale'))) return undefined;
    return {
      user: 'robin.vale',
      identityToken: 'stand-in',
      email: 'robin.vale@apple.example',
      givenName: 'Robin',
      familyName: 'Vale',
    };
  },
};
