/*
 * Renders a pill whose text is the status value itself with a capital first letter, for past and
 * cancelled visits alone. The check from visitRules decides whether it shows; the status then sets
 * weight and colour.
 */
import { StyleSheet, View } from 'react-native';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { Palette } from '@/palette';
import type { Visit } from '@/sections/booking/visit';
import { capitalizeFirstLetter } from '@/ui/text/capitals';
import { MediumS1, RegularS1 } from '@/ui/text/variants';
import { isPastCancelReservation } from '../visitRules';

/** Says that a visit is over or was called off; nothing for any other one. */
export const BadgeVisitStatus = ({ reservation }: { reservation: Visit }) => {
  const status = guestVisitStatus(reservation);
  if (!isPastCancelReservation(status)) return null;
  // A cancellation by the host stays in the regular weight but still gets the error colour, as the
  // colour depends on Past alone.
  const Text = status === GuestVisitStatus.Cancelled ? MediumS1 : RegularS1;
  return (
    <View style={styles.pill}>
      <Text color={status === GuestVisitStatus.Past ? 'darkGray' : 'alertError500'}>
        {capitalizeFirstLetter(status)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: Palette.showWhite,
  },
});
