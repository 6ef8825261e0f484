import {
  type RoamcardPlan,
  roamcardAnnualTypes,
  roamcardTypes,
} from '@/data/rules/memberships/membershipPlans';

const [annualBronze] = roamcardAnnualTypes as [RoamcardPlan];
const [bronze, silver] = roamcardTypes as [RoamcardPlan, RoamcardPlan];

/** The plans that a new member chooses from. */
export const OFFERS = [annualBronze, bronze, silver];
export const FIRST_CHOICE = silver;
