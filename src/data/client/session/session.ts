import type { CreatedFrom, CreatedPlatform } from '@/data/schema/createdFrom';
import { InvitedAs, Provider } from '@/data/schema/enumerations';
import { graphql } from '@/data/schema/graphql';
import { randomUuid } from '@/platform/random';
import { store } from '@/platform/store';
import { baseUrl } from '../environment';
import { graphqlClient } from '../graphqlClient';
import { PERSONAL_KEYS, UUID } from '../storageKeys';
import {
  basicAuthorization,
  fetchWithOptions,
  jsonHeaders,
  objToQueryString,
  omniAuthHeaders,
} from '../transport/plainHttp';
import { isSomebodyElse, readSession, type StoredSession, storeSession } from './storedSession';

export const APPLE_AUTH = graphql(`
  mutation userFromOmniauth(
    $identityToken: String!, $provider: Provider!, $code: String, $name: String,
    $createdFrom: CreatedFrom, $createdPlatform: CreatedPlatform!, $invitedByUuid: String,
    $utmMedium: String, $utmSource: String, $utmCampaign: String, $invitedAs: InvitedAs,
    $uuid: String
  ) {
    userFromOmniauth(
      identityToken: $identityToken, provider: $provider, code: $code, name: $name,
      createdFrom: $createdFrom, createdPlatform: $createdPlatform, invitedByUuid: $invitedByUuid,
      utmMedium: $utmMedium, utmSource: $utmSource, utmCampaign: $utmCampaign, invitedAs: $invitedAs,
      uuid: $uuid
    ) {
      id token email uuid createdAt hasCanceledRoamcard hasCanceledRoamcardTrial activeRoamcard
      hasRoamcardTrial
    }
  }
`);

/** Where a social sign-in began, in the server's own words. */
export type SignInExtra = {
  source?: string;
  created_platform?: CreatedPlatform;
  created_from?: CreatedFrom;
  /** Sent by the host's sign-up only, like `kind`. */
  host_mode?: boolean;
  kind?: 'host';
};

export type AppleExtra = SignInExtra & {
  created_platform: CreatedPlatform;
  /** Apple's identifier of the user. */
  code?: string;
  name?: string;
};

export interface EmailCredentials {
  email: string;
  password: string;
}

export const UserSignIn = async (user: EmailCredentials) =>
  fetchWithOptions(`${baseUrl}/users/sign_in`, {
    method: 'POST',
    headers: jsonHeaders,
    body: JSON.stringify({ user, session_uuid: await store.getItem(UUID) }),
  });

// Codes and tokens arrive ready for an address.
export const GoogleLogin = (code: string, extra: SignInExtra) =>
  fetchWithOptions(`${baseUrl}/users/auth/google_oauth2/callback?code=${code}&${objToQueryString(extra)}`, {
    headers: omniAuthHeaders,
  });

export const FacebookLogin = (accessToken: string, extra: SignInExtra) =>
  fetchWithOptions(
    `${baseUrl}/users/auth/facebook/callback?access_token=${accessToken}&${objToQueryString(extra)}`,
    { headers: omniAuthHeaders },
  );

/**
 * The uuid of a new account: the device's, unless a sign-in has put the person's own in its place. It is handed out
 * once, for a sign-up that was left may have opened an account all the same.
 */
export const uuidForAccount = async () => {
  if ((await readSession()).userUuid) return randomUuid();
  const uuid = await store.getItem(UUID);
  await store.setItem(UUID, randomUuid());
  return uuid;
};

export const AppleLogin = async (identityToken: string, extra: AppleExtra) => {
  const { data } = await graphqlClient.mutate({
    mutation: APPLE_AUTH,
    variables: {
      identityToken,
      provider: Provider.Apple,
      code: extra.code,
      createdFrom: extra.created_from,
      createdPlatform: extra.created_platform,
      utmSource: extra.source,
      uuid: await uuidForAccount(),
      ...(extra.name && { name: extra.name }),
      ...(extra.kind && { invitedAs: InvitedAs.Host }),
    },
  });
  const user = data?.userFromOmniauth;
  if (!user?.token) throw 'Apple login error';
  return { userEmail: user.email, userToken: user.token, userUuid: user.uuid };
};

type SignIn =
  | [kind: 'email', user: EmailCredentials, extra?: SignInExtra]
  | [kind: 'google' | 'facebook', token: string, extra: SignInExtra]
  | [kind: 'apple', identityToken: string, extra: AppleExtra];

const requestSession = async (...[kind, credential, extra]: SignIn): Promise<unknown> => {
  switch (kind) {
    case 'email':
      return UserSignIn(credential);
    case 'google':
      return GoogleLogin(credential, extra);
    case 'facebook':
      return FacebookLogin(credential, extra);
    case 'apple':
      return AppleLogin(credential, extra);
    default:
      throw { message: 'Unknown login type' };
  }
};

/** The server refuses with a 2xx status too. */
const isSession = (reply: unknown): reply is StoredSession =>
  typeof reply === 'object' &&
  reply !== null &&
  !('error' in reply) &&
  'userToken' in reply &&
  Boolean(reply.userToken);

/** Begins a session on this device. Another person finds nothing of the one before, also without a sign-out. */
export const startSession = async (session: StoredSession) => {
  const isAnotherPerson = isSomebodyElse(session);
  if (isAnotherPerson) await store.multiRemove(PERSONAL_KEYS);
  await storeSession(session);
  if (session.userUuid) store.setItem(UUID, session.userUuid).catch(() => undefined);
  if (isAnotherPerson) await graphqlClient.clearStore();
};

let latestSignIn = 0;

/** The answer to a sign-in that is on its way then counts for nothing, as once another one begins. */
export const leaveSignIn = () => {
  latestSignIn += 1;
};

/**
 * Begins the session that a request brings; a refusal leaves the stored one as it was. A sign-in that was left
 * meanwhile ends without a word, and gives nothing.
 */
export const beginSession = async <Reply>(
  request: () => Promise<Reply>,
  sessionOf: (reply: Reply) => StoredSession,
) => {
  leaveSignIn();
  const signIn = latestSignIn;
  try {
    const reply = await request();
    if (signIn !== latestSignIn) return undefined;
    await startSession(sessionOf(reply));
    return reply;
  } catch (failure) {
    if (signIn !== latestSignIn) return undefined;
    throw failure;
  }
};

export const LoginAction = (...signIn: SignIn) =>
  beginSession(
    async () => {
      const reply = await requestSession(...signIn);
      if (!isSession(reply)) throw reply;
      return reply;
    },
    (session) => session,
  );

export const ChangePassword = (user: {
  password: string;
  password_confirmation: string;
  reset_password_token: string;
}) =>
  fetchWithOptions(`${baseUrl}/users/password`, {
    method: 'PUT',
    headers: jsonHeaders,
    body: JSON.stringify({ user }),
  });

export const ResetPassword = (user: { email: string }) =>
  fetchWithOptions(`${baseUrl}/users/password`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...basicAuthorization },
    body: JSON.stringify({ user }),
  });

/** Resolves with any reply; the session ends on the device whatever the server says. */
export const UserSignOut = ({ userUuid, userEmail, userToken }: StoredSession) =>
  fetch(`${baseUrl}/users/sign_out`, {
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      'X-USER-EMAIL': userUuid || userEmail || '',
      'X-USER-TOKEN': userToken ?? '',
    },
  });
