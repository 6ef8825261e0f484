/*
 * Checks the sums of priceSummary, first without a preview and then with one.
 */
import { priceSummary } from './priceSummary';

const HOUR = { price: 12, dogs: 1, hours: 1, extras: [] };

// Half an hour costs 12 × 0.75 = 9. The extras 0.1 and 0.2 would add up to 0.30000000000000004 in
// plain floating point, and a null price counts as nothing.
test.each([
  ['an hour', HOUR, 12],
  ['half an hour, billed as three quarters', { ...HOUR, hours: 0.5 }, 9],
  ['three dogs', { ...HOUR, dogs: 3 }, 24],
  ['extras to the cent', { ...HOUR, extras: [{ price: 0.1 }, { price: 0.2 }, { price: null }] }, 12.3],
  ['no price', { ...HOUR, price: null, extras: [{ price: 5 }] }, 0],
])('the subtotal of %s', (_, selection, subtotal) => {
  expect(priceSummary(selection).subtotal).toBe(subtotal);
});

test('adds up credits and discounts to the cent', () => {
  const preview = {
    creditsDue: 0.1,
    membershipCreditsDue: 0,
    roamcardCreditsDue: 0.2,
    discountDue: 1.1,
    roamcardServiceDiscount: 1.2,
    roamcardHostDiscount: 1,
  };
  // Discounts are 1.1 + 2.2 = 3.3, which leaves 12 − 3.3 = 8.7; credits don't lower that.
  expect(priceSummary(HOUR, preview)).toMatchObject({
    credits: 0.3,
    membershipDiscount: 2.2,
    discounts: 3.3,
    afterDiscounts: 8.7,
  });
});
