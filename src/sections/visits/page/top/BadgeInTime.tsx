/*
 * Renders a pill that counts down to a visit, and nothing once the visit is past. The status picks
 * one of three looks and also the text: a fixed word while active, otherwise the time left,
 * reckoned in the spot's time zone.
 */
import { StyleSheet, View } from 'react-native';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { Palette } from '@/palette';
import type { Visit } from '@/sections/booking/visit';
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';
import { reservationInTime } from '../visitRules';

const FAR = { background: Palette.showWhite, color: 'darkGray', Text: RegularS1 };
const SOON = { background: Palette.lightOrange, color: '#E39828', Text: SemiBoldS1 };
const NOW = { background: Palette.honeyDew, color: 'primaryGreen500', Text: SemiBoldS1 };

/** How long it is until the visit; "Now" while it is under way. */
export const BadgeInTime = ({ reservation }: { reservation: Visit }) => {
  const status = guestVisitStatus(reservation);
  if (status === GuestVisitStatus.Past) return null;
  const isActive = status === GuestVisitStatus.Active;
  // Active is tested first, then Upcoming; whatever status is left takes the FAR look.
  const { background, color, Text } = isActive ? NOW : status === GuestVisitStatus.Upcoming ? SOON : FAR;
  return (
    <View style={[styles.pill, { backgroundColor: background }]}>
      <Text color={color}>
        {isActive ? 'Now' : reservationInTime(reservation.date, reservation.spot?.timezone)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { justifyContent: 'center', paddingVertical: 4, paddingHorizontal: 16, borderRadius: 100 },
});
