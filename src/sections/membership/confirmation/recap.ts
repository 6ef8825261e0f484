/*
 * Words the chosen plan as a title and a list of lines, one list for a trial and one for a paid
 * start.
 */
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { billingOf } from '../plans';

/** What the guest is about to start, in a title and a few lines. */
export const recap = (plan: RoamcardPlan, trial: boolean, fortyCredits: boolean) => {
  // With a price of 20 and an annual amount of 240, the first paid line begins '$20/mo ($240/yr)';
  // a monthly plan leaves out the brackets.
  const { annual, amount, paid, credits, discount } = billingOf(plan);
  const yearly = annual ? ` ($${amount}/yr)` : '';
  // An array, so that spreading it adds one line or none. A discount of '20%' reads 'Save 10-20%
  // on all reservations'.
  const saving = discount ? [`Save 10-${discount} on all reservations`] : [];
  return {
    title: `Here’s a quick recap of your ${plan.title} ${annual ? 'annual' : 'monthly'} ${trial ? 'free trial' : 'membership'}:`,
    lines: trial
      ? [
          '$0 today — 7 days free with trial',
          `${fortyCredits ? 40 : 10} FREE credits for your first reservation`,
          `In 7 days, you’ll buy ${credits} credits for ongoing reservations`,
          ...saving,
          'Change or cancel anytime',
        ]
      : [
          `$${plan.price}/mo${yearly} - billed ${paid}`,
          'Instant access to book private spots',
          `${credits} credits included for ongoing reservations`,
          ...saving,
          '100% private bookings — no strangers, no stress',
          'Change or cancel anytime',
        ],
  };
};
