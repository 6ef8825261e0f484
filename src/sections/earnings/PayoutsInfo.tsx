/*
 * Explains that payouts come once per month and links to the guide. The link is text nested in the
 * paragraph, so it wraps with the sentence, and pressing it only calls `openPayoutGuide`.
 */
import { StyleSheet, View } from 'react-native';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

/** Where to read how and when hosts are paid. */
export const PayoutsInfo = ({ openPayoutGuide }: { openPayoutGuide: () => void }) => (
  <View style={styles.block}>
    <SemiBoldP role="heading">Not seeing your payout?</SemiBoldP>
    <RegularP>
      Payouts are issued once per month. See{' '}
      <RegularP color="primaryGreen500" onPress={openPayoutGuide} style={styles.link}>
        our payout guide
      </RegularP>{' '}
      to learn more about getting paid.
    </RegularP>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 24 },
  link: { textDecorationLine: 'underline' },
});
