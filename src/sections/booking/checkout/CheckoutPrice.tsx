import { StyleSheet, View } from 'react-native';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { useBasePriceModal, useCreditsModal, useDiscountModal } from '@/flows/price-sheets/providers';
import { Palette } from '@/palette';
import { Divider } from '@/ui/fields/Divider';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';
import { PriceLine } from './PriceLine';
import { priceSummary } from './priceSummary';
import type { Checkout } from './useCheckout';

/** What the visit costs: worked out here before discounts and credits, by the server after them. */
export const CheckoutPrice = ({ spot, user, dogsCount, availableTime, extraIds, preview }: Checkout) => {
  const openBasePrice = useBasePriceModal();
  const openCredits = useCreditsModal();
  const openDiscounts = useDiscountModal();
  const isTrialTest = useTestGroupsContext()?.testGroups?.appFortyCreditMaxMobile;
  const { price, loading: disabled } = preview;
  const { length: hours } = availableTime;
  const extras = spot.extras?.filter(({ id }) => extraIds.includes(id)) ?? [];
  const summary = priceSummary({ price: spot.price, dogs: dogsCount, hours, extras }, price);
  const { credits, discounts } = summary;

  return (
    <View style={styles.price}>
      <PriceLine
        title="Booking subtotal"
        credits={summary.subtotal}
        disabled={disabled}
        onPress={() =>
          openBasePrice({ price: spot.price ?? 0, dogs: dogsCount, hours, extras: summary.extrasTotal })
        }
      />
      {credits > 0 && (
        <PriceLine
          title="Credits applied"
          credits={credits}
          isReduction
          disabled={disabled}
          onPress={() =>
            openCredits({
              credits: user?.credits?.available,
              roamcardCredits: price?.roamcardCreditsDue,
              creditsValue: credits,
              totalPrice: summary.afterDiscounts,
              remainingRoamcardedCredits: user?.credits?.roamcarded,
            })
          }
        />
      )}
      {discounts > 0 && (
        <PriceLine
          title="Discounts applied"
          credits={discounts}
          isReduction
          disabled={disabled}
          onPress={() =>
            openDiscounts({ roamcardDiscount: summary.membershipDiscount, totalDiscount: discounts })
          }
        />
      )}
      {(price?.totalDue ?? 0) > 0 && (
        <RegularS1 color="mediumGray">
          {isTrialTest && credits > 0
            ? 'Your free trial credits have been applied. The remaining balance will be charged in cash.'
            : "You're all out of credits. The remaining balance will be charged in cash."}
        </RegularS1>
      )}
      <Divider />
      <View style={styles.total}>
        <SemiBoldP flex={1}>Total to be charged now</SemiBoldP>
        {/* Before the first answer there is no price, which isn't a price of 0. */}
        <SemiBoldP aria-label="Total">{price ? `$${price.totalDue ?? 0}` : '–'}</SemiBoldP>
      </View>
      <Divider />
    </View>
  );
};

const styles = StyleSheet.create({
  price: { gap: 16 },
  total: {
    flexDirection: 'row',
    gap: 16,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Palette.transparentGreen10,
  },
});
