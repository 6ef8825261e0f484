import { RefusedError } from './refusal';
import type { Context } from './schema';

/** Who asks; a request without a session is refused. */
export const signedIn = ({ viewer }: Context) => {
  if (!viewer) throw new RefusedError('You need to sign in first.');
  return viewer;
};
