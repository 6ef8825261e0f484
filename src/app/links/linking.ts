import type { LinkingOptions } from '@react-navigation/native';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { withoutSecrets } from '@/data/analytics/withoutSecrets';
import { baseUrl } from '@/data/client/environment';
import { within } from '@/data/client/within';
import { links } from '@/platform/links';
import { getUrl } from '../push/getUrl';
import { initialNotification } from '../push/initialNotification';
import { notifications } from '../push/notifications';
import type { RootParams } from '../routes';
import { getPathFromState, getStateFromPath, linkedScreens } from './linkState';
import { getAuthorizedUrl } from './openedLinks';

/** The app shows nothing until the link that opened it is settled. */
const START_LIMIT = 8000;

const openingUrl = async () => {
  const url = await links.initial();
  if (!url) return getUrl(await initialNotification());
  crashlyticsLog(`open by deep link, ${withoutSecrets(url)}`);
  return getAuthorizedUrl(url);
};

/** Never fails and never hangs: without an answer the app opens on its first screen. */
export const getInitialURL = () => within(START_LIMIT, openingUrl()).catch(() => undefined);

export const linking: LinkingOptions<RootParams> = {
  prefixes: ['fennock://', baseUrl],
  config: linkedScreens as LinkingOptions<RootParams>['config'],
  getStateFromPath,
  getPathFromState: (state) => getPathFromState(state),
  getInitialURL,
  subscribe: (listener) => {
    const follow = (url: Promise<string | undefined>) =>
      url.then(
        (target) => target && listener(target),
        () => undefined,
      );
    const unsubscribeTaps = notifications.subscribe((notification) => void follow(getUrl(notification)));
    const unsubscribeLinks = links.subscribe((url) => void follow(getAuthorizedUrl(url)));
    return () => {
      unsubscribeTaps();
      unsubscribeLinks();
    };
  },
};
