/*
 * Settles the addresses of web pages once, when the module loads. Those built on `baseUrl` follow
 * the selected environment or a stored server address; the others come from the services file and
 * stay the same whichever server is in use.
 */
import {
  facebookSearch,
  helpCenter,
  hostsGroup,
  hostVideos,
  nextdoor,
  publicSite,
  shop,
} from '../../../config/services.json';
import { baseUrl } from './environment';

// Pages outside the app. The first four belong to the server that the app talks to.
export const TERMS_SERVICE_URL = `${baseUrl}/terms-of-service`;
export const PRIVACY_POLICY_URL = `${baseUrl}/privacy-policy`;
export const WAIVER_RELEASE_URL = `${baseUrl}/waiver-and-release`;
export const TRUST_SAFETY_URL = `${baseUrl}/trust`;

/**
 * The root of the help pages below, which add their path with a slash of its own, so it must not
 * end in one.
 */
export const HELP_CENTER_URL = helpCenter;
/**
 * Despite the name, this leads to the article on cancellation.
 */
export const MODIFY_POLICY_URL = `${helpCenter}/article/15-what-is-fennocks-cancellation-policy`;
export const INCLUSION_POLICY_URL = `${helpCenter}/article/220-fennock-inclusion-policy`;
export const PHOTO_GUIDE_URL = `${helpCenter}/article/96-spot-photography-guide`;
export const AMENITIES_GUIDE_URL = `${helpCenter}/article/64-what-amenities-should-i-provide-for-guests`;
/**
 * This and the guests' questions open a whole collection, not a single article.
 */
export const HOST_FAQ = `${helpCenter}/collection/1-host-faq`;
export const GUEST_FAQ = `${helpCenter}/collection/5-guest-faq`;
export const ADD_FENCE_URL = `${helpCenter}/article/242-adding-fencing-to-a-spot`;
export const DISTRACTION_TIP_URL = `${helpCenter}/article/247-how-to-minimize-distractions-at-your-spot`;
export const VACCINATION_REQUIREMENTS_URL = `${helpCenter}/article/68-what-vaccinations-do-you-require`;
export const HOST_ROAMCARD_URL = `${helpCenter}/article/355-roamcard-for-hosts`;
export const GUEST_ROAMCARD_URL = `${helpCenter}/article/356-roamcard-for-guests`;
export const HOST_INSURANCE_URL = `${helpCenter}/article/200-2m-host-liability-insurance`;
export const SPOT_SIGNS_URL = `${helpCenter}/article/115-making-signs-for-your-spot`;
export const SPOT_MARKETING_URL = `${helpCenter}/article/108-overview-for-marketing-your-spot`;
/**
 * From here on some names lack the `_URL` ending, but they too hold full addresses.
 */
export const HOST_MENTOR = `${helpCenter}/article/358-host-mentors`;
export const MANAGING_CALENDAR = `${helpCenter}/article/37-managing-your-calendar`;
export const SAFETY_TIPS = `${helpCenter}/article/168-can-i-host-if-i-have-a-pool-or-water`;
export const SAFE_PRACTISES = `${helpCenter}/article/167-how-to-keep-your-dog-safe-around-pools-and-water`;
export const FENNOCK_CHARGES = `${helpCenter}/article/32-how-much-does-fennock-charge`;
export const PAYOUT_GUIDE = `${helpCenter}/article/40-how-do-i-get-paid`;
export const STRIPE_GUIDE = `${helpCenter}/article/250-setting-up-stripe-faq`;
export const LEARN_MORE_URL = `${helpCenter}/category/58-getting-started`;

export const STORE_URL = shop;
/**
 * An article in the public site's blog, so it is neither under the help center nor on the server
 * that the app talks to.
 */
export const BEST_PRACTICES_URL = `${publicSite}/blog/dog-training/how-to-introduce-dogs`;
/** The hosts' own group on Facebook. */
export const HOSTS_GROUP_URL = hostsGroup;
export const FACEBOOK_SEARCH_URL = facebookSearch;
export const NEXTDOOR_URL = nextdoor;
/** Films by hosts on a video site. */
export const HOST_VIDEO_URLS = hostVideos;
