import { baseUrl } from '@/data/client/environment';

/** Handed over by the host's sign-up in place of an address. */
export const FROM_HOST_PROFILE = 'fromHostProfile';

const APP_SCHEME = 'fennock://';

/**
 * The app's link for an address to open right after a password was typed. It came with a link from outside, so
 * only the app's own and the site's count. The system would open the site's in the browser.
 */
export const ownLink = (address?: string | null) => {
  if (address?.startsWith(`${baseUrl}/`)) return address.replace(`${baseUrl}/`, APP_SCHEME);
  return address?.startsWith(APP_SCHEME) ? address : undefined;
};
