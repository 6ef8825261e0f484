import { crashlyticsLog } from '@/data/analytics/crashReports';
import { send } from '@/data/analytics/send';
import { jsonWithoutSecrets } from '@/data/analytics/withoutSecrets';
import { graphqlClient } from '@/data/client/graphqlClient';
import { isRefusal } from '@/data/client/lostAnswers';
import { objToQueryString } from '@/data/client/transport/plainHttp';
import { GET_USER, UPDATE_USER } from '@/data/operations/people/currentUser';
import { localNotifications } from '@/platform/notifications';
import type { PushData } from '@/platform/push/types';
import type { linkPaths } from '../links/paths';
import { readUser } from '../links/readUser';

/** Without the segments that a link can do without. In the chat a word stands where a link names the person. */
type Opened<Path> = Path extends `${infer Start}/:${string}?`
  ? Start
  : Path extends `${infer Start}/:chat_member_id`
    ? `${Start}/${string}`
    : Path;

/**
 * What a push message opens, by its type. The values for the segments with a colon travel in the link's query,
 * under the same names.
 */
const PATHS = new Map(
  Object.entries<Opened<(typeof linkPaths)[number]['path']>>({
    messages: 'guest_messages/dialog',
    hostMessages: 'host_messages/host',
    guestReview: 'reviews/:reservation',
    hostReview: 'host_account/reservations/:reservation',
    reviewReminder: 'host_account/reservations/:reservation',
    spotDetails: 'listings/:region/:spot',
    hostReservation: 'host_account/reservations/:reservation',
    bookReminder: 'visit/:reservation',
    confirmation: 'users/confirmation',
    guestVisitVideoPromt: 'guest/prompt',
    GuestReservationLoader: 'visit/:reservation',
    payments: 'payments',
    listings: 'search',
    playmates: 'playmates',
    playmatesStart: 'playmatesStart',
  }),
);

/** The person's standing may have changed since the message was sent. */
const currentType = async (type: string | undefined) => {
  if (type === 'playmates') {
    const user = await readUser('no-cache');
    if (!user) return undefined;
    return user.playmatesRules && user.activeRoamcard && user.dogs?.length ? 'playmates' : 'playmatesStart';
  }
  if (type === 'messages') return (await readUser('no-cache'))?.hostMode ? 'hostMessages' : 'messages';
  return type;
};

/** Tells the server that the person has seen what was pushed, and tidies the phone. */
const resetPushCount = async () => {
  // Every start asks this one anyway.
  const { data } = await graphqlClient.query({ query: GET_USER });
  if (!data?.me?.id) return;
  await graphqlClient.mutate({ mutation: UPDATE_USER, variables: { id: data.me.id, pushesCount: 0 } });
  await localNotifications.clear();
};

/** The app's link to what a tapped notification is about. */
export const getUrl = async (notification?: { data: PushData }) => {
  const type = await currentType(notification?.data.type);
  const path = type && PATHS.get(type);
  if (!path) {
    // Nothing opens, so nobody has to wait.
    void send(resetPushCount);
    return undefined;
  }
  await resetPushCount().catch((error: unknown) => {
    // The session may have ended. Then the sign-in opens over the page.
    if (!isRefusal(error)) throw error;
  });
  const data = { ...notification?.data, type };
  crashlyticsLog(`click on push notification, ${jsonWithoutSecrets(data)}`);
  return `fennock://${path}?${objToQueryString(data)}`;
};
