/*
 * Renders the cost block of the checkout from one `checkout` object and keeps no state of its own.
 * The visit's own figures (spot price, dogs, number of times, chosen extras) go to `PriceLines`,
 * while what remains after credits is read from `preview.price`. The sentence about a cash
 * remainder appears only when `totalDue` is above zero, so a missing price counts as nothing due.
 */
import { StyleSheet, View } from 'react-native';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { Divider } from '@/ui/layout/Divider';
import { RegularS1 } from '@/ui/text/variants';
import { creditsOf } from '../paying/agreedPrice';
import { PriceLines } from '../paying/PriceLines';
import { TotalDue } from '../paying/TotalDue';
import type { Checkout } from './useCheckout';

/** What the visit costs: worked out here before discounts and credits, by the server after them. */
export const CheckoutPrice = ({ checkout }: { checkout: Checkout }) => {
  const { spot, user, dogsCount, availableTime, extras, preview } = checkout;
  // The free trial wording needs this flag and credits in the price as well: with the flag set but
  // `creditsOf(price)` at 0, the guest reads the other sentence.
  const isTrialTest = useTestGroupsContext()?.testGroups?.appFortyCreditMaxMobile;
  const { price } = preview;

  return (
    <View style={styles.price}>
      <PriceLines
        visit={{ price: spot.price, dogs: dogsCount, hours: availableTime.length, extras: extras.chosen }}
        preview={preview}
        credits={{
          credits: user?.credits?.available,
          roamcardCredits: price?.roamcardCreditsDue,
          remainingRoamcardedCredits: user?.credits?.roamcarded,
        }}
      />
      {(price?.totalDue ?? 0) > 0 && (
        <RegularS1 color="mediumGray">
          {isTrialTest && creditsOf(price) > 0
            ? 'Your free trial credits have been applied. The remaining balance will be charged in cash.'
            : "You're all out of credits. The remaining balance will be charged in cash."}
        </RegularS1>
      )}
      <Divider />
      <TotalDue title="Total to be charged now" price={price} />
      <Divider />
    </View>
  );
};

const styles = StyleSheet.create({
  price: { gap: 16 },
});
