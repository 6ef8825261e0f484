/*
 * Works out the subtotal from the visit and the reductions from the server's preview, which may be
 * missing.
 */
import { sumOfAmounts, totalBasePrice } from '@/data/rules/money';
import { creditsOf } from './agreedPrice';
import type { Price } from './usePricePreview';

export interface PricedVisit {
  /** Of one dog and one hour. */
  price?: number | null;
  dogs: number;
  hours: number;
  extras: readonly { price?: number | null }[];
}

/** The amounts that the client adds up itself. */
export const priceSummary = ({ price, dogs, hours, extras }: PricedVisit, preview?: Partial<Price>) => {
  const extrasTotal = sumOfAmounts(extras.map((extra) => extra.price));
  // Already part of discounts below, so taking both off the subtotal would count it twice.
  const membershipDiscount = sumOfAmounts([preview?.roamcardHostDiscount, preview?.roamcardServiceDiscount]);
  // Without a price per hour this is 0, even where extras cost 5.
  const subtotal = Number(totalBasePrice(price, dogs, hours, extrasTotal));
  const discounts = sumOfAmounts([preview?.discountDue, membershipDiscount]);
  return {
    extrasTotal,
    subtotal,
    discounts,
    membershipDiscount,
    credits: creditsOf(preview),
    afterDiscounts: sumOfAmounts([subtotal, -discounts]),
  };
};
