/*
 * Draws a card with an icon and a warning, or nothing: when show is false the component returns
 * false, which React leaves out. The hours in the text come from CANCEL_HOURS; whether a visit
 * falls within them is for the caller to work out.
 */
import { StyleSheet, View } from 'react-native';
import { CANCEL_HOURS } from '@/data/rules/constants';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { MediumS1, RegularS1 } from '@/ui/text/variants';

/** Warns that the visit starts too soon to be cancelled. */
export const AlertBeforeBooking = ({ show }: { show: boolean }) =>
  show && (
    <View style={styles.card}>
      <Icons.InfoCircleIcon size={20} color={Palette.deepGray} />
      <RegularS1 flex={1}>
        <MediumS1>Heads up!</MediumS1> Reservation time is within the next {CANCEL_HOURS} hours and will not
        be eligible for cancellation.
      </RegularS1>
    </View>
  );

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Palette.showWhite,
  },
});
