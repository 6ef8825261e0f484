import { StyleSheet, View } from 'react-native';
import { formatDateWithTZ } from '@/data/rules/zonedDate';
import { Palette } from '@/palette';
import { MediumP, RegularP } from '@/ui/text/variants';

interface NotLiveBadgeTextProps {
  spot: { live?: boolean | null; turnBackOnAt?: string | null };
}

/** Stands under the title that says that a spot can't be booked, and tells until when. */
export const NotLiveBadgeText = ({ spot: { live, turnBackOnAt } }: NotLiveBadgeTextProps) =>
  !live && (
    <View style={styles.band}>
      {turnBackOnAt ? (
        <RegularP>
          The host has blocked all bookings until{' '}
          <MediumP>{formatDateWithTZ(turnBackOnAt, 'MMMM dd, yyyy')}.</MediumP>
        </RegularP>
      ) : (
        <RegularP>The host has made this spot indefinitely unavailable for bookings.</RegularP>
      )}
    </View>
  );

const styles = StyleSheet.create({
  // Level with the title's text.
  band: { paddingLeft: 48, paddingRight: 16, paddingBottom: 12, backgroundColor: Palette.memberYellow },
});
