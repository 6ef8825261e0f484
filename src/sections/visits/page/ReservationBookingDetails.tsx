/*
 * Lists what was booked: the number of dogs, the invited people, the extras and a link to the
 * spot. The right to modify is worked out once here and shared by the dogs row and the extras, so
 * the two agree.
 */
import pluralize from 'pluralize';
import { StyleSheet } from 'react-native';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { InvitePeople } from '@/sections/booking/invite/InvitePeople';
import type { Visit } from '@/sections/booking/visit';
import { SpotImage } from '@/ui/images/SpotImage';
import { IconTitle } from '@/ui/rows/IconTitle';
import { RegularP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import { BookedExtras } from './BookedExtras';
import { guestCanModify } from './visitRules';
import { VisitSection } from './VisitSection';

interface ReservationBookingDetailsProps {
  reservation: Visit;
  isReservationOwner: boolean;
  openModify: () => void;
  openSpot: () => void;
}

export const ReservationBookingDetails = ({
  reservation,
  isReservationOwner,
  openModify,
  openSpot,
}: ReservationBookingDetailsProps) => {
  // Without this right the dogs row is still drawn, but disabled. The link to the listing does not
  // depend on it.
  const canModify = guestCanModify(reservation, isReservationOwner);
  // The count is put before the noun and a missing quantity counts as zero, so 1 gives "1 dog" and
  // null gives "0 dogs".
  return (
    <VisitSection title="Booking details">
      <IconTitle>
        <AmenityIcons.AnimalPrint size={24} />
        <TouchableDashText showEditIcon editColor="mediumGray" disabled={!canModify} onPress={openModify}>
          <RegularP>{pluralize('dog', reservation.quantity ?? 0, true)}</RegularP>
        </TouchableDashText>
      </IconTitle>
      <InvitePeople reservation={reservation} />
      <BookedExtras reservation={reservation} canModify={canModify} openModify={openModify} />
      <IconTitle>
        <SpotImage spot={reservation.spot} cropped style={styles.picture} />
        <TouchableDashText onPress={openSpot}>
          <RegularP>View listing</RegularP>
        </TouchableDashText>
      </IconTitle>
    </VisitSection>
  );
};

const styles = StyleSheet.create({ picture: { width: 24, height: 24, borderRadius: 4 } });
