/*
 * Wraps Firebase messaging and hands its messages on in the app's own shape, all through one
 * converter. Registering and dropping the token leave their promises in module variables, and
 * reading a token waits for both, so a caller may start them without awaiting them.
 */
import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  registerDeviceForRemoteMessages,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import type { Push, PushMessage } from './types';

const messageOf = ({ messageId = '', notification, data = {} }: RemoteMessage): PushMessage => {
  // The badge becomes a number, '3' giving 3. A missing one has to stay undefined, since
  // Number(undefined) would be NaN.
  const badge = notification?.ios?.badge;
  return {
    id: messageId,
    title: notification?.title,
    body: notification?.body,
    badge: badge === undefined ? undefined : Number(badge),
    data: Object.fromEntries(
      Object.entries(data).map(([name, value]) => [
        name,
        typeof value === 'string' ? value : JSON.stringify(value),
      ]),
    ),
  };
};

let registration: Promise<void> | undefined;
let removal: Promise<void> | undefined;

export const push: Push = {
  register: () => (registration = registerDeviceForRemoteMessages(getMessaging())),
  token: async () => {
    // A registration that failed rejects here as well, whereas a failed removal is swallowed below
    // and the token is still read.
    await registration;
    // Until it has ended, the old address would still be handed out.
    await removal?.catch(() => undefined);
    const token = await getToken(getMessaging());
    if (!token) throw new Error('FCM token is not received');
    return token;
  },
  dropToken: () => (removal = deleteToken(getMessaging())),
  onMessage: (listener) => {
    onMessage(getMessaging(), (message) => listener(messageOf(message)));
  },
  onBackgroundMessage: (listener) =>
    setBackgroundMessageHandler(getMessaging(), async (message) => listener(messageOf(message))),
  onOpened: (listener) => {
    onNotificationOpenedApp(getMessaging(), (message) => listener(messageOf(message)));
  },
  initialMessage: async () => {
    const message = await getInitialNotification(getMessaging());
    return message ? messageOf(message) : undefined;
  },
};
