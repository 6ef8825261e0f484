import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { inDollars } from '@/data/rules/money';
import type { TestGroups } from '@/data/test-groups/groups';
import { billingOf } from './plans';

interface FooterState {
  plan: RoamcardPlan;
  trial?: boolean;
  canSkip?: boolean;
  /** The page shows the price itself. */
  isSelectingTier?: boolean;
  testGroups?: TestGroups;
}

/** What the footer says above and below its button: the price in one of the two places. */
export const footerTexts = ({ plan, trial, canSkip, isSelectingTier, testGroups }: FooterState) => {
  const { annual, amount, paid } = billingOf(plan);
  if (testGroups?.appMoveBillingMobile)
    return { billing: `${trial ? '$0 today, then ' : ''}$${amount} billed ${paid}` };
  return {
    price: !isSelectingTier && {
      name: trial ? `${plan.title} free trial` : plan.title,
      amount: trial ? '$0' : inDollars(plan.price) + (annual ? '/mo' : ''),
    },
    notice: !canSkip && 'Membership is required to book',
  };
};
