/*
 * Turns the amounts stored on a visit into labelled text lines: parts that make up the price,
 * reductions with a minus sign, and the total. Nothing is added up across these groups; the total
 * is the stored totalDue, so the lines explain it and don't determine it.
 */
import { currencyFormat, inCredits, sumOfAmounts } from '@/data/rules/money';
import { dogLines, type PriceLine } from '@/flows/price-sheets/breakdowns';
import type { Visit } from '@/sections/booking/visit';

type Paid = Pick<
  Visit,
  | 'quantity'
  | 'price'
  | 'length'
  | 'extras'
  | 'creditsDue'
  | 'roamcardCreditsDue'
  | 'discountDue'
  | 'roamcardDiscount'
  | 'totalDue'
>;

/** The stored amounts of a visit as they are: lines in credits, and in dollars what was charged. */
export const paymentBreakdown = (visit: Paid) => {
  const { price, quantity, length } = visit;
  const extras = sumOfAmounts((visit.extras ?? []).map((extra) => extra.price));
  // Null, undefined and 0 give an empty list, so spreading it adds no line; 5 gives one line with
  // "-" before inCredits(5).
  const taken = (label: string, amount: number | null | undefined): PriceLine[] =>
    amount ? [{ label, amount: `-${inCredits(amount)}` }] : [];
  return {
    parts: [
      ...dogLines({ price: price ?? 0, dogs: quantity ?? 0, hours: length }, 'dog'),
      ...(extras ? [{ label: 'Added extras', amount: inCredits(extras) }] : []),
    ],
    reductions: [
      ...taken('General credits', visit.creditsDue),
      ...taken('Membership credit', visit.roamcardCreditsDue),
      ...taken('General discount', visit.discountDue),
      ...taken('Membership discount', visit.roamcardDiscount),
    ],
    total: { label: 'Total charged', amount: currencyFormat(visit.totalDue) },
  };
};
