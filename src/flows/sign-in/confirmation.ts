import { baseUrl } from '@/data/client/environment';
import { within } from '@/data/client/within';
import { os } from '@/platform/os';

/** The page of the link waits for both tries. */
const LIMIT = 10_000;

/** What became of the latest confirmation link; unknown without one. */
let visit: Promise<boolean> | undefined;

/**
 * Visits the confirmation link of an e-mail, which is what confirms the address: twice, if the first try finds no
 * network. A link to anywhere else isn't visited.
 */
export const confirmAddress = (url: string) => {
  // A browser shows the site's links at the app's own address.
  const address = os === 'web' ? url.replace(/^fennock:\/\//, `${baseUrl}/`) : url;
  const reach = () => fetch(address, { credentials: 'omit' }).then(({ ok }) => ok);
  visit = address.startsWith(`${baseUrl}/`)
    ? within(LIMIT, reach().catch(reach)).catch(() => false)
    : Promise.resolve(false);
};

/** False when the server refused or no answer came, so that nobody is told that the address is verified. */
export const wasConfirmed = () => visit;
