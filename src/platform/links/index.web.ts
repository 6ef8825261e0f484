import type { Links } from './types';

const APP_SCHEME = 'fennock://';

export const links: Links = {
  // A page can't ask which apps there are.
  canOpen: async (address) => address.startsWith('http'),
  // No other program knows the app's own scheme: this page goes there. With the origin, a path that begins with
  // slashes can't name another site.
  open: async (address) => {
    if (!address.startsWith(APP_SCHEME)) return void window.open(address, '_blank', 'noopener');
    const page = address.replace(APP_SCHEME, `${window.location.origin}/`);
    // Nobody goes back to a sign-in that has done its work.
    if (window.location.pathname === '/sign_in') window.location.replace(page);
    else window.location.assign(page);
  },
  initial: async () => {
    const { pathname, search, hash } = window.location;
    return pathname === '/' ? undefined : APP_SCHEME + pathname.slice(1) + search + hash;
  },
  // A link opens the page anew.
  subscribe: () => () => undefined,
  // A page can't open the browser's settings.
  openAppSettings: async () => undefined,
};
