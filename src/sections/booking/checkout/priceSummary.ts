import { sumOfAmounts } from '@/data/rules/cents';
import { totalBasePrice } from '@/data/rules/prices';
import type { Price } from '../paying/usePricePreview';

interface Selection {
  /** Of one dog and one hour. */
  price?: number | null;
  dogs: number;
  hours: number;
  extras: readonly { price?: number | null }[];
}

/** All credits that a booking takes. */
export const creditsOf = (price?: Partial<Price>) =>
  sumOfAmounts([price?.creditsDue, price?.membershipCreditsDue, price?.roamcardCreditsDue]);

/** Whether it takes more money than the guest was shown, or more of money and credits together. */
export const costsMore = (price: Partial<Price>, shown?: Partial<Price>) => {
  const inAll = (each?: Partial<Price>) => sumOfAmounts([each?.totalDue, creditsOf(each)]);
  return (price.totalDue ?? 0) > (shown?.totalDue ?? 0) || inAll(price) > inAll(shown);
};

/** The amounts that checkout adds up itself. */
export const priceSummary = ({ price, dogs, hours, extras }: Selection, preview?: Partial<Price>) => {
  const extrasTotal = sumOfAmounts(extras.map((extra) => extra.price));
  const membershipDiscount = sumOfAmounts([preview?.roamcardHostDiscount, preview?.roamcardServiceDiscount]);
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
