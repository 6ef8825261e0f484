/*
 * Shows date, time, badges and buttons of a coming or running visit on a TopCard. It keeps no
 * state of its own: what shows follows from the visit's status, its guest status and the ownership
 * flag, and presses go to the callbacks it was given.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { reservationDateObject, reservationTimeFormatted } from '@/data/rules/bookings/visitTimes';
import { ReservationStatus } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import type { Visit } from '@/sections/booking/visit';
import { Row } from '@/ui/layout/Row';
import { MediumS1, RegularP, SemiBoldM1 } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import { BadgeInTime } from './BadgeInTime';
import { TopCard } from './TopCard';

/**
 * GuestReservationWidget extends these props and passes them on whole, so a prop added here
 * becomes one of its own as well.
 */
export interface FutureWidgetProps {
  reservation: Visit;
  /**
   * False hides the edit button; the calendar button and the directions don't depend on it.
   */
  isReservationOwner: boolean;
  onEditPress: () => void;
  onGetPress: () => void;
  onCalendarPress: () => void;
}

const Confirmed = () => {
  // A width of 374 gets the smaller icon and the tighter pill, 375 the normal ones. The hook
  // renders again when the window changes, so turning the device is followed.
  const isNarrow = useWindowDimensions().width < 375;
  return (
    <Row style={[styles.confirmed, isNarrow && styles.tight]}>
      <Icons.CheckIcon size={isNarrow ? 22 : 24} color={Palette.white} />
      <MediumS1 color="white">Confirmed</MediumS1>
    </Row>
  );
};

/** The card of a visit that lies ahead or is under way. */
export const FutureWidget = ({
  reservation,
  isReservationOwner,
  onEditPress,
  onGetPress,
  onCalendarPress,
}: FutureWidgetProps) => {
  const { prefix, date } = reservationDateObject(reservation);
  // The Confirmed pill is left out while the payment still needs confirming. The directions link
  // is held back for Future visits, so of the statuses that lead to this card Upcoming and Active
  // show it.
  return (
    <TopCard style={styles.card}>
      <Row items="flex-start" self="stretch" style={styles.icons}>
        <View style={styles.day}>
          <SemiBoldM1>{prefix},</SemiBoldM1>
          <SemiBoldM1>{date}</SemiBoldM1>
        </View>
        <IconButton aria-label="Add to calendar" onPress={onCalendarPress}>
          <Icons.AddCalendarIcon size={24} color={Palette.mediumGray} />
        </IconButton>
        {isReservationOwner && (
          <IconButton aria-label="Modify booking" onPress={onEditPress}>
            <Icons.EditIcon size={24} color={Palette.mediumGray} />
          </IconButton>
        )}
      </Row>
      <RegularP>{reservationTimeFormatted(reservation)}</RegularP>
      <Row wrap items="stretch" style={styles.badges}>
        <BadgeInTime reservation={reservation} />
        {reservation.status !== ReservationStatus.RequiresPaymentConfirmation && <Confirmed />}
      </Row>
      {guestVisitStatus(reservation) !== GuestVisitStatus.Future && (
        <TouchableDashText onPress={onGetPress}>
          <RegularP>How to get there?</RegularP>
        </TouchableDashText>
      )}
    </TopCard>
  );
};

/**
 * In the style array tight comes after confirmed, so it replaces that style's gap and horizontal
 * padding and leaves the rest.
 */
const styles = StyleSheet.create({
  card: { gap: 12, borderLeftWidth: 8, borderLeftColor: Palette.alertSuccess500 },
  icons: { gap: 24 },
  day: { flex: 1 },
  badges: { gap: 8 },
  confirmed: {
    gap: 12,
    paddingVertical: 4,
    paddingHorizontal: 20,
    borderRadius: 100,
    backgroundColor: Palette.alertSuccess500,
  },
  tight: { gap: 6, paddingHorizontal: 12 },
});
