/*
 * Shows one booked visit in the carousel: its state and date above, the spot's picture, title and
 * starting time below. It works everything out from the reservation it is given, and a press
 * anywhere hands that reservation back to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { reservationDateFormatted } from '@/data/rules/bookings/visitTimes';
import { inZone } from '@/data/rules/zonedDate';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SpotImage } from '@/ui/images/SpotImage';
import { Row } from '@/ui/layout/Row';
import { Chip } from '@/ui/marks/Chip';
import { MediumP, RegularS1 } from '@/ui/text/variants';
import type { HomeReservation } from '../documents';
import { HomeCard } from './HomeCard';

interface UpcomingVisitCardProps {
  reservation: HomeReservation;
  onPress: (reservation: HomeReservation) => void;
}

export const UpcomingVisitCard = ({ reservation, onPress }: UpcomingVisitCardProps) => {
  const { date, spot } = reservation;
  // Worked out anew on each render; nothing here sets a timer, so the chip changes only when the
  // card is drawn again. Any status other than `Active` is labelled as upcoming, so the parent
  // should pass only visits for which that holds.
  const isActive = guestVisitStatus(reservation) === GuestVisitStatus.Active;
  // Shared by the card and the row inside of it: `HomeCard` is hidden from screen readers, so the
  // row has to offer the same press.
  const open = () => onPress(reservation);
  return (
    <HomeCard onPress={open}>
      <Row self="stretch" content="space-between">
        <Chip text={isActive ? 'Active visit' : 'Upcoming visit'} />
        <Row style={styles.fact}>
          <Icons.CalendarOutlineIcon size={20} />
          <RegularS1>{reservationDateFormatted(reservation, true)}</RegularS1>
        </Row>
      </Row>
      <Row self="stretch" onPress={open} style={styles.visit}>
        <SpotImage spot={spot} style={styles.picture} />
        <View style={styles.texts}>
          <MediumP numberOfLines={2}>{spot?.title}</MediumP>
          <Row style={styles.facts}>
            <Row style={styles.fact}>
              <Icons.ClockOutlineIcon size={16} />
              <RegularS1>{inZone(date, spot?.timezone).format('h:mm a')}</RegularS1>
            </Row>
            <Row style={styles.fact}>
              <Icons.CheckIcon size={16} color={Palette.primaryGreen500} />
              <RegularS1 color="primaryGreen500">Confirmed</RegularS1>
            </Row>
          </Row>
        </View>
      </Row>
    </HomeCard>
  );
};

/**
 * `flex: 1` on the texts gives them the width beside the picture, so that a long title wraps and
 * is cut after two lines.
 */
const styles = StyleSheet.create({
  visit: { gap: 12 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  facts: { gap: 16 },
  fact: { gap: 6 },
});
