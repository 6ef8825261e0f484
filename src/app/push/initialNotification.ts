import { localNotifications } from '@/platform/notifications';
import type { LocalNotification } from '@/platform/notifications/types';
import { push } from '@/platform/push';

const find = async () => (await push.initialMessage()) ?? localNotifications.initial();

let lookup = Promise.resolve<LocalNotification | undefined>(undefined);

/**
 * The notification whose tap started the app. It is looked for again while there is none, because Android may
 * load the app's code in the background, before any tap.
 */
export const initialNotification = () => {
  lookup = lookup.then((found) => found ?? find()).catch(() => undefined);
  return lookup;
};

export const isInitialNotification = async ({ id }: LocalNotification) => (await lookup)?.id === id;
