import type { LocalNotification } from '@/platform/notifications/types';
import type { PushMessage } from '@/platform/push/types';

interface NotificationEvents {
  /** A push message arrived while the app is on screen. */
  message: PushMessage;
  /** The app has shown a notification. */
  notification: LocalNotification;
  /** The person tapped a notification, of the app or of the push service. */
  'notification-opened': LocalNotification;
  action: { notification: LocalNotification; action: string };
  /** The push service refused this phone. */
  error: unknown;
}

type EventName = keyof NotificationEvents;
type Handler<Name extends EventName> = (event: NotificationEvents[Name]) => void;

const handlers: { [Name in EventName]: Set<Handler<Name>> } = {
  message: new Set(),
  notification: new Set(),
  'notification-opened': new Set(),
  action: new Set(),
  error: new Set(),
};

export const triggerNotificationEvent = <Name extends EventName>(
  name: Name,
  event: NotificationEvents[Name],
) => {
  for (const handler of handlers[name]) {
    try {
      handler(event);
    } catch (error) {
      console.error(error);
    }
  }
};

/** Gives back the function that ends the subscription. */
const subscribeOn = <Name extends EventName>(name: Name, handler: Handler<Name>) => {
  handlers[name].add(handler);
  return () => {
    handlers[name].delete(handler);
  };
};

/** What happens with push messages and notifications, for whoever wants to know. */
export const notifications = {
  subscribe: (handler: Handler<'notification-opened'>) => subscribeOn('notification-opened', handler),
  subscribeOn,
};
