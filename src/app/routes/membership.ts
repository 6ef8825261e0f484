/*
 * Types the membership and Roamcard screens. `RoamcardStart` describes how the purchase was
 * entered and is accepted by the start, onboarding and confirmation routes, while the managing
 * routes need an existing `Membership`.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import type { Spot } from '@/data/operations/records';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import type { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import type { Params } from './params';

export type GuestMembershipParams = {
  MembershipAllSubscriptions: Params<{ membership?: Membership; cancelFlow?: boolean }>;
};

export type RoamcardStart = { createdFrom?: CreatedFrom; source?: CreatedFromMembership; spot?: Spot };

export type GuestRoamcardParams = {
  RoamcardStart: Params<RoamcardStart>;
  RoamcardOnboarding: Params<RoamcardStart>;
  RoamcardConfirmation: Params<
    RoamcardStart & {
      /**
       * The plan must be chosen before this route opens; the `RoamcardStart` fields stay optional,
       * so `{ selectedType }` is enough.
       */
      selectedType: RoamcardPlan;
      checkoutFreeTrial?: boolean;
      canSkip?: boolean;
      skipText?: string;
    }
  >;
  RoamcardManage: Params<{ membership: Membership }>;
  RoamcardCancelled: Params<{ membership: Membership; cancelFlow?: boolean }>;
  MembershipConfirmCancel: Params<{ membership: Membership }>;
  RoamcardSelectTier: Params<{ membership: Membership }>;
};
