import { store } from '@/platform/store';

/** What a sign-in leaves on the device. The e-mail address stands in for an account without a uuid. */
export interface StoredSession {
  userUuid?: string;
  userEmail?: string;
  userToken?: string;
}

/** Empty while nobody is signed in. */
export const readSession = async (): Promise<StoredSession> =>
  JSON.parse((await store.getItem('userCreds')) ?? '{}');
