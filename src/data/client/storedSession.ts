import { store } from '@/platform/store';

/** What a sign-in leaves on the device. The e-mail address stands in for an account without a uuid. */
export interface StoredSession {
  userUuid?: string;
  userEmail?: string;
  userToken?: string;
}

const KEY = 'userCreds';

/** Empty while nobody is signed in. */
export const readSession = async (): Promise<StoredSession> => JSON.parse((await store.getItem(KEY)) ?? '{}');

/** Every request from now on is made in this session. */
export const storeSession = (session: StoredSession) => store.setItem(KEY, JSON.stringify(session));
