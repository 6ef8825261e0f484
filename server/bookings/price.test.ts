/*
 * Runs priceOf through a table of cases. Each row names only how it differs from a plain booking
 * and from no reductions, and the price fields it checks; toMatchObject ignores the others.
 */
import { type Booking, priceOf, type Reductions } from './price';

/**
 * One dog for one hour at 20 dollars, so a row that changes nothing costs 20.
 */
const booking: Booking = { price: 20, quantity: 1, length: 1, extras: [] };
const nothingOff: Reductions = {
  code: 0,
  plan: null,
  hostOffersMembers: false,
  membershipCredits: 0,
  credits: 0,
};

// The half hour row shows the rounding: 1500 cents times 0.75 times 1.5 is 1687.5, which becomes
// 16.88. In the last row 5 off leaves 15, membership credits take 11, and only 4 of the other 50
// credits are used.
test.each<[string, Partial<Booking>, Partial<Reductions>, Partial<ReturnType<typeof priceOf>>]>([
  ['an hour with one dog', {}, {}, { totalDue: 20 }],
  ['half price for each dog after the first', { quantity: 3, length: 2 }, {}, { totalDue: 80 }],
  ['three quarters for half an hour', { price: 15, quantity: 2, length: 0.5 }, {}, { totalDue: 16.88 }],
  ['extras once', { length: 2, extras: [{ price: 4.5 }, { price: 3 }] }, {}, { totalDue: 47.5 }],
  ['a promo code, down to nothing', {}, { code: 25 }, { discountDue: 20, totalDue: 0 }],
  [
    'both parts of a member’s discount',
    {},
    { plan: 'silver_new', hostOffersMembers: true },
    { roamcardServiceDiscount: 2, roamcardHostDiscount: 2, totalDue: 16 },
  ],
  [
    'only the marketplace’s part where the host offers none',
    {},
    { plan: 'gold' },
    { roamcardServiceDiscount: 2, roamcardHostDiscount: 0, totalDue: 18 },
  ],
  ['no discount for the small plans', {}, { plan: 'essential', hostOffersMembers: true }, { totalDue: 20 }],
  [
    'no discount for plans of credits alone',
    {},
    { plan: 'gold_nodisc', hostOffersMembers: true },
    { totalDue: 20 },
  ],
  [
    'membership credits before others, on what the discounts leave',
    {},
    { code: 5, membershipCredits: 11, credits: 50 },
    { discountDue: 5, roamcardCreditsDue: 11, creditsDue: 4, totalDue: 0 },
  ],
])('a visit costs %s', (_, visit, reductions, price) => {
  expect(priceOf({ ...booking, ...visit }, { ...nothingOff, ...reductions })).toMatchObject(price);
});
