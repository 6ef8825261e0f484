/*
 * Pins the rounding to whole cents: 19.99 * 100 alone gives 1998.9999999999998, and a missing
 * amount counts as 0.
 */
import { inCents, sumOfAmounts } from './cents';

test.each([
  [12.5, 1250],
  [19.99, 1999],
  [1.1, 110],
  [4.35, 435],
  [-25.5, -2550],
  [0, 0],
  [null, 0],
])('%p dollars are %p cents', (amount, cents) => {
  expect(inCents(amount)).toBe(cents);
});

test('a sum has no trace of binary fractions', () => {
  expect(sumOfAmounts([0.1, 0.2, null, 19.99])).toBe(20.29);
});
