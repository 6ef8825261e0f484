/*
 * Fixes how amounts are rounded, summed, written and priced, mostly with values whose binary
 * fractions would show in a careless sum.
 */
import {
  avgPricePerDog,
  calcCreditsDiscount,
  currencyFormat,
  inCents,
  sumOfAmounts,
  totalBasePrice,
} from './money';

test.each([
  [12.5, 1250],
  [19.99, 1999],
  [1.1, 110],
  [4.35, 435],
  [-25.5, -2550],
  [0, 0],
  [null, 0],
])('%p dollars are %p cents', (amount, cents) => {
  // 4.35 * 100 falls just below 435 in binary, so cutting instead of rounding would lose a cent.
  expect(inCents(amount)).toBe(cents);
});

test('a sum has no trace of binary fractions', () => {
  // Adds 10 + 20 + 0 + 1999 cents and divides once at the end.
  expect(sumOfAmounts([0.1, 0.2, null, 19.99])).toBe(20.29);
});

test.each([
  [[12.5], '$12.50'],
  [[12], '$12'],
  [[12, 2, true], '$12.00'],
  [[2500], '$2,500'],
  [[null], '$0'],
  [[NaN], '$0'],
  [[-12.5], '-$12.50'],
  [[1, 2, false, true], '1 credit'],
  [[1.5, 2, false, true], '1.50 credits'],
  [[2500, 2, false, true], '2,500 credits'],
] as [Parameters<typeof currencyFormat>, string][])('%j is %s', (amount, text) => {
  expect(currencyFormat(...amount)).toBe(text);
});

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
  // Two dogs at 15 for half an hour cost 0.75 * 15 * 1.5 = 16.875, hence "16.88". A null price
  // returns before the extras are added.
  expect(totalBasePrice(...visit)).toBe(price);
});

test('the price of a dog is their average', () => {
  // Two dogs cost 10 + 5, so 7.50 each; without a price the result is the number 0, not a text.
  expect([avgPricePerDog(10, 2), avgPricePerDog(10, 1), avgPricePerDog(0, 1)]).toEqual(['7.50', '10.00', 0]);
});

test('credits are added where there are any', () => {
  expect([calcCreditsDiscount(5, { amount: 3 }), calcCreditsDiscount(5, null)]).toEqual([8, 5]);
});
