/*
 * Tells the guest when the charge falls, until when a cancellation is refunded in full, and what
 * booking confirms about the dogs' vaccines. The hours come from `CANCEL_HOURS`, so the text
 * follows that constant. The address of the vaccine page goes to `openPage`, which leaves it to
 * the caller how the page opens.
 */
import { StyleSheet, View } from 'react-native';
import { VACCINATION_REQUIREMENTS_URL } from '@/data/client/externalPages';
import { CANCEL_HOURS } from '@/data/rules/constants';
import { Palette } from '@/palette';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularS1 } from '@/ui/text/variants';

/** What pressing "Book" means. */
export const ChargeNotice = ({ openPage }: { openPage: (url: string) => void }) => (
  <View style={styles.area}>
    <RegularS1>
      You will be charged once you select the button below. You can cancel until {CANCEL_HOURS} hours before
      reservation for a full refund.
    </RegularS1>
    <RegularS1 style={styles.dogs}>
      By booking, you confirm all dogs you are bringing are up to date on{' '}
      <RegularS1
        color="primaryGreen500"
        style={textUnderline}
        onPress={() => openPage(VACCINATION_REQUIREMENTS_URL)}
      >
        required vaccines
      </RegularS1>
      .
    </RegularS1>
  </View>
);

const styles = StyleSheet.create({
  area: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: Palette.secondaryBlue500 },
  dogs: { marginTop: 24 },
});
