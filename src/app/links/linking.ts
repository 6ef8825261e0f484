import type { LinkingOptions } from '@react-navigation/native';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { send } from '@/data/analytics/send';
import { withoutSecrets } from '@/data/analytics/withoutSecrets';
import { baseUrl } from '@/data/client/environment';
import { within } from '@/data/client/within';
import { modeNavigator, untilNavigation } from '@/flows/navigation/navigationRef';
import { afterSignInAgain, closeSignInAgain, isSigningInAgain } from '@/flows/sign-in/endedSession';
import { ownLink } from '@/flows/sign-in/redirect';
import { showAlert } from '@/platform/alert';
import { closeLayers } from '@/platform/layers';
import { links } from '@/platform/links';
import { getUrl } from '../push/getUrl';
import { initialNotification } from '../push/initialNotification';
import { notifications } from '../push/notifications';
import type { RootParams } from '../routes/root';
import { getPathFromState, getStateFromPath, linkedScreens } from './linkState';
import { getAuthorizedUrl } from './openedLinks';

/** The app shows nothing until the link that opened it is settled. */
const START_LIMIT = 8000;

/** Finds where a link or a push message leads. */
type Settle = () => Promise<string | undefined>;

/**
 * Opens the address that `settle` finds, once a mode shows: before, its page would get lost or have nothing beneath it.
 * Where no answer comes, the person may have it try again.
 */
const follow = async (settle: Settle, open: (url: string) => void) => {
  const tryAgain = () => void follow(settle, open);
  await untilNavigation(() => !!modeNavigator());
  await settle().then(
    (url) => url && open(url),
    () =>
      showAlert('The link could not be opened', 'Please check your connection.', [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Try again', onPress: tryAgain },
      ]),
  );
};

/** What opened the app is known at once, where it leads maybe not. */
const findOpening = async (): Promise<Settle> => {
  const url = await send(links.initial);
  const notification = url ? undefined : await initialNotification();
  if (url) crashlyticsLog(`open by deep link, ${withoutSecrets(url)}`);
  return () => (url ? getAuthorizedUrl(url) : getUrl(notification));
};

/** Never fails and never hangs: without an answer the app opens on its first screen, and follows the link from there. */
export const getInitialURL = async () => {
  const opening = findOpening();
  const settle = async () => (await opening)();
  try {
    return await within(START_LIMIT, settle());
  } catch {
    void follow(
      async () => ownLink(await settle()),
      (url) => void send(() => links.open(url)),
    );
    return undefined;
  }
};

/** Nothing closes for an address that leads nowhere. */
const leadsToPage = (url: string) => !!getStateFromPath(ownLink(url)?.replace('fennock://', '') ?? '');

export const linking: LinkingOptions<RootParams> = {
  prefixes: ['fennock://', baseUrl],
  config: linkedScreens as LinkingOptions<RootParams>['config'],
  getStateFromPath,
  getPathFromState: (state) => getPathFromState(state),
  getInitialURL,
  subscribe: (listener) => {
    const open = async (url: string, makeWay: () => Promise<boolean>) => {
      if (leadsToPage(url) && (await makeWay())) await closeLayers(() => listener(url));
    };
    const unsubscribeTaps = notifications.subscribe((notification) => {
      const settle = async () => ((await afterSignInAgain()) ? getUrl(notification) : undefined);
      void follow(settle, (url) => void open(url, afterSignInAgain));
    });
    const unsubscribeLinks = links.subscribe((url) => {
      // Without a session the link leads to a sign-in of its own, where it needs one.
      const makeWay = isSigningInAgain() ? closeSignInAgain : afterSignInAgain;
      void follow(
        () => getAuthorizedUrl(url),
        (found) => void open(found, makeWay),
      );
    });
    return () => {
      unsubscribeTaps();
      unsubscribeLinks();
    };
  },
};
