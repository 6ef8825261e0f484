/*
 * Shows the app's own notifications through expo-notifications and reports them back as an id with
 * string data. The listeners for shown and pressed ones and the lookup of the tap that started the
 * app use one filter, which drops whatever a push triggered. The handler is set on import and uses
 * that filter too, so a push that arrives while the app is open gets no banner, list entry or
 * sound from here.
 */
import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  AndroidImportance,
  DEFAULT_ACTION_IDENTIFIER,
  dismissAllNotificationsAsync,
  getLastNotificationResponse,
  type Notification,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { os } from '../os';
import type { LocalNotification, LocalNotifications } from './types';

// The library also hears of the push service's own notifications.
const isLocal = ({ request }: Notification) =>
  !(request.trigger && 'type' in request.trigger && request.trigger.type === 'push');

/**
 * Each value becomes a string, so 5 arrives as "5" and a nested object as "[object Object]";
 * missing data gives an empty record.
 */
const notificationOf = ({ request }: Notification): LocalNotification => ({
  id: request.identifier,
  data: Object.fromEntries(
    Object.entries(request.content.data ?? {}).map(([name, value]) => [name, String(value)]),
  ),
});

// While the app is on screen, the system shows nothing without this answer.
setNotificationHandler({
  handleNotification: async (notification) => {
    const shown = isLocal(notification);
    return { shouldShowBanner: shown, shouldShowList: shown, shouldPlaySound: shown, shouldSetBadge: false };
  },
});

const setBadge = async (count: number) => {
  await setBadgeCountAsync(count);
};

export const localNotifications: LocalNotifications = {
  askPermission: async () => {
    if (os === 'ios') await requestPermissionsAsync();
  },
  createChannel: async ({ id, ...channel }) => {
    await setNotificationChannelAsync(id, {
      ...channel,
      importance: AndroidImportance.HIGH,
      enableVibrate: true,
    });
  },
  show: async ({ title, text, data, channel }) => {
    // Either trigger delivers at once: null on iOS, and on Android one that holds nothing but the
    // channel.
    await scheduleNotificationAsync({
      content: { title, data, sound: 'default', ...(os === 'ios' ? { subtitle: text } : { body: text }) },
      trigger: os === 'ios' ? null : { channelId: channel },
    });
  },
  setBadge,
  clear: () => (os === 'ios' ? setBadge(0) : dismissAllNotificationsAsync()),
  onShown: (listener) => {
    addNotificationReceivedListener((notification) => {
      if (isLocal(notification)) listener(notificationOf(notification));
    });
  },
  onPressed: (listener) => {
    addNotificationResponseReceivedListener(({ notification, actionIdentifier }) => {
      if (!isLocal(notification)) return;
      // A tap on the notification itself carries the library's default identifier, which listeners
      // get as undefined; a button's identifier goes through as it is.
      const action = actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier;
      listener(notificationOf(notification), action);
    });
  },
  initial: () => {
    const notification = getLastNotificationResponse()?.notification;
    return notification && isLocal(notification) ? notificationOf(notification) : undefined;
  },
};
