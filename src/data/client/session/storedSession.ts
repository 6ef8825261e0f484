import { makeVar } from '@apollo/client';
import { store } from '@/platform/store';
import { parseStored } from '../parseStored';
import { SESSION } from '../storageKeys';

/** What a sign-in leaves on the device. The e-mail address stands in for an account without a uuid. */
export interface StoredSession {
  userUuid?: string;
  userEmail?: string;
  userToken?: string;
}

/** Grows with each session that begins, for what holds on to one. */
export const sessionCount = makeVar(0);

/** Empty while nobody is signed in. */
export const readSession = async () => parseStored<StoredSession>(await store.getItem(SESSION)) ?? {};

/** Every request from now on is made in this session. */
export const storeSession = async (session: StoredSession) => {
  await store.setItem(SESSION, JSON.stringify(session));
  sessionCount(sessionCount() + 1);
};

const personOf = ({ userUuid, userEmail }: StoredSession) => userUuid || userEmail;

/** Whose records the cache holds and the screens show; nobody's until a request has gone out in a session. */
let shownPerson: string | undefined;

export const isSomebodyShown = () => shownPerson !== undefined;

export const isSomebodyElse = (session: StoredSession) =>
  shownPerson !== undefined && shownPerson !== personOf(session);

export const forgetShownPerson = () => {
  shownPerson = undefined;
};

/**
 * The session for a request. Once somebody else has signed in, in another tab of the browser, there is none: nothing
 * that a person does here may happen in another one's name.
 */
export const readOwnSession = async () => {
  const session = await readSession();
  shownPerson ??= personOf(session);
  return isSomebodyElse(session) ? {} : session;
};
