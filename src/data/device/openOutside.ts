import { links } from '@/platform/links';
import { crashlyticsError } from '../analytics/crashReports';

/** Opens an address in the browser or in another app. A device that can't is not worth a message. */
export const openOutside = (address: string) => {
  links.open(address).catch(crashlyticsError);
};
