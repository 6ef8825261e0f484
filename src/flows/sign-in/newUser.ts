import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { logAppsflyerEvent, trackAmplitudeEvent, trackEvent } from '@/data/analytics/track';
import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_USER_SHORT } from '@/data/operations/people/currentUser';
import { store } from '@/platform/store';
import { tikTok } from '@/platform/tiktok';
import type { SignedInUser } from './postActions';

/** The answer to a sign-up doesn't tell when the account began: now. */
export const isNewUser = ({ createdAt }: Pick<SignedInUser, 'createdAt'>, now = new Date()) =>
  !createdAt || differenceInMinutes(now, createdAt) === 0;

export const reportRegistration = (userId: string) => {
  void trackAmplitudeEvent('signupsuccess');
  trackEvent(TrackEvent.CompleteRegistration, { [TrackDimension.Guest]: 'New' });
  void send(() => tikTok.logRegistration());
  void logAppsflyerEvent('af_complete_registration', userId);
};

/** Whether bookings need a membership, as the membership screens read it from the device. */
export const storeRequiredRoamcard = ({ testGroups, reservations }: SignedInUser) => {
  const required = testGroups?.globalRequiredRoamcard;
  if (typeof required !== 'boolean' && reservations?.length)
    return store.removeItem('globalRequiredRoamcard');
  return store.setItem('globalRequiredRoamcard', required === false ? '0' : '1');
};

/** A sign-in doesn't tell of the person's dogs. */
const hasDogs = async ({ dogs }: SignedInUser) => {
  if (dogs) return dogs.length > 0;
  const { data } = await graphqlClient.query({ query: GET_USER_SHORT, fetchPolicy: 'network-only' });
  return Boolean(data?.me?.dogs?.length);
};

/** The Playmates group that this device drew before anybody signed in, for a new user who has none yet. */
export const drawnPlaymatesGroup = async (user: SignedInUser) => {
  const stored = await store.getItem('appPlaymatesMobile');
  if (!stored || typeof user.testGroups?.appPlaymatesMobile === 'boolean') return undefined;
  if (user.reservations?.length || (await hasDogs(user))) return undefined;
  return ['appPlaymatesMobile', String(Number(stored) !== 0)];
};
