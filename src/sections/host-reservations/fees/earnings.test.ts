/*
 * Checks the sums and captions of the earnings screen with plain values, without rendering
 * anything.
 */
import { bookingTotals, fennockFee, stripeFee, tierCaption, totalFee } from './earnings';

// The first row tells the two ways of rounding apart: 2.004 and 3.004 become 2 and 3, hence 5,
// whereas their raw sum 5.008 would round to 5.01.
test.each([
  [2.004, 3.004, [2, 3, 5]],
  [12.3456, 0.004, [12.35, 0, 12.35]],
  [null, undefined, [0, 0, 0]],
])('fees of %s and %s are rounded before they are added', (fennock, stripe, shown) => {
  const fees = { fennockFee: fennock, stripeFee: stripe };
  expect([fennockFee(fees), stripeFee(fees), totalFee(fees)]).toEqual(shown);
});

// The base price isn't a plain product: 10 for 3 dogs and 2 hours gives 40.00, not 60.
test.each([
  [{ price: 20, quantity: 1, length: 0.5 }, '15.00', 15],
  [{ price: 10, quantity: 3, length: 2, extras: [{ id: '1', price: 4.5 }] }, '40.00', 44.5],
  [{ price: 600, quantity: 1, length: 2, extras: null }, '1200.00', 1200],
  [{}, '0.00', 0],
])('%j costs %s, with its extras %s', (booking, basePrice, totalBooking) =>
  expect(bookingTotals({ id: '1', ...booking })).toMatchObject({
    basePrice,
    totalBooking,
    totalDiscounts: 0,
  }),
);

// The part after the underscore is dropped, so gold_new finds the rate of gold.
test.each([
  ['bronze', 'Roamcard Bronze - 5%'],
  ['gold_new', 'Roamcard Gold - 15%'],
  ['essential', 'Roamcard Essential'],
  [null, 'Roamcard'],
])('the plan %s reads "%s"', (plan, caption) => expect(tierCaption(plan)).toBe(caption));
