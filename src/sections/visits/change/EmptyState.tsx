/*
 * Tells the guest that a visit can't be modified and links to the policy on it.
 * `ModifyBookingScreen` shows it when no change is allowed any more, and also when the user isn't
 * known or isn't the guest who booked. Opening the link may fail; the rejection is caught and goes
 * to the crash reports, so the page stays as it is.
 */
import { StyleSheet, View } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { MODIFY_POLICY_URL } from '@/data/client/externalPages';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

/** In the place of a visit that ended too long ago to be changed. */
export const EmptyState = () => (
  <View style={styles.page}>
    <View style={styles.pencil}>
      <Icons.EditIcon size={96} color={Palette.primaryGreen500} />
    </View>
    <SemiBoldM1 align="center">This visit cannot be modified</SemiBoldM1>
    <RegularP align="center">
      Please refer to our{' '}
      <RegularP
        color="primaryGreen500"
        onPress={() => void links.open(MODIFY_POLICY_URL).catch(crashlyticsError)}
      >
        modification policy
      </RegularP>{' '}
      about modifying your booked spots.
    </RegularP>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: Palette.white,
  },
  pencil: { opacity: 0.3 },
});
