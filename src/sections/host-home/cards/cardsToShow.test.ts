/*
 * Runs cardsToShow over a table of hosts and compares the whole list of names, order included. The
 * host helper fills in someone with nothing left to do, so a row states only what differs and
 * which cards should follow.
 */
import { cardsToShow } from './cardsToShow';

type Situation = Parameters<typeof cardsToShow>[0];
type Spots = Situation['spots'];

/**
 * With this user the rules for the phone, email, identity and first-hear cards all stay false.
 */
const DONE: Situation['user'] = {
  phoneNumber: '12065550100',
  unconfirmedPhoneNumber: null,
  phoneNumberVerified: true,
  emailVerified: true,
  stripeVerified: true,
  hostRulesAccepted: true,
  firstHear: 'Trainer',
};

/**
 * Only the fields that matter here are filled in, hence the cast. Array(10) has a length of ten
 * but no entries, and more comes last so that a row can override the defaults.
 */
const spot = (id: string, more: object = {}) =>
  ({ id, live: true, photos: Array(10), dogsAmenities: [{}], ...more }) as unknown as Spots[number];

/**
 * Spots given by a row become the published ones too, so an empty list makes a host who has
 * published nothing. The situation is spread last, which lets an explicit undefined, as for the
 * user, replace the default.
 */
const host = (situation: Partial<Situation>): Situation => {
  const spots = situation.spots ?? [spot('1')];
  const publishedSpots = spots;
  return {
    user: DONE,
    spots,
    publishedSpots,
    payoutEnabled: true,
    guestReviews: 5,
    isHostDashboard: true,
    ...situation,
  };
};

/**
 * What remains for a finished host: two cards that need only a published spot and one that has no
 * condition.
 */
const ALWAYS = ['preferences', 'calendar', 'facebook'];

// The host with everything to do gets sms-notification but not phone-verification, which needs a
// number to verify. Their 4 reviews are under the limit of 5, so marketing shows as well.
test.each<[string, Partial<Situation>, string[]]>([
  ['who has done everything', {}, ALWAYS],
  [
    'who has everything to do',
    {
      user: undefined,
      verification: { status: 'REQUIRES_INPUT' },
      payoutEnabled: undefined,
      guestReviews: 4,
      spots: [spot('1', { inactiveWarning: true })],
    },
    [
      'checklist',
      'availability',
      'sms-notification',
      'preferences',
      'calendar',
      'email-verification',
      'host-verification',
      'first-hear',
      'facebook',
      'marketing',
      'payout',
    ],
  ],
  ['without a spot', { spots: [], payoutEnabled: false, guestReviews: 0 }, ['facebook']],
  ['on another page', { isHostDashboard: false, guestReviews: 0 }, ALWAYS],
  [
    'whose number waits for its confirmation',
    { user: { ...DONE, phoneNumberVerified: false } },
    ['preferences', 'calendar', 'phone-verification', 'facebook'],
  ],
  [
    'whose papers are looked at',
    { user: { ...DONE, stripeVerified: false }, verification: { status: 'PROCESSING' } },
    ALWAYS,
  ],
  [
    'whose identity check has no status yet',
    { user: { ...DONE, stripeVerified: false }, verification: { status: null } },
    ['preferences', 'calendar', 'host-verification', 'facebook'],
  ],
  [
    'whose one spot is top and rising',
    { spots: [spot('1', { top: true, risingStar: true })] },
    [...ALWAYS, 'top-spot'],
  ],
  [
    'with a top and a rising spot',
    { spots: [spot('1', { top: true }), spot('2', { risingStar: true })] },
    [...ALWAYS, 'top-spot', 'rising-spot'],
  ],
])('a host %s', (_, situation, cards) => {
  expect(cardsToShow(host(situation))).toEqual(cards);
});
