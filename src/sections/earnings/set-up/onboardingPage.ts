import { baseUrl } from '@/data/client/environment';

export const ONBOARDING = 'host_account/onboarding';

const LAST_PAGE = '/host_account/earnings/method';

/** Whether the host has reached the site's last page; an address elsewhere may name it too. */
export const isLastPage = (address = '') =>
  address.startsWith(`${baseUrl}/`) && address.replace(/[?#].*/, '').includes(LAST_PAGE);
