import { baseUrl } from '@/data/client/environment';
import type { WebPage } from '@/flows/web-views/buildUrl';

/** The marketplace's own pages, whose titles the app knows. */
const TITLES = new Map([
  ['/host', 'Host'],
  ['/host_account/reservation', 'Visits'],
  ['/host_messages', 'Messages'],
  ['/invite', 'Invite'],
  ['/visit', 'Visits'],
  ['/guest_messages', 'Inbox'],
  ['/guest_account', 'Account'],
  ['/favorites', 'Favorites'],
  ['/host_account/edit', 'Host profile'],
  ['/host_account', 'Host profile'],
  ['/users/sign_in', 'Sign in'],
  ['/host_account/spots/new', 'New spot'],
  ['/guest_account/new_spot_alerts', 'Spot alerts'],
  ['/guest_account/profile', 'Profile'],
]);

const PAGES_WITHOUT_WAY_BACK = ['/users/sign_in', '/host_account/spots/new'];
const FLOWS_WITHOUT_WAY_BACK = /host_account\/spots\/(\d+\/(create|edit)|new)/;

const originOf = (address: string) => address.match(/^https?:\/\/[^/?#\\]+/i)?.[0].toLowerCase();

const withoutEnd = (address: string) => address.replace(/\/?([?#].*)?$/, '');

/** Where a page says it is. */
interface PagePlace {
  origin: string;
  pathname: string;
}

/** The header for the page shown now. Only the marketplace's own pages choose their title. */
export const pageHeader = (page: WebPage & { pageTitle?: string }, { origin, pathname }: PagePlace) => {
  const firstAddress = page.url || `${baseUrl}/${page.path ?? ''}`;
  const title = origin === originOf(baseUrl) ? TITLES.get(pathname) : undefined;
  return {
    title: title ?? page.pageTitle ?? '',
    canGoBack:
      // A blank page has no origin.
      origin !== 'null' &&
      withoutEnd(origin + pathname) !== withoutEnd(firstAddress) &&
      !PAGES_WITHOUT_WAY_BACK.includes(pathname) &&
      !FLOWS_WITHOUT_WAY_BACK.test(page.path ?? ''),
  };
};
