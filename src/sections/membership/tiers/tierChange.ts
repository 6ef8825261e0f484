/*
 * Works out what another tier means for a member's billing and words it for the sheet. Everything
 * rests on comparing the member's present price with the amount that `billingOf` gives for a plan,
 * so the same plan can be an upgrade for one member and a downgrade for another. That comparison
 * picks the button, the consent text and the price lines. After the change is sent, `isChanged`
 * compares the membership before and after to tell whether it took effect.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import { type RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { currencyFormat } from '@/data/rules/money';
import { MembershipRoamcard } from '@/data/schema/enumerations';
import { memberSpotsDiscount, monthlyCredits, OTHER_SPOTS_DISCOUNT } from '../terms';
import { billingOf, isRenewalOff, plansOf } from '../plans';

export enum TierChange {
  Same,
  Upgrade,
  Downgrade,
}

/** The tiers to choose from. Two of them are only for whom they concern already, one of these also for a test group. */
export const offeredPlans = (
  membership: Pick<Membership, 'period'>,
  tier: string | null | undefined,
  basicOption: boolean,
) =>
  plansOf(membership).filter(({ type }) => {
    // Someone who holds this tier still sees it among the choices; for everybody else it is left
    // out.
    if (type === MembershipRoamcard.Essential) return tier === type;
    if (type === MembershipRoamcard.Basic) return basicOption || tier === type;
    return true;
  });

type Member = Pick<Membership, 'active' | 'status' | 'price'>;

export const tierChange = (membership: Member, plan: RoamcardPlan) => {
  const { amount } = billingOf(plan);
  const { price } = membership;
  // With the renewal off no plan counts as a change, even at another price. Callers that must tell
  // this case apart have to ask `isRenewalOff` themselves, before they come here.
  if (isRenewalOff(membership) || amount === price) return TierChange.Same;
  // A missing price counts as 0, so a plan that costs something is then an upgrade. From a price
  // of 20, an amount of 12 is a downgrade and 30 an upgrade.
  return amount < (price ?? 0) ? TierChange.Downgrade : TierChange.Upgrade;
};

type Tier = Pick<Membership, 'active' | 'status' | 'price' | 'roamcardType'>;

/** Whether a membership has become what a change to that plan makes of it; only its price may be new. */
export const isChanged = (now: Tier, { type }: RoamcardPlan, before: Tier) => {
  const isAsAsked = (one: Tier) => one.roamcardType === type && !isRenewalOff(one);
  // If the membership had this type with renewal on before, only another price proves a change: 20
  // before and 20 now is false, 20 before and 25 now is true. Coming from another type or from a
  // renewal that was off, the type with its renewal on is enough.
  return isAsAsked(now) && !(isAsAsked(before) && now.price === before.price);
};

const PAY_LATER =
  'agree to be charged today and then on the 1st of each billing period starting from the next period.';

const LEADS = {
  [TierChange.Upgrade]: {
    paid: 'By selecting “Upgrade my membership” you agree to be charged today for the full-month difference between tiers, and then charged the full price of the new tier on the 1st of each billing period.',
    trial: `By selecting ”Upgrade my membership” you ${PAY_LATER}`,
  },
  [TierChange.Downgrade]: {
    paid: 'By selecting “Confirm changes,” you agree to be charged the new price of the new tier on the 1st of each billing period beginning next period. Any credits left this period will be retained.',
    trial: `By selecting ”Confirm changes,” you ${PAY_LATER}`,
  },
};

/**
 * The consent texts above quote these labels word for word, so change both together.
 */
const BUTTONS = {
  [TierChange.Upgrade]: 'Upgrade my membership',
  [TierChange.Downgrade]: 'Confirm changes',
};

/** What the sheet says of a change: none for the tier that the member has, which leaves nothing to send. */
export const changeTexts = (membership: Member, plan: RoamcardPlan, trial: boolean) => {
  // Has to come first: `tierChange` answers `Same` for a renewal that is off, and the sheet would
  // get no button to turn it on.
  if (isRenewalOff(membership)) {
    return {
      button: 'Turn membership renewal back on',
      renewal:
        'By turning renewal back on, you agree to resume billing at the applicable rate. If upgrading, you’ll be charged today for the full-month difference between tiers. Regular billing resumes on the 1st of your next billing period. You can cancel renewal at any time.',
    };
  }
  const change = tierChange(membership, plan);
  // `LEADS` and `BUTTONS` have no entry for `Same`, so it must not get past here.
  if (change === TierChange.Same) return undefined;
  return {
    button: BUTTONS[change],
    keep: change === TierChange.Downgrade ? 'Keep my current tier' : undefined,
    lead: LEADS[change][trial ? 'trial' : 'paid'],
  };
};

/** The price of the chosen tier; during a trial also when it begins. */
export const priceLines = (membership: Member, plan: RoamcardPlan, trial: boolean) => {
  const { annual, amount, unit } = billingOf(plan);
  const monthly = `($${plan.price}/mo, billed annually)`;
  if (trial && tierChange(membership, plan) === TierChange.Same) {
    return annual
      ? { price: '$0 for 7-days', later: [`$${amount}`, ` ${monthly}`] }
      : { price: '$0 for 7-days', later: ['', `$${amount} / month`] };
  }
  return {
    price: `${currencyFormat(amount)} / ${unit}`,
    notes: [annual && monthly, trial && '*Trial credits do not roll over'].filter((note) => note !== false),
  };
};

/** What a tier includes for this member. */
export const tierLines = (plan: RoamcardPlan, roamcardTypeFull?: string | null) => {
  const credits = `Includes ${monthlyCredits(plan, '2-mo rollover period for active subscribers')}`;
  const { discount } = billingOf(plan);
  // A missing full type leaves this undefined, and the discount lines stay. Without a discount on
  // the plan only the credits remain.
  const isCreditsOnly = roamcardTypeFull?.includes('disc');
  return discount && !isCreditsOnly
    ? [credits, memberSpotsDiscount(discount), OTHER_SPOTS_DISCOUNT]
    : [credits];
};
