/*
 * Chooses the words and offers around leaving a membership, for the manage page and the cancel
 * page. The functions keep no state and go by the membership alone: whether it is a trial, whether
 * it is yearly, which tier it has and what it costs.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import { MembershipRoamcard } from '@/data/schema/enumerations';
import { isTrial, isYearly, plansOf } from '../plans';
import { creditsExpiry } from '../terms';

/** Cheaper tiers to offer to a member who wants to leave. */
export const lowerPlans = (membership: Pick<Membership, 'period' | 'roamcardType'>) => {
  const plans = plansOf(membership);
  const own = plans.findIndex(({ type }) => type === membership.roamcardType);
  // Counts on plansOf going from cheap to dear: with the own tier at index 2, the plans at 0 and 1
  // remain, less Essential. An unknown tier has index -1, which Math.max turns into an empty list;
  // slice(0, -1) would offer all but the last.
  return plans.slice(0, Math.max(own, 0)).filter(({ type }) => type !== MembershipRoamcard.Essential);
};

export const cancelNotice = (membership: Membership) =>
  isTrial(membership)
    ? 'You will not be charged and your benefits will expire immediately upon cancellation.'
    : 'You will not be charged again and your benefits will expire at the end of the billing period.';

/** The fine print of a running membership. Links stand between its pieces. */
export const memberTerms = (membership: Membership) => {
  const yearly = isYearly(membership);
  const isEssential = membership.roamcardType === MembershipRoamcard.Essential;
  const exception =
    membership.roamcardType === MembershipRoamcard.Basic ? ', except for those on the Basic tier' : '';
  const expiry = `${creditsExpiry(yearly)} `;
  // The space belongs to the price, so a missing or zero price leaves “charged on the 1st” without
  // a gap.
  const price = membership.price ? ` $${membership.price}` : '';
  return {
    credits: isEssential
      ? expiry
      : `Membership discounts apply to all bookings${exception}. ${expiry}Availability of Spots with membership discounts may change, as Spot hosts can freely opt in or out of offering discounts. `,
    charge: `You agree to be charged${price} on the 1st of ${yearly ? 'your subscription' : 'each'} month using your primary payment method on file. You can cancel your membership at any time through your online account. If you cancel your plan, any remaining credits will expire at the end of the ${yearly ? 'current billing period' : 'month'}. You also agree to the `,
  };
};

/** What a cancellation means, line by line. */
export const cancelPolicy = (membership: Membership) => {
  // Without a tier the texts speak of hours instead of credits.
  const isOfPlan = Boolean(membership.roamcardType);
  const lines = isTrial(membership)
    ? ['Your trial will end immediately.', 'Any remaining credits will expire immediately.']
    : [
        'Your membership will remain active until the end of the billing period.',
        `If you have any ${isOfPlan ? 'credits' : 'hours'} left, you can use them until the end of this period.`,
        isOfPlan
          ? 'Any unused credits will be permanently lost at the end of this period.'
          : 'Any unused hours will be lost.',
      ];
  // A trial gets three lines in all, another membership four. The cancel page uses the lines as
  // React keys, so no two may be the same.
  return [...lines, 'Renew your membership at any time.'];
};
