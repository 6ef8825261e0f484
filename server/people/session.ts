import { createHash } from 'node:crypto';
import type { Marketplace } from '../marketplace';
import type { PersonRecord } from './records';

/** Made from the account, so that a session outlives a restart of the server. */
export const sessionToken = ({ uuid, password }: Pick<PersonRecord, 'uuid' | 'password'>) =>
  createHash('sha256').update(`${uuid}:${password}`).digest('hex').slice(0, 32);

/** The person of a session; its name is the uuid or the e-mail address. */
export const personOfSession = ({ people }: Marketplace, name?: string | null, token?: string | null) =>
  people.find(
    (person) => name && [person.uuid, person.email].includes(name) && sessionToken(person) === token,
  );
