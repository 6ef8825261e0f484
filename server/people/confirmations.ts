import { createHash } from 'node:crypto';
import type { Records } from '../records';
import { freeEmail } from './accounts';
import type { PersonRecord } from './records';

/** What the server mails or texts, under the topic "mail"; the local server prints it. */
export interface Mail {
  to: string;
  text: string;
}

/** The two things that a person confirms, by the name that a link gives their token. */
const KINDS = {
  confirmation_token: {
    waiting: ({ email, emailVerified, unconfirmedEmail }: PersonRecord) =>
      unconfirmedEmail ?? (emailVerified ? null : email),
    confirm: (marketplace: Records, person: PersonRecord, email: string) => ({
      email: freeEmail(marketplace, email, person),
      unconfirmedEmail: null,
      emailVerified: true,
    }),
  },
  sms_confirmation_token: {
    waiting: ({ phoneNumber, phoneNumberVerified, unconfirmedPhoneNumber }: PersonRecord) =>
      unconfirmedPhoneNumber ?? (phoneNumberVerified ? null : phoneNumber),
    confirm: (_: Records, __: PersonRecord, phoneNumber: string) => ({
      phoneNumber,
      unconfirmedPhoneNumber: null,
      phoneNumberVerified: true,
    }),
  },
};

type Kind = keyof typeof KINDS;

/** For that address or number alone. */
const tokenOf = (kind: Kind, { uuid }: PersonRecord, waiting: string) =>
  createHash('sha256').update(`${kind}:${uuid}:${waiting}`).digest('hex').slice(0, 32);

/** Sends the link that confirms; false when there is nothing to confirm. */
export const sendConfirmation = (marketplace: Records, person: PersonRecord, kind: Kind) => {
  const waiting = KINDS[kind].waiting(person);
  if (!waiting) return false;
  const mail: Mail = {
    to: waiting,
    text: `${marketplace.site}/users/confirmation?${kind}=${tokenOf(kind, person, waiting)}`,
  };
  marketplace.publish('mail', mail);
  return true;
};

/** Confirms what the link was sent for; false for a link that was used or never sent. */
export const confirm = (marketplace: Records, link: URLSearchParams) => {
  for (const kind of Object.keys(KINDS) as Kind[]) {
    const token = link.get(kind);
    for (const person of token ? marketplace.people : []) {
      const waiting = KINDS[kind].waiting(person);
      if (!waiting || tokenOf(kind, person, waiting) !== token) continue;
      Object.assign(person, KINDS[kind].confirm(marketplace, person, waiting));
      return true;
    }
  }
  return false;
};
