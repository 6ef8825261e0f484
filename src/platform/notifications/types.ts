import type { PushData } from '../push/types';

export interface LocalNotification {
  id: string;
  data: PushData;
}

/** Notifications that the app shows by itself. Taps on those of the push service are told by that service. */
export interface LocalNotifications {
  /** Asks the person, where the system still has to; Android asks for posting apart from this. */
  askPermission: () => Promise<void>;
  /** Android sorts notifications into channels, which people can silence one by one. */
  createChannel: (channel: { id: string; name: string; description: string }) => Promise<void>;
  /** The text stands in the second line of an iPhone's notification. */
  show: (notification: { title?: string; text?: string; data: PushData; channel: string }) => Promise<void>;
  /** The number at the app's icon; 0 takes it away. */
  setBadge: (count: number) => Promise<void>;
  /** The person has seen them: takes the icon's number away, or what is left on an Android phone's list. */
  clear: () => Promise<void>;
  onShown: (listener: (notification: LocalNotification) => void) => void;
  /** `action` is the button pressed, none when the notification itself was. */
  onPressed: (listener: (notification: LocalNotification, action?: string) => void) => void;
  /** The notification whose tap started the app. It is reported as pressed too. */
  initial: () => LocalNotification | undefined;
}
