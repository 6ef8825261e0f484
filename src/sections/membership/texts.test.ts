/*
 * Pins the wording of the membership screens, from the sign-up and its fine print to the recap,
 * the member's own page and the change of a tier. Small builders make plans, offers and member
 * records, so that a row names only what matters to it. The first table holds the results of the
 * text functions next to the expected texts, with partial matchers where just some words count.
 * The second one checks when a record shows that a change of the tier was made.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import type { TestGroups } from '@/data/test-groups/groups';
import { cardBadges } from './cardTexts';
import { recap } from './confirmation/recap';
import { footerTexts } from './footerTexts';
import { cancelPolicy, memberTerms } from './manage/manageTexts';
import { dateLine, priceLine } from './memberTexts';
import { planOf } from './plans';
import { benefitLines, headerTexts, howItWorks, priceTexts } from './start/signUpTexts';
import { longTerms, shortTerms } from './terms';
import { changeTexts, isChanged, priceLines, tierLines } from './tiers/tierChange';

// Has to run before the tables, because their rows call the date functions while the file loads.
// The trial's end at 02:00 UTC on March 7 is 18:00 on March 6 in Los Angeles, and the expected
// text says March 6.
setTimeZone('America/Los_Angeles');

/**
 * Looks up a plan by tier and period, monthly unless told otherwise. The `!` only satisfies the
 * type checker: a tier that planOf doesn't find would reach the text functions as undefined.
 */
const of = (roamcardType: Membership['roamcardType'], period: Membership['period'] = 'MONTHLY') =>
  planOf({ roamcardType, period })!;

const bronze = of('bronze');
/**
 * 64 credits for $60 a month. Billed yearly, the recap expects 64 × 12 = 768 credits for $576,
 * which is $48 a month.
 */
const silver = of('silver');
/**
 * $192 a year, which the price and the footer break down to 192 / 12 = $16 a month.
 */
const yearBronze = of('bronze', 'YEARLY');
/**
 * $1,152 a year, or 1,152 / 12 = $96 a month, as the row on the upgrade expects.
 */
const yearGold = of('gold', 'YEARLY');

/**
 * Changes the shape of the texts as well as the words: the header gets `benefits` and `gift` in
 * place of `line`, and the benefit lines speak of active subscribers instead of active members.
 */
const PANEL: TestGroups = { appKestrowMobile: true };
/**
 * Raises the free credits of a trial from 10 to 40, in the header as well as in the benefit lines.
 */
const FORTY: TestGroups = { appFortyCreditMaxMobile: true };
/**
 * Together with the panel, 'Best value' takes the `top` of the card and the discount moves to
 * `line`.
 */
const BEST: TestGroups = { appBestValueMobile: true };
/**
 * Gives the footer a single `billing` line in place of a price and a notice.
 */
const BILLING: TestGroups = { appMoveBillingMobile: true };

/**
 * Without a second argument the test groups are undefined, so most rows also show that the texts
 * work without any.
 */
const paid = (plan: typeof bronze, testGroups?: TestGroups) => ({ plan, trial: false, testGroups });
const trial = (plan: typeof bronze, testGroups?: TestGroups) => ({ plan, trial: true, testGroups });

/**
 * An active monthly Bronze member who pays $20. `changes` is spread last and wins, but nothing is
 * worked out from it: a yearly member needs both the period and the price set.
 */
const member = (changes: Partial<Membership>): Membership => ({
  id: '1',
  active: true,
  status: 'ACTIVE',
  period: 'MONTHLY',
  roamcardType: 'bronze',
  roamcardTypeFull: 'bronze_new',
  price: 20,
  // Still the 6th where the member is.
  endsAt: '2027-03-07T02:00:00Z',
  renewsAt: '2027-04-01T12:00:00Z',
  remainingCredits: 21,
  ...changes,
});
/**
 * With no renewal date, dateLine has to take the trial's end from `endsAt`. A paid member without
 * `renewsAt` gets no date line at all, as another row shows.
 */
const inTrial = member({ status: 'FREE_TRIAL', renewsAt: null });
/**
 * Only the status differs from a regular member; `active` and both dates stay. That alone turns
 * the button into 'Turn membership renewal back on'.
 */
const renewalOff = member({ status: 'ABOUT_TO_CANCEL' });

// The results are computed while the table is built, so a text function that throws stops the
// whole file and not just its own row. They are strings, lists, objects or undefined, hence
// `unknown`. The figures hang together across rows: Essential has 16 credits a month, so its year
// has 16 × 12 = 192, for $144.
test.each<[string, unknown, unknown]>([
  [
    'a paid year',
    benefitLines(paid(yearBronze)),
    [
      'Includes 21 credits per month, billed annually, all credits for the year granted up front',
      '15% off all bookings at spots offering membership discounts',
      '10% off all bookings at all other spots',
    ],
  ],
  [
    'a trial with 40 credits',
    benefitLines(trial(silver, FORTY)),
    [
      'Free trial: Get up to 40 FREE credits toward your first booking, cancel anytime',
      'Then, 64 credits per month, with a 2-month rollover period for active members',
      '20% off all bookings at spots offering membership discounts',
      '10% off all bookings at all other spots',
    ],
  ],
  ['a plan without discounts', benefitLines(paid(of('essential'))), [expect.stringContaining('16 credits')]],
  [
    'the group with the panel',
    benefitLines(trial(silver, PANEL)),
    [
      '64 credits per month, with a 2-month rollover period for active subscribers',
      'Maximize savings for frequent visits',
    ],
  ],
  [
    'the header of a trial',
    headerTexts(trial(yearBronze)),
    {
      title: 'Get 10 FREE credits!',
      line: 'With a 7-day free trial. Cancel anytime. Post-trial, buy credit annually for discounts.',
    },
  ],
  [
    'the panel of a trial with 40 credits',
    headerTexts(trial(bronze, { ...PANEL, ...FORTY })),
    {
      title: 'Get 40 FREE credits',
      benefits: expect.anything(),
      gift: 'Up to 40 free credits for your first booking',
    },
  ],
  [
    'the steps of a trial',
    howItWorks(trial(silver)),
    {
      title: 'How Silver free trial works',
      steps: [
        '1. Charged $0 today, get 10 free credits. Cancel trial at any time.',
        '2. Monthly: At end of trial, buy 64 credits to spend each month',
        '3. Save 10% - 20% off all booking',
        '4. Discounts apply at all spots, even if you have run out of credits',
        "5. If you don't spend credits in month, you have a two month grace period to use them before they expire",
      ],
    },
  ],
  [
    'the steps without discounts',
    howItWorks(paid(of('essential', 'YEARLY'))).steps,
    [
      '1. Pay $144 to buy 192 credits to spend each year',
      expect.stringMatching(/^2\. All annual credits will be granted/),
    ],
  ],
  [
    'the price of a year',
    priceTexts(paid(yearBronze)),
    expect.objectContaining({ price: '$16/mo', totalName: 'Total to be charged today', total: '$192' }),
  ],
  [
    'the price of a trial',
    priceTexts(trial(yearBronze)),
    expect.objectContaining({ price: '$0', totalName: 'Total to be charged now', total: '$0' }),
  ],
  [
    'the footer of who has to become a member',
    footerTexts(paid(yearBronze)),
    { price: { name: 'Bronze', amount: '$16.00/mo' }, notice: 'Membership is required to book' },
  ],
  [
    'the footer of who may skip a trial',
    footerTexts({ ...trial(silver), canSkip: true }),
    { price: { name: 'Silver free trial', amount: '$0' }, notice: false },
  ],
  [
    'the footer of the group with the price below',
    footerTexts(trial(bronze, BILLING)),
    { billing: '$0 today, then $20 billed monthly' },
  ],
  ['a card', cardBadges(yearBronze, true), { bottom: { text: 'Up to 32% off', color: 'primaryGreen500' } }],
  [
    'a card with the panel',
    cardBadges(bronze, false, PANEL),
    { top: { text: 'Up to 15% off', color: 'primaryGreen300' } },
  ],
  [
    'the best value, also with the panel',
    cardBadges(yearBronze, false, { ...PANEL, ...BEST }),
    { line: 'Up to 32% off', top: { text: 'Best value', color: 'primaryGreen500' } },
  ],
  ['the Basic card', cardBadges(of('basic'), true).bottom, { text: 'Limited offer', color: '#F01C63' }],
  [
    'the terms of a paid year',
    longTerms(yearBronze, false).charge,
    'You agree to be charged $192 on the 1st of same month each year using your primary payment method on file. ',
  ],
  [
    'the short terms of a trial',
    shortTerms(silver, true),
    expect.stringContaining('our $60/month plan (billed monthly).'),
  ],
  [
    'the recap of a paid year',
    recap(of('silver', 'YEARLY'), false, false),
    {
      title: 'Here’s a quick recap of your Silver annual membership:',
      lines: expect.arrayContaining([
        '$48/mo ($576/yr) - billed annually',
        '768 credits included for ongoing reservations',
        'Save 10-20% on all reservations',
      ]),
    },
  ],
  ['a member', [priceLine(member({})), dateLine(member({}))], ['$20 / month', 'Renews on Apr 1, 2027']],
  [
    'a member in the trial',
    [priceLine(inTrial), dateLine(inTrial)],
    ['7-day free trial', 'Trial ends March 6'],
  ],
  ['a membership without a renewal', dateLine(member({ renewsAt: null })), undefined],
  [
    'a member who pays by the year',
    memberTerms(member({ period: 'YEARLY', price: 192 })).charge,
    expect.stringContaining('charged $192 on the 1st of your subscription month using'),
  ],
  ['the end of a trial', cancelPolicy(inTrial)[0], 'Your trial will end immediately.'],
  [
    'an upgrade',
    [changeTexts(member({}), yearGold, false), priceLines(member({}), yearGold, false)],
    [
      expect.objectContaining({
        button: 'Upgrade my membership',
        keep: undefined,
        lead: expect.stringContaining('the full-month difference'),
      }),
      { price: '$1,152 / year', notes: ['($96/mo, billed annually)'] },
    ],
  ],
  [
    'a downgrade',
    changeTexts(member({ price: 60 }), bronze, false),
    expect.objectContaining({ button: 'Confirm changes', keep: 'Keep my current tier' }),
  ],
  [
    'the own tier during the trial',
    [changeTexts(inTrial, bronze, true), priceLines(inTrial, bronze, true)],
    [undefined, { price: '$0 for 7-days', later: ['', '$20 / month'] }],
  ],
  [
    'a renewal with another tier',
    changeTexts(renewalOff, silver, false),
    expect.objectContaining({ button: 'Turn membership renewal back on' }),
  ],
  ['a tier of a member with credits only', tierLines(silver, 'silver_nodisc'), [expect.any(String)]],
])('%s', (_, texts, expected) => {
  // toEqual ignores keys whose value is undefined, so an extra undefined key in a result goes
  // unnoticed here.
  expect(texts).toEqual(expected);
});

// `before` and `now` are the records around the request, and `made` tells whether `now` shows the
// change. The tier alone doesn't decide: a Bronze member who goes from $15 to $20 has changed,
// while one who still pays $15 has not. Turning the renewal on again counts as well.
test.each([
  ['the tier is another one', member({}), member({ roamcardType: 'silver', price: 60 }), silver, true],
  ['the older price is still paid', member({ price: 15 }), member({ price: 15 }), bronze, false],
  ['the older price is gone', member({ price: 15 }), member({}), bronze, true],
  ['the renewal is on again', renewalOff, member({}), bronze, true],
  ['the renewal is still off', renewalOff, renewalOff, bronze, false],
] as const)('a change of the tier is made or not: %s', (_, before, now, plan, made) => {
  // The new record comes first and the old one last, unlike in the rows. Both have the same type,
  // so the compiler wouldn't notice a swap.
  expect(isChanged(now, plan, before)).toBe(made);
});
