import { askStandIn } from '../sign-in-stand-in';
import type { FacebookSignIn } from './types';

const email = 'oscar.lind@fennock.example';

/** A stand-in for Facebook's dialog. The local server takes an e-mail address for the access token. */
export const facebookSignIn: FacebookSignIn = {
  signOut: () => undefined,
  signIn: async () => ((await askStandIn('Facebook', 'Oscar Lind')) ? email : undefined),
  profile: async () => ({ firstname: 'Oscar', lastname: 'Lind', email }),
};
