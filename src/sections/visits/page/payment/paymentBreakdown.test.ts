/*
 * Checks the payment lines as a guest would read them. Each case pairs a visit with its expected
 * texts, and the helper flattens the breakdown into one list, so wording, amounts and order are
 * tested together.
 */
import { paymentBreakdown } from './paymentBreakdown';

const linesOf = (visit: Parameters<typeof paymentBreakdown>[0]) => {
  const { parts, reductions, total } = paymentBreakdown(visit);
  return [...parts, ...reductions, total].map(({ label, amount }) => `${label}: ${amount}`);
};

/**
 * The id is made from the price, so extras within one case need different prices to stay distinct.
 */
const extra = (price: number) => ({ id: String(price), price });

// A discount of 0 must give no line, and missing amounts must not break the total.
test.each([
  [
    { price: 20, quantity: 2, length: 0.5, totalDue: 22.5 },
    ['20 x 1 dog x 30 minutes: 15 credits', '10 x 1 dog x 30 minutes: 7.50 credits', 'Total charged: $22.50'],
  ],
  [
    { price: 20, quantity: 3, length: 1, totalDue: 0, creditsDue: 1, roamcardCreditsDue: 30, discountDue: 0 },
    [
      '20 x 1 dog x 1 hour: 20 credits',
      '10 x 1 dog x 1 hour: 10 credits',
      '10 x 1 dog x 1 hour: 10 credits',
      'General credits: -1 credit',
      'Membership credit: -30 credits',
      'Total charged: $0',
    ],
  ],
  [
    // Binary fractions add up to a trace less than 6.
    {
      length: 1,
      extras: [extra(1.1), extra(2.2), extra(2.7)],
      discountDue: 2.5,
      roamcardDiscount: 3,
    },
    [
      'Added extras: 6 credits',
      'General discount: -2.50 credits',
      'Membership discount: -3 credits',
      'Total charged: $0',
    ],
  ],
])('%j is explained', (visit, lines) => {
  expect(linesOf(visit)).toEqual(lines);
});
