/*
 * Handles the account requests that come as plain HTTP: signing in and out, resetting a password
 * and confirming an address. A table maps method and path to a handler, which gets the
 * marketplace, the address and the request and returns a status with a body. Session and reset
 * tokens are both computed from the person's uuid and password, so neither is stored, and a reset
 * ends by replacing that password.
 */
import { createHash } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { json } from 'node:stream/consumers';
import type { Answer, Reply } from '../reply';
import { personOfEmail, personOfProvider } from './accounts';
import { confirm, type Mail } from './confirmations';
import type { PersonRecord } from './records';
import { sessionToken } from './session';

const OLD_LINK = 'This link is no longer valid. Please ask for a new one.';

/** For one use: the next password makes another token. */
const passwordResetToken = ({ uuid, password }: Pick<PersonRecord, 'uuid' | 'password'>) =>
  createHash('sha256').update(`reset:${uuid}:${password}`).digest('hex').slice(0, 32);

/**
 * A body that isn't valid JSON counts as an empty one, so the handlers find no user in it and
 * answer with their usual refusal.
 */
const bodyOf = async (request: IncomingMessage) =>
  ((await json(request).catch(() => undefined)) ?? {}) as { user?: Record<string, string | undefined> };

/** A refused sign-in has a success status, as servers of this kind answer it. */
const session = (person: PersonRecord | undefined, refusal: string): Reply => ({
  status: 200,
  body: person
    ? { userEmail: person.email, userToken: sessionToken(person), userUuid: person.uuid }
    : { error: refusal },
});

const signIn: Answer = async (marketplace, _, request) => {
  const { email = '', password } = (await bodyOf(request)).user ?? {};
  const person = personOfEmail(marketplace, email);
  // If there is neither a person nor a password, both sides are undefined and equal, but the
  // result is still no person and thus a refusal.
  return session(person?.password === password ? person : undefined, 'Invalid email or password.');
};

/** Here the credential of another service is the person's e-mail address there. */
const socialSignIn =
  (parameter: string): Answer =>
  (marketplace, { searchParams }) => {
    const email = searchParams.get(parameter);
    return session(
      email?.includes('@') ? personOfProvider(marketplace, { email }) : undefined,
      'We could not sign you in with this account.',
    );
  };

const requestPasswordReset: Answer = async (marketplace, _, request) => {
  const { email = '' } = (await bodyOf(request)).user ?? {};
  const person = personOfEmail(marketplace, email);
  if (!person) return { status: 422, body: { error: 'Email not found' } };
  const mail: Mail = {
    to: person.email,
    text: `${marketplace.site}/users/password/edit?reset_password_token=${passwordResetToken(person)}`,
  };
  marketplace.publish('mail', mail);
  return { status: 200, body: {} };
};

const changePassword: Answer = async ({ people }, _, request) => {
  const { password, password_confirmation, reset_password_token } = (await bodyOf(request)).user ?? {};
  // The token names nobody, so it is computed for one person after another until one matches.
  const person = people.find((candidate) => passwordResetToken(candidate) === reset_password_token);
  if (!person) return { status: 200, body: { errors: OLD_LINK } };
  if (!password || password !== password_confirmation) {
    return { status: 200, body: { errors: "Password confirmation doesn't match" } };
  }
  // Session tokens are signed with the password too, so a different one also ends the sessions
  // begun before.
  person.password = password;
  return { status: 200, body: {} };
};

const signOut: Answer = ({ endedSessions }, _, { headers }) => {
  // A token can't be deleted, as it is only computed; it is remembered here, and `personOfSession`
  // turns it down from then on.
  endedSessions.add(String(headers['x-user-token']));
  return { status: 200, body: {} };
};

const confirmAddress: Answer = (marketplace, { searchParams }) =>
  confirm(marketplace, searchParams) ? { status: 200, body: {} } : { status: 422, body: { error: OLD_LINK } };

/** The requests outside GraphQL, by method and path. */
export const sessionRequests: Record<string, Answer> = {
  'POST /users/sign_in': signIn,
  'GET /users/sign_out': signOut,
  'GET /users/confirmation': confirmAddress,
  'POST /users/password': requestPasswordReset,
  'PUT /users/password': changePassword,
  'GET /users/auth/google_oauth2/callback': socialSignIn('code'),
  'GET /users/auth/facebook/callback': socialSignIn('access_token'),
};
