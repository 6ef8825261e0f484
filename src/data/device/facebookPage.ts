import { links } from '@/platform/links';
import { os } from '@/platform/os';
import { socialPages } from '../client/environmentConfig';

const IN_APP = `fb://${os === 'android' ? 'page' : 'profile'}/${socialPages.facebookPageId}`;

/** Opens Fennock's page in Facebook's app, or else its reviews in the browser. */
export const openFacebookPage = async () =>
  links.open((await links.canOpen(IN_APP)) ? IN_APP : socialPages.facebookReviews);
