import { isDev } from '@/data/client/environment';
import { localNotifications } from '@/platform/notifications';
import type { LocalNotification } from '@/platform/notifications/types';
import { os } from '@/platform/os';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import { initialNotification, isInitialNotification } from './initialNotification';
import { triggerNotificationEvent as trigger } from './notifications';

/** Under this name Android's push service itself puts messages that name no channel. */
const CHANNEL = 'fcm_fallback_notification_channel';

const logged = (error: unknown) => console.error(error);

const onMessage = (message: PushMessage) => {
  const { title, body, badge, data } = message;
  if (os === 'ios' && badge !== undefined) localNotifications.setBadge(badge).catch(logged);
  if (title || body) localNotifications.show({ title, text: body, data, channel: CHANNEL }).catch(logged);
  trigger('message', message);
};

const onOpened = async (notification: LocalNotification) => {
  localNotifications.setBadge(0).catch(logged);
  // The tap that started the app is reported here too, and the app opens with it already.
  if (!(await isInitialNotification(notification))) trigger('notification-opened', notification);
};

/** Has to run when the app's code loads: phones then hand over what happened before. */
export const listenToNotifications = () => {
  localNotifications
    .createChannel({
      id: CHANNEL,
      name: 'com.pushnotification',
      description: 'A channel to categorise your notifications',
    })
    .catch(logged);
  push.onMessage(onMessage);
  push.onBackgroundMessage((message) => {
    if (isDev) console.log('Message handled in the background!', message);
  });
  void initialNotification();
  push.onOpened((message) => void onOpened(message));
  localNotifications.onShown((notification) => trigger('notification', notification));
  localNotifications.onPressed((notification, action) => {
    if (action) trigger('action', { notification, action });
    else void onOpened(notification);
  });
  push.register().catch((error: unknown) => {
    logged(error);
    trigger('error', error);
  });
};
