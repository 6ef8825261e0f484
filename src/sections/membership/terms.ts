/*
 * Builds the sentences on credits, discounts, charges and renewal that several screens share. The
 * functions only put text together: the price and the billing words come from billingOf, the
 * credits from the plan. The wording splits by yearly or monthly billing, and in the fine print
 * also by trial or paid start. The tests compare some of these sentences word for word, so a
 * changed letter or blank can fail them.
 */
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { MembershipRoamcard } from '@/data/schema/enumerations';
import { billingOf } from './plans';

// What several screens say of a plan, word for word.

export const OTHER_SPOTS_DISCOUNT = '10% off all bookings at all other spots';

/**
 * Takes the discount ready for reading, percent sign included, such as '15%'.
 */
export const memberSpotsDiscount = (discount: string) =>
  `${discount} off all bookings at spots offering membership discounts`;

/**
 * `rollover` continues the phrase after "with a", for example '2-month rollover period for active
 * members'. The yearly sentence has no place for it and drops it.
 */
export const monthlyCredits = (plan: RoamcardPlan, rollover: string) =>
  billingOf(plan).annual
    ? `${plan.nonMonetaryCredits} credits per month, billed annually, all credits for the year granted up front`
    : `${plan.nonMonetaryCredits} credits per month, with a ${rollover}`;

/**
 * In the yearly text the first twelfth expires with the 3rd month; going on at one twelfth a
 * month, the last one expires with the 14th.
 */
export const creditsExpiry = (annual: boolean) =>
  annual
    ? 'All annual credits will be granted upon payment, with staggered expirations. 1/12 of credits will expire at end of 3rd month, 1/12 will expire at end of 4th month, and so on.'
    : 'Credits must be used in the month, but active members have an additional 2-month grace period to use the credits.';

/** The long fine print. Links stand between its pieces. */
export const longTerms = (plan: RoamcardPlan, trial: boolean) => {
  // `amount` is the charge for a whole period: yearly Bronze reads $192 here, although other
  // screens show it as $16 a month.
  const { annual, amount, unit } = billingOf(plan);
  const price = `$${amount}`;
  const expiry = creditsExpiry(annual);
  // The two texts differ in their apostrophes.
  const youWill = annual ? "you'll" : 'you’ll';
  // The trial sentence says "the same month each year" and the paid one "same month each year", so
  // there are two variables. For monthly billing they are equal.
  const everyPeriod = annual ? 'the same month each year' : 'each month';
  const everyPaidPeriod = annual ? 'same month each year' : 'each month';
  // The pieces keep their trailing blank because more text or a link follows them, and `cancel`
  // stops in mid-sentence for that reason. The Essential plan gets the expiry alone, without the
  // sentences on discounts.
  return {
    period:
      plan.type === MembershipRoamcard.Essential
        ? `${expiry} `
        : `Membership discounts apply to all bookings. ${expiry} Availability of Spots with additional membership discounts may change, as Spot hosts can freely opt in or out of offering additional discounts. `,
    charge: trial
      ? `After your trial, ${youWill} auto-enroll in our ${price}/${unit} plan. You can change or cancel anytime during your trial without being charged. You agree to be charged ${price} on the 1st of ${everyPeriod} using your primary payment method on file. `
      : `You agree to be charged ${price} on the 1st of ${everyPaidPeriod} using your primary payment method on file. `,
    cancel: `You can cancel your membership at any time through your online account. If you cancel your membership, any remaining credits will expire at the end of the ${annual ? 'current billing period' : 'month'}. You also agree to the `,
  };
};

/** The short fine print of the last step before a start. */
export const shortTerms = (plan: RoamcardPlan, trial: boolean) => {
  // For monthly Silver the parts are 60, 'month' and 'monthly', which gives "our $60/month plan
  // (billed monthly)".
  const { amount, unit, paid } = billingOf(plan);
  const price = `$${amount}/${unit}`;
  return trial
    ? `After your trial ends, you’ll automatically be enrolled in our ${price} plan (billed ${paid}). Cancel anytime during your trial to avoid being charged. Your membership will renew each ${unit} until canceled. `
    : `You’ll be charged ${price} (billed ${paid}) until canceled. Cancel anytime to avoid future charges. Mmembership discounts apply to all bookings while your membership is active. `;
};
