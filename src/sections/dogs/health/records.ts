import { baseUrl } from '@/data/client/environment';
import { os } from '@/platform/os';

/** What stands after the last slash of an address, as it stands there. */
export const createFileName = (url: string) => url.slice(url.lastIndexOf('/') + 1);

/** Records are opened from safe addresses and from the app's own server, and from nowhere else. */
export const canOpen = (url: string) => {
  try {
    const { protocol, origin } = new URL(url);
    return protocol === 'https:' || origin === new URL(baseUrl).origin;
  } catch {
    return false;
  }
};

/** Only the web pages of an iPhone show PDF files. */
export const needsOwnApp = (url: string) => os !== 'ios' && /\.pdf$/i.test(url);
