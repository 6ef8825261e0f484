import {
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
  const changes = (plan: RoamcardPlan, index: number) =>
    Object.entries({ ...variants[index] })
      .filter(([name, value]) => plan[name as keyof RoamcardPlan] !== value)
      .map(([name]) => name);
  expect(plans.map(changes)).toEqual([changed, changed, changed]);
});
