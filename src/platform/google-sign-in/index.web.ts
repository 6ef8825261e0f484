import { askStandIn } from '../sign-in-stand-in';
import type { GoogleSignIn } from './types';

/** A stand-in for Google's dialog. The local server takes an e-mail address for the code. */
export const googleSignIn: GoogleSignIn = {
  signIn: async () => ((await askStandIn('Google', 'Gina Park')) ? 'guest@fennock.example' : undefined),
};
