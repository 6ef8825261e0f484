/*
 * Builds the price lines of a visit with one line per dog, then the extras, the reductions and the
 * stored total. The dog lines are worked out again from price and length, while the total is taken
 * from totalDue as it stands and isn't compared with them.
 */
import { sumOfAmounts } from '@/data/rules/cents';
import { currencyFormat, inCredits, visitLengthTextFormat } from '@/data/rules/formats';
import { totalBasePrice } from '@/data/rules/bookings/prices';
import type { PriceLine } from '@/flows/price-sheets/breakdowns';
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
  const price = visit.price ?? 0;
  const dogLine = (dogPrice: number): PriceLine => ({
    label: `${dogPrice} x 1 dog x ${visitLengthTextFormat(visit.length)}`,
    amount: inCredits(Number(totalBasePrice(dogPrice, 1, visit.length))),
  });
  const extras = sumOfAmounts((visit.extras ?? []).map((extra) => extra.price));
  const taken = (label: string, amount: number | null | undefined): PriceLine[] =>
    amount ? [{ label, amount: `-${inCredits(amount)}` }] : [];
  // The first dog costs the full price and each further one half: price 10 with 3 dogs gives lines
  // at 10, 5 and 5. A null quantity counts as 0 and gives no dog line.
  return {
    parts: [
      ...Array.from({ length: visit.quantity ?? 0 }, (_, dog) => dogLine(dog === 0 ? price : price * 0.5)),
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
