/*
 * Guards the credit-only plans against drifting from the plans they copy, and works through the
 * membership discount case by case.
 */
import { MembershipRoamcard } from '@/data/schema/enumerations';
import {
  calcRoamcardDiscount,
  type RoamcardPlan,
  roamcardAnnualTypes,
  roamcardAnnualTypesCreditOnly,
  roamcardTypes,
  roamcardTypesCreditOnly,
} from './membershipPlans';

test.each([
  ['monthly', roamcardTypes, roamcardTypesCreditOnly, ['discount', 'nonMonetaryCredits']],
  [
    'annual',
    roamcardAnnualTypes,
    roamcardAnnualTypesCreditOnly,
    ['discount', 'nonMonetaryCredits', 'nonMonetaryCreditsAnnual'],
  ],
])('credit-only %s plans differ in their credits and label alone', (_, plans, variants, changed) => {
  // Variants are paired with plans by index, so both lists must keep the same order of tiers.
  const changes = (plan: RoamcardPlan, index: number) =>
    Object.entries({ ...variants[index] })
      .filter(([name, value]) => plan[name as keyof RoamcardPlan] !== value)
      .map(([name]) => name);
  expect(plans.map(changes)).toEqual([changed, changed, changed]);
});

test.each([
  [MembershipRoamcard.Silver, true, '', 8],
  [MembershipRoamcard.Silver, false, '', 4],
  [MembershipRoamcard.Essential, true, '', 0],
  [MembershipRoamcard.Basic, true, '', 0],
  [MembershipRoamcard.Silver, true, 'no_disc', 0],
  [null, true, '', 0],
])(
  'a %s membership (member: %s, variant "%s") takes %d of 40 dollars',
  (plan, isMember, variant, discount) => {
    // The base is 10 * 1.5 hours * 2 for three dogs, plus 10 of extras: 40. A Silver member gets
    // 0.1 + 0.1 of it, others 0.1.
    expect(calcRoamcardDiscount(10, 3, 1.5, plan, isMember, 10, variant)).toBeCloseTo(discount);
  },
);
