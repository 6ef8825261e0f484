/*
 * Checks visit prices, membership discounts and credits, comparing prices as text so that a lost
 * half cent or a missing ".00" shows.
 */
import { MembershipRoamcard } from '@/data/schema/enumerations';
import { avgPricePerDog, calcCreditsDiscount, calcRoamcardDiscount, totalBasePrice } from './prices';

test.each([
  // price, dogs, hours, extras, with cents
  [[10, 1, 1], '10'],
  [[10, 2, 1], '15'],
  [[10, 1, 0.5], '7.50'],
  [[10, 1, 1.5], '15'],
  [[10, 3, 2], '40'],
  [[10, 1, 1, 5], '15'],
  [[10, 1, 1, 0, 2], '10.00'],
  // Half a cent goes up, also where binary fractions fall short of it.
  [[15, 2, 0.5], '16.88'],
  [[0.67, 2, 1], '1.01'],
  [[1.1, 3, 5], '11'],
  [[null, 1, 1, 5], '0.00'],
] as [Parameters<typeof totalBasePrice>, string][])('%j costs %s', (visit, price) => {
  // Half an hour at 15 with two dogs is 0.75 * 15 * 1.5 = 16.875, which goes up to 16.88. Without
  // a price the extras are dropped as well.
  expect(totalBasePrice(...visit)).toBe(price);
});

test('the price of a dog is their average', () => {
  expect([avgPricePerDog(10, 2), avgPricePerDog(10, 1), avgPricePerDog(0, 1)]).toEqual(['7.50', '10.00', 0]);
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
    // The base is 10 * 1.5 hours * 2 for three dogs, plus 10 of extras: 40. A tenth of it comes
    // off for Silver without membership, and two tenths for a member.
    expect(calcRoamcardDiscount(10, 3, 1.5, plan, isMember, 10, variant)).toBeCloseTo(discount);
  },
);

test('credits are added where there are any', () => {
  expect([calcCreditsDiscount(5, { amount: 3 }), calcCreditsDiscount(5, null)]).toEqual([8, 5]);
});
