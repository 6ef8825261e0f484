import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { MembershipRoamcard } from '@/data/schema/enumerations';
import type { TestGroups } from '@/data/test-groups/groups';
import type { ColorName } from '@/ui/styles/colors';
import { billingOf } from './plans';

interface Band {
  text: string;
  color: ColorName;
}

const badgeOf = (plan: RoamcardPlan, green: ColorName): Band => {
  if (plan.type === MembershipRoamcard.Essential)
    return { text: billingOf(plan).annual ? 'Better rate' : 'Best balance', color: green };
  return plan.discount
    ? { text: `Up to ${plan.discount} off`, color: green }
    : { text: 'Limited offer', color: '#F01C63' };
};

/** Where a card tells what its plan is worth: on a band at its top or bottom, or as a line of its texts. */
export const cardBadges = (
  plan: RoamcardPlan,
  selected: boolean,
  testGroups?: TestGroups,
): { top?: Band | false; line?: string; bottom?: Band } => {
  const badge = badgeOf(plan, selected ? 'primaryGreen500' : 'primaryGreen300');
  if (testGroups?.appBestValueMobile) {
    return { line: badge.text, top: plan.best && { text: 'Best value', color: 'primaryGreen500' } };
  }
  return testGroups?.appKestrowMobile ? { top: badge } : { bottom: badge };
};
