/*
 * Writes the sign-up's texts from one `Offer`, with no state and no calls to a server. `billingOf`
 * first tells whether the plan is paid by the year or by the month; then the trial and the test
 * groups choose the wording. `appKestrowMobile` selects the panel form with its shorter list, and
 * `appFortyCreditMaxMobile` turns 10 free credits into 40. Without test groups the texts are those
 * for 10 credits and no panel.
 */
import { currencyFormat } from '@/data/rules/money';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import type { TestGroups } from '@/data/test-groups/groups';
import { capitalizeFirstLetter } from '@/ui/text/capitals';
import { billingOf } from '../plans';
import { creditsExpiry, memberSpotsDiscount, monthlyCredits, OTHER_SPOTS_DISCOUNT } from '../terms';

/** What the sign-up's texts depend on. */
export interface Offer {
  plan: RoamcardPlan;
  /** The membership begins with the free trial. */
  trial: boolean;
  testGroups?: TestGroups;
}

/** At the top of the page. `benefits` are there for the test group that sees them on a panel. */
export const headerTexts = ({ plan, trial, testGroups }: Offer) => {
  const forty = testGroups?.appFortyCreditMaxMobile;
  const { paid } = billingOf(plan);
  if (testGroups?.appKestrowMobile) {
    const gift = forty
      ? 'Up to 40 free credits for your first booking'
      : '10 free credits with 7-day free trial';
    // The title follows the trial and the group: 40 or 10 free credits with a trial, a plain
    // invitation without one. `gift` is undefined then, so no free credits are promised to a guest
    // who pays at once.
    return {
      title: trial ? `Get ${forty ? 40 : 10} FREE credits` : 'Become a member',
      benefits: ['Private access to 32,000+ spots', 'Flexibility to book when you want', 'Cancel anytime'],
      gift: trial ? gift : undefined,
    };
  }
  if (trial) {
    return {
      title: forty ? 'Get 40 FREE credits for your first booking' : 'Get 10 FREE credits!',
      line: `With a 7-day free trial. Cancel anytime. Post-trial, buy credit ${paid} for discounts.`,
    };
  }
  return {
    title: 'Become a member',
    line: `Get discounts on all bookings at all spots by buying ${paid} credits`,
  };
};

const pitchOf = (plan: RoamcardPlan) => {
  // Comes before the look at the tier, so a yearly plan gets this line whatever its type.
  if (billingOf(plan).annual) return 'Best value for visits throughout the year';
  // Matches the start of the type, so variants with a suffix after "silver" count too. Every other
  // monthly tier gets the second text.
  return plan.type.startsWith('silver')
    ? 'Maximize savings for frequent visits'
    : 'Most flexible plan for occasional visits';
};

export const benefitLines = ({ plan, trial, testGroups }: Offer) => {
  if (testGroups?.appKestrowMobile) {
    // This group gets exactly two lines, whether or not there is a trial, as its free credits are
    // told in the header.
    return [monthlyCredits(plan, '2-month rollover period for active subscribers'), pitchOf(plan)];
  }
  const gift = testGroups?.appFortyCreditMaxMobile
    ? 'Get up to 40 FREE credits toward your first booking'
    : 'Get 10 FREE credits';
  const credits = trial
    ? [
        `Free trial: ${gift}, cancel anytime`,
        `Then, ${monthlyCredits(plan, '2-month rollover period for active members')}`,
      ]
    : [`Includes ${monthlyCredits(plan, '2-mo rollover period for active members')}`];
  const { discount } = billingOf(plan);
  // A plan without a discount leaves out both discount lines, so the list has one to four lines: a
  // trial with a discount gives 2 + 2, a paid start without one just 1.
  return discount ? [...credits, memberSpotsDiscount(discount), OTHER_SPOTS_DISCOUNT] : credits;
};

const discountSteps = (discount: string, testGroups?: TestGroups) =>
  testGroups?.appKestrowMobile
    ? [
        `${memberSpotsDiscount(discount)}, ${OTHER_SPOTS_DISCOUNT}`,
        'Pay as you go once credits are used—discounts still apply at all spots.',
      ]
    : [
        `Save 10% - ${discount} off all booking`,
        'Discounts apply at all spots, even if you have run out of credits',
      ];

/** A title and numbered steps. */
export const howItWorks = ({ plan, trial, testGroups }: Offer) => {
  const { annual, amount, credits, discount } = billingOf(plan);
  const gift = testGroups?.appFortyCreditMaxMobile ? 'up to 40 free credits' : '10 free credits';
  // Begins in lower case because it ends a sentence in the trial's steps; standing alone, it gets
  // its capital below.
  const purchase = annual
    ? `pay $${amount} to buy ${credits} credits to spend each year`
    : `buy ${credits} credits to spend each month`;
  const start = trial
    ? [
        `Charged $0 today, get ${gift}. Cancel trial at any time.`,
        `${annual ? 'Annual' : 'Monthly'}: At end of trial, ${purchase}`,
      ]
    : [capitalizeFirstLetter(purchase)];
  const expiry = annual
    ? creditsExpiry(annual)
    : "If you don't spend credits in month, you have a two month grace period to use them before they expire";
  // The discount adds two steps or none. A trial with a discount has 2 + 2 + 1 = 5 steps, a paid
  // start without one 1 + 0 + 1 = 2.
  const steps = [...start, ...(discount ? discountSteps(discount, testGroups) : []), expiry];
  // Numbers are added after the list is complete, so steps left out leave no gap.
  return {
    title: `How ${plan.title} ${trial ? 'free trial' : 'Membership'} works`,
    steps: steps.map((step, index) => `${index + 1}. ${step}`),
  };
};

/** The sheet before the start: what is paid now, and what later. */
export const priceTexts = ({ plan, trial }: Offer) => {
  const { annual, amount, unit } = billingOf(plan);
  const everyPeriod = annual
    ? 'on the 1st of the same month each year'
    : 'on the 1st of each month on a recurring basis';
  // For a yearly plan `price` is the monthly rate and `total` the whole year: with a `price` of 10
  // and an `annualPrice` of 120, the sheet shows 10 with "/mo" and a total of 120. In a trial both
  // are 0, and the later amount is named in the note. Each note ends with a space, since the sheet
  // puts its link to the terms right after it.
  return {
    name: trial ? '7-day free trial' : 'Membership',
    price: trial ? currencyFormat(0) : currencyFormat(plan.price) + (annual ? '/mo' : ''),
    totalName: `Total to be charged ${trial ? 'now' : 'today'}`,
    total: currencyFormat(trial ? 0 : amount),
    button: trial ? 'Start 7-day free trial' : 'Become a member',
    note: trial
      ? `After your trial, you’ll auto-enroll in our $${amount}/${unit} plan. You can change or cancel anytime during your trial without being charged. `
      : `You will be charged this amount today, and then again ${everyPeriod} until you cancel. You can cancel your membership at any time through your account. `,
  };
};
