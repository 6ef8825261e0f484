import { crashlyticsError } from '@/data/analytics/crashReports';
import { send } from '@/data/analytics/send';
import { baseUrl, isDev } from '@/data/client/environment';
import { readSession } from '@/data/client/session/storedSession';
import { within } from '@/data/client/within';
import { confirmAddress } from '@/flows/sign-in/confirmation';
import { analytics } from '@/platform/analytics';
import { links } from '@/platform/links';
import { readUser } from './readUser';

/** Nothing shows before the link that opened the app is settled, so no question about it may last longer. */
const LIMIT = 4000;

/** What a signed-out person may open. */
const OPEN_PATHS = [
  'users/password/edit',
  'listings',
  'sign_in',
  'guest/prompt',
  ...(isDev ? ['development'] : []),
];

/** The address behind one of the site's short links; nothing when that one belongs outside the app. */
export const getFullUrl = async (url: string) => {
  if (!url.includes('.com/to/')) return url;
  const { url: fullUrl } = await within(LIMIT, fetch(url, { method: 'HEAD' }));
  // Android would hand the app's own link back to it, again and again.
  if (fullUrl === url || !fullUrl.includes('referral')) return fullUrl;
  void send(() => links.open(fullUrl));
  return undefined;
};

const trackAdClick = (url: string) => {
  const gbraid = /[?&]gbraid=([^&#]*)/.exec(url)?.[1];
  void send(() => analytics.setDefaultParameters({ app_open_source: 'ad_click', gbraid }));
  void send(() => analytics.logEvent('ad_open', gbraid === undefined ? {} : { marketing_param: gbraid }));
};

/** The path's first segment, whether the link is the app's or the site's. */
const PLAYMATES = /^(fennock:\/\/|https?:\/\/[^/]+\/)playmates(?=[/?#]|$)/;

/** The link to follow: short ones in full, and sign-in first where an account is needed. Fails without a network. */
export const getAuthorizedUrl = async (openedUrl: string) => {
  const isSignedIn = Boolean((await readSession()).userToken);
  const url = await getFullUrl(openedUrl).catch((error: unknown) => {
    crashlyticsError(error);
    // After a sign-in the link is followed once more.
    if (isSignedIn) throw error;
    return openedUrl;
  });
  if (!url) return undefined;

  if (url.indexOf('confirmation_token') > 0) confirmAddress(url);
  if (url.includes('gbraid')) trackAdClick(url);

  if (isSignedIn && url.includes('listings?'))
    return (await within(LIMIT, readUser()))?.reservations?.length ? url.replace('listings', 'search') : url;

  if (isSignedIn && PLAYMATES.test(url)) {
    const user = await within(LIMIT, readUser('no-cache'));
    const isReady = user?.playmatesRules || user?.activeRoamcard || user?.dogs?.length;
    return isReady ? url : url.replace(PLAYMATES, '$1playmatesStart');
  }

  if (isSignedIn || OPEN_PATHS.some((path) => url.includes(path))) return url;
  const appUrl = url.replace(`${baseUrl}/`, 'fennock://');
  return `fennock://sign_in?redirectTo=${encodeURIComponent(appUrl)}`;
};
