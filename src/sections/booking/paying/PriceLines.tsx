/*
 * Turns a visit and its latest price preview into up to three price lines. priceSummary joins the
 * visit's own figures with the server's credits and discounts; the subtotal is shown at any
 * amount, the two reductions only above 0. Until the first answer there is no preview price, so
 * the subtotal stands alone. A press opens the sheet that explains a line, fed with the same
 * amounts that the line shows.
 */
import { useBasePriceModal, useCreditsModal, useDiscountModal } from '@/flows/price-sheets/providers';
import { PriceLine } from './PriceLine';
import { type PricedVisit, priceSummary } from './priceSummary';
import type { PricePreview } from './usePricePreview';

interface PriceLinesProps {
  visit: PricedVisit;
  preview: PricePreview;
  /** The guest's credits, for the sheet that explains them. */
  credits: Pick<
    Parameters<ReturnType<typeof useCreditsModal>>[0],
    'credits' | 'bookedCredits' | 'roamcardCredits' | 'remainingRoamcardedCredits'
  >;
}

/** What a visit costs, and what credits and discounts take off it. */
export const PriceLines = ({ visit, preview, credits: balances }: PriceLinesProps) => {
  const openBasePrice = useBasePriceModal();
  const openCredits = useCreditsModal();
  const openDiscounts = useDiscountModal();
  // While a newer price is on its way the last amounts stay in place, but the lines are passed on
  // as disabled.
  const { loading: disabled } = preview;
  const { price, dogs, hours } = visit;
  const { subtotal, extrasTotal, credits, discounts, membershipDiscount, afterDiscounts } = priceSummary(
    visit,
    preview.price,
  );
  return (
    <>
      <PriceLine
        title="Booking subtotal"
        credits={subtotal}
        disabled={disabled}
        onPress={() => openBasePrice({ price: price ?? 0, dogs, hours, extras: extrasTotal })}
      />
      {credits > 0 && (
        <PriceLine
          title="Credits applied"
          credits={credits}
          isReduction
          disabled={disabled}
          onPress={() => openCredits({ ...balances, creditsValue: credits, totalPrice: afterDiscounts })}
        />
      )}
      {discounts > 0 && (
        <PriceLine
          title="Discounts applied"
          credits={discounts}
          isReduction
          disabled={disabled}
          onPress={() => openDiscounts({ roamcardDiscount: membershipDiscount, totalDiscount: discounts })}
        />
      )}
    </>
  );
};
