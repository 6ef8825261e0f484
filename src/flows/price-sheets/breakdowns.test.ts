/*
 * Checks the breakdowns by the lines that a person would read, amounts and units included. Each
 * table pairs a record with its expected lines in order, the total after the parts. The credit
 * cases add the balances at the end, since these lie outside the parts and total.
 */
import {
  type BasePrice,
  type Breakdown,
  basePriceBreakdown,
  type Credits,
  creditsBreakdown,
  discountBreakdown,
  extrasBreakdown,
  type HostPrice,
  hostPriceBreakdown,
} from './breakdowns';

/** The sheet's lines as a person reads them. */
const texts = ({ parts, total }: Breakdown) =>
  [...parts, total].map(({ label, amount }) => `${label}: ${amount}`);

// The second dog costs half: 20 and 10 with 5 for extras make 35. Half an hour costs 75% of an
// hour, so 10 gives 7.50. With 0 hours the label reads "No limit" and the dog costs 0, which
// leaves just the extras; an amount of 1 takes the singular "credit".
test.each<[BasePrice, string[]]>([
  [
    { price: 20, dogs: 2, hours: 1, extras: 5 },
    [
      '20 x 1 Dog x 1 hour: 20 credits',
      '10 x 1 Dog x 1 hour: 10 credits',
      'Added extras: 5 credits',
      'Booking subtotal: 35 credits',
    ],
  ],
  [
    { price: 10, dogs: 1, hours: 0.5, extras: 0 },
    ['10 x 1 Dog x 30 minutes: 7.50 credits', 'Added extras: 0 credits', 'Booking subtotal: 7.50 credits'],
  ],
  // Rounded each for itself, the dogs are a cent dearer than their sum.
  [
    { price: 15, dogs: 3, hours: 0.5, extras: 0 },
    [
      '15 x 1 Dog x 30 minutes: 11.25 credits',
      '7.5 x 1 Dog x 30 minutes: 5.63 credits',
      '7.5 x 1 Dog x 30 minutes: 5.63 credits',
      'Added extras: 0 credits',
      'Booking subtotal: 22.50 credits',
    ],
  ],
  [
    { price: 15, dogs: 1, hours: 0, extras: 1 },
    ['15 x 1 Dog x No limit: 0 credits', 'Added extras: 1 credit', 'Booking subtotal: 1 credit'],
  ],
  [
    { price: 1200, dogs: 1, hours: 1, extras: 0 },
    ['1200 x 1 Dog x 1 hour: 1,200 credits', 'Added extras: 0 credits', 'Booking subtotal: 1,200 credits'],
  ],
])('a booking of %j', (record, lines) => {
  expect(texts(basePriceBreakdown(record))).toEqual(lines);
});

// Further dogs share one line at half price: for 3 dogs at $10 and 2 hours, the first brings $20
// and the other two 2 x $5 x 2 = $20. A single dog gets no second line.
test.each<[HostPrice, string[]]>([
  [
    { price: 10, dogs: 3, hours: 2 },
    ['$10 x 1 Dog x 2 hours: $20', '$5 x 2 Dogs x 2 hours: $20', 'Total base price: $40'],
  ],
  [
    { price: 15, dogs: 2, hours: 0.5 },
    ['$15 x 1 Dog x 30 minutes: $11.25', '$7.5 x 1 Dog x 30 minutes: $5.63', 'Total base price: $16.88'],
  ],
  [{ price: 10, dogs: 1, hours: 2 }, ['$10 x 1 Dog x 2 hours: $20', 'Total base price: $20']],
])('a reservation of %j', (record, lines) => {
  expect(texts(hostPriceBreakdown(record))).toEqual(lines);
});

/**
 * Balance labels, kept apart from those of the credits applied, which start with "General" and
 * "Membership".
 */
const GENERAL = 'Current general credit balance';
const MEMBERSHIP = 'Current membership credit balance';

// Membership credits go first: of a price of 30 they cover 10, and general ones the remaining 20.
// With 5 in the general balance and 10 already booked, 15 can be applied though the balance line
// still reads 5. The total comes from `creditsValue` alone, so it can be 7.50 where the price is
// 0, or 0 where the value is absent.
test.each<[Credits, string[]]>([
  [
    { totalPrice: 30, roamcardCredits: 40, credits: 10, creditsValue: 30, remainingRoamcardedCredits: 40 },
    [
      'Membership credit: 30 credits',
      'Total credits: 30 credits',
      `${GENERAL}: 10 credits`,
      `${MEMBERSHIP}: 40 credits`,
    ],
  ],
  [
    { totalPrice: 30, roamcardCredits: 10, credits: 50, creditsValue: 30 },
    [
      'General credit: 20 credits',
      'Membership credit: 10 credits',
      'Total credits: 30 credits',
      `${GENERAL}: 50 credits`,
      `${MEMBERSHIP}: 0 credits`,
    ],
  ],
  [
    { totalPrice: 0, roamcardCredits: 10, credits: null, creditsValue: 7.5 },
    ['Membership credit: 0 credits', 'Total credits: 7.50 credits', `${MEMBERSHIP}: 0 credits`],
  ],
  [
    { totalPrice: 30, credits: 5, bookedCredits: 10, creditsValue: 15 },
    [
      'General credit: 15 credits',
      'Membership credit: 0 credits',
      'Total credits: 15 credits',
      `${GENERAL}: 5 credits`,
      `${MEMBERSHIP}: 0 credits`,
    ],
  ],
  // A little more than 0.3, but no line for the rest.
  [
    { totalPrice: 0.1 + 0.2, roamcardCredits: 0.3, credits: 5 },
    [
      'Membership credit: 0.30 credits',
      'Total credits: 0 credits',
      `${GENERAL}: 5 credits`,
      `${MEMBERSHIP}: 0 credits`,
    ],
  ],
])('credits of %j', (record, lines) => {
  // `texts` reads just parts and total, so the balances are taken out and turned into text
  // separately.
  const { balances, ...breakdown } = creditsBreakdown(record);
  const balanceTexts = balances.map(({ label, amount }) => `${label}: ${amount}`);
  expect([...texts(breakdown), ...balanceTexts]).toEqual(lines);
});

test('discounts are those of the membership and the general ones', () => {
  // The general part is what the membership leaves of the total: 12 - 5 = 7.
  expect(texts(discountBreakdown({ totalDiscount: 12, roamcardDiscount: 5 }))).toEqual([
    'General discount: 7 credits',
    'Membership discount: 5 credits',
    'Total discounts: 12 credits',
  ]);
});

test('extras are listed in dollars and cents, also one without a price', () => {
  // A null price must still give a line, at $0.00.
  const extras = [
    { id: '1', title: 'Pool', price: 12.5 },
    { id: '2', title: 'Towels', price: null },
  ];
  expect(texts(extrasBreakdown({ extras, totalExtras: 12.5 }))).toEqual([
    'Pool: $12.50',
    'Towels: $0.00',
    'Total extras: $12.50',
  ]);
});
