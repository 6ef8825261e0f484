import type { Membership } from '@/data/operations/memberships/memberships';
import {
  allAnnualRoamcardes,
  allMonthlyRoamcardes,
  type RoamcardPlan,
} from '@/data/rules/memberships/membershipPlans';
import { MembershipRoamcard, MembershipStatus, SubscriptionPeriod } from '@/data/schema/enumerations';

/** How a plan is paid, and what one payment gives. Two tiers have no discount. */
export const billingOf = (plan: RoamcardPlan) =>
  plan.annualPrice
    ? {
        annual: true,
        amount: plan.annualPrice,
        unit: 'year',
        paid: 'annually',
        credits: plan.nonMonetaryCreditsAnnual ?? 0,
        discount: plan.nonDiscountPercent,
      }
    : {
        annual: false,
        amount: plan.price,
        unit: 'month',
        paid: 'monthly',
        credits: plan.nonMonetaryCredits,
        discount: plan.discount,
      };

type MembershipState = Pick<Membership, 'active' | 'status'>;

export const isYearly = ({ period }: Pick<Membership, 'period'>) => period === SubscriptionPeriod.Yearly;

export const isTrial = ({ status }: Pick<Membership, 'status'>) => status === MembershipStatus.FreeTrial;

/** It ends with the time that is paid for, or has ended. */
export const isRenewalOff = ({ active, status }: MembershipState) =>
  !active || status === MembershipStatus.AboutToCancel;

/** All tiers as this member may pay for them. */
export const plansOf = (membership: Pick<Membership, 'period'>) =>
  isYearly(membership) ? allAnnualRoamcardes : allMonthlyRoamcardes;

/** The member's own plan; none for one that the app doesn't know. */
export const planOf = (membership: Pick<Membership, 'period' | 'roamcardType'>) =>
  plansOf(membership).find(({ type }) => type === membership.roamcardType);

/** A plan's full name, by which the server starts it. */
export const planId = ({ type }: Pick<RoamcardPlan, 'type'>) =>
  type === MembershipRoamcard.Essential ? type : (`${type}_new` as MembershipRoamcard);

export const hasLiveStatus = ({ status }: Pick<Membership, 'status'>) =>
  status === MembershipStatus.Active || status === MembershipStatus.FreeTrial;

/** In force and renewed by itself: the only state in which a membership shows its price. */
export const isLive = (membership: MembershipState) =>
  Boolean(membership.active) && hasLiveStatus(membership);
