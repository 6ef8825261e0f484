import { createHash, randomBytes } from 'node:crypto';
import type { Records } from '../records';
import type { PersonRecord } from './records';

type Account = Pick<PersonRecord, 'uuid' | 'password'>;

const NONCE_LENGTH = 16;

const signed = ({ uuid, password }: Account, nonce: string) =>
  nonce + createHash('sha256').update(`${nonce}:${uuid}:${password}`).digest('hex').slice(0, 32);

/** Begins a session. Its token is made from the account, so that it outlives a restart of the server. */
export const sessionToken = (account: Account) =>
  signed(account, randomBytes(NONCE_LENGTH / 2).toString('hex'));

/** The person of a session; its name is the uuid or the e-mail address. */
export const personOfSession = (
  { people, endedSessions }: Records,
  name?: string | null,
  token?: string | null,
) =>
  name && token && !endedSessions.has(token)
    ? people.find(
        (person) =>
          [person.uuid, person.email].includes(name) &&
          signed(person, token.slice(0, NONCE_LENGTH)) === token,
      )
    : undefined;
