import type { Records } from './records';
import type { PersonRecord } from './people/records';
import { RefusedError } from './refusal';

/** What every resolver is given: the records, and who asks. */
export interface Context {
  marketplace: Records;
  viewer: PersonRecord | undefined;
  /** Breaks the connection, so that the client gets no answer. */
  hangUp?: () => void;
}

/** Who asks; a request without a session is refused. */
export const signedIn = ({ viewer }: Context) => {
  if (!viewer) throw new RefusedError('You need to sign in first.');
  return viewer;
};
