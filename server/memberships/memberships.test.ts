/*
 * Runs a guest's membership along a clock that the tests move by days, and checks its status, its
 * charges and the credits left. `openGuest` gives each test a new marketplace and the steps to
 * take in it. Waiting only moves the clock: renewals and endings are caught up when the
 * memberships are next read, which `change`, `cancel` and `state` do through `own`.
 */
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { DAY } from '../time';
import { membershipsOf } from './billing';
import { membershipCredits } from './credits';
import { membershipResolvers } from './resolvers';

/**
 * On the tenth, so a first month runs only to April 1: a seven-day trial ends before that, and 25
 * days lead past it, to April 4.
 */
const START = Date.parse('2027-03-10T20:00:00Z');

/** A guest with a card, on whom time passes between the steps. */
const openGuest = () => {
  let day = 0;
  const marketplace = new Marketplace(() => new Date(START + day * DAY));
  const viewer = find(marketplace.people, '1');
  const context = { marketplace, viewer };
  const { startMembershipV2, updateMembership, cancelMembership } = membershipResolvers.Mutation;
  // The first membership, also when the guest has a later one.
  const own = () => membershipsOf(marketplace, viewer.id)[0]!;
  return {
    viewer,
    wait: (days: number) => (day += days),
    start: (roamcardType: string, period = 'MONTHLY') =>
      startMembershipV2(null, { roamcardType, period }, context),
    tryFree: (roamcardType: string) => startMembershipV2(null, { roamcardType, trial: true }, context),
    change: (roamcardType: string) => updateMembership(null, { id: own().id, roamcardType }, context),
    cancel: () => cancelMembership(null, { id: own().id, reason: '', reasonPredefined: 'OTHER' }, context),
    state: () => {
      const { status, charges } = own();
      return [status, charges.map(({ amount }) => amount), membershipCredits(marketplace, viewer.id)];
    },
  };
};

type Guest = ReturnType<typeof openGuest>;

test.each<[string, (guest: Guest) => void, string, number[], number]>([
  ['a trial costs nothing', (a) => a.tryFree('bronze_new'), 'FREE_TRIAL', [], 10],
  [
    'in its test group a trial brings more',
    (a) => {
      a.viewer.testGroups.appFortyCreditMaxMobile = true;
      a.tryFree('bronze_new');
    },
    'FREE_TRIAL',
    [],
    40,
  ],
  [
    'a trial turns paid by itself, without its credits',
    (a) => {
      // The trial ends on March 17 and its 10 credits with it; the bronze month paid from then on
      // brings 21.
      a.tryFree('bronze_new');
      a.wait(8);
    },
    'ACTIVE',
    [20],
    21,
  ],
  [
    'a trial that is cancelled ends at once',
    (a) => {
      a.tryFree('bronze_new');
      a.cancel();
      a.wait(30);
    },
    'CANCELED',
    [],
    0,
  ],
  [
    'a higher tier ends a trial and is paid today',
    (a) => {
      a.tryFree('bronze_new');
      a.change('silver_new');
    },
    'ACTIVE',
    [60],
    64,
  ],
  [
    'a month is paid on its first day, and its credits last two months longer',
    (a) => {
      // Paid on March 10 and on the first of April, May and June. By June 8 the credits of March
      // have run out, on June 1, which leaves 3 × 21 = 63.
      a.start('bronze_new');
      a.wait(90);
    },
    'ACTIVE',
    [20, 20, 20, 20],
    63,
  ],
  ['a year is paid and granted at once', (a) => a.start('bronze_new', 'YEARLY'), 'ACTIVE', [192], 252],
  [
    'the credits of a year run out month by month',
    (a) => {
      a.start('bronze_new', 'YEARLY');
      a.wait(90);
    },
    'ACTIVE',
    [192],
    231,
  ],
  [
    'a higher tier costs the difference, once',
    (a) => {
      // First 20, then 60 − 20 = 40, with 43 credits on top of the 21. The second change finds
      // nothing more to pay.
      a.start('bronze_new');
      a.change('silver_new');
      a.change('silver_new');
    },
    'ACTIVE',
    [20, 40],
    64,
  ],
  [
    'a lower tier costs nothing more and leaves the credits',
    (a) => {
      a.start('gold_new');
      a.change('bronze_new');
    },
    'ACTIVE',
    [120],
    129,
  ],
  [
    'a lower tier has its price from the next month on',
    (a) => {
      // Gold's 129 credits last until June 1, so bronze's 21 of April 1 come on top.
      a.start('gold_new');
      a.change('bronze_new');
      a.wait(25);
    },
    'ACTIVE',
    [120, 20],
    150,
  ],
  [
    'who returns to the tier that is paid for pays nothing',
    (a) => {
      a.start('gold_new');
      a.change('bronze_new');
      a.change('gold_new');
    },
    'ACTIVE',
    [120],
    129,
  ],
  [
    'a cancelled month is used to its end',
    (a) => {
      a.start('essential');
      a.cancel();
    },
    'ABOUT_TO_CANCEL',
    [15],
    16,
  ],
  [
    'after its month a cancelled membership ends with its credits',
    (a) => {
      a.start('essential');
      a.cancel();
      a.wait(25);
    },
    'CANCELED',
    [15],
    0,
  ],
  [
    'a renewal turned on again costs nothing until the next month',
    (a) => {
      a.start('essential');
      a.cancel();
      a.change('essential');
    },
    'ACTIVE',
    [15],
    16,
  ],
  [
    'an ended membership that is renewed costs nothing until the next month',
    (a) => {
      // Resumed on April 4, it counts as paid at silver's price until May 1, without a charge or
      // credits.
      a.start('silver_new');
      a.cancel();
      a.wait(25);
      a.change('silver_new');
    },
    'ACTIVE',
    [60],
    0,
  ],
  [
    'and is paid from then on',
    (a) => {
      a.start('silver_new');
      a.cancel();
      a.wait(25);
      a.change('silver_new');
      a.wait(30);
    },
    'ACTIVE',
    [60, 60],
    64,
  ],
  [
    'renewed with a higher tier it costs the difference of one month, also when a year is paid next',
    (a) => {
      // Resuming counts one month as paid at bronze's yearly rate, 192 / 12 = 16. Silver costs 48
      // a month by the year, so 32 is due, and 64 − 21 = 43 credits come with it.
      a.start('bronze_new', 'YEARLY');
      a.cancel();
      a.wait(365);
      a.change('silver_new');
    },
    'ACTIVE',
    [192, 32],
    43,
  ],
  [
    'without a card that pays it ends',
    (a) => {
      // The renewal of April 1 finds no card and ends the membership on that day, credits
      // included.
      a.start('essential');
      a.viewer.cards = [];
      a.wait(25);
    },
    'FAILED_INVOICE',
    [15],
    0,
  ],
])('%s', (_, happen, status, charges, credits) => {
  const guest = openGuest();
  happen(guest);
  expect(guest.state()).toEqual([status, charges, credits]);
});

test('nobody pays for two memberships', () => {
  const guest = openGuest();
  guest.start('bronze_new');
  guest.cancel();
  guest.wait(25);
  guest.start('silver_new');
  // `change` goes to the ended bronze membership, the first one, and would renew it beside silver.
  expect(() => guest.change('bronze_new')).toThrow('You already have a membership.');
});

test('a refused card changes nothing', () => {
  const guest = openGuest();
  guest.start('bronze_new');
  guest.viewer.cards[0]!.declines = true;
  expect(() => guest.change('gold_new')).toThrow('declined');
  expect(guest.state()).toEqual(['ACTIVE', [20], 21]);
});
