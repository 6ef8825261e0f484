/*
 * Asks for a review of one past visit, with the spot's picture, the date and a line of stars. A
 * press on the card or its text opens the review without a rating, while a press on a star takes
 * that rating along.
 */
import { StyleSheet } from 'react-native';
import { reservationDateObject } from '@/data/rules/bookings/visitTimes';
import { StarLine } from '@/ui/badges/StarLine';
import { SpotImage } from '@/ui/images/SpotImage';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';
import type { HomeReservation } from '../documents';
import { HomeCard } from './HomeCard';

interface AddReviewCardProps {
  reservation: HomeReservation;
  /** With a star that was pressed. */
  onPress: (reservation: HomeReservation, rating?: number) => void;
}

export const AddReviewCard = ({ reservation, onPress }: AddReviewCardProps) => {
  // Wrapped so that the press event isn't passed on as the rating: the card calls
  // `onPress(reservation)`, the fourth star `onPress(reservation, 4)`.
  const open = () => onPress(reservation);
  return (
    <HomeCard onPress={open}>
      <Row self="stretch" onPress={open} style={styles.visit}>
        <SpotImage spot={reservation.spot} style={styles.picture} />
        <RegularP flex={1} numberOfLines={2}>
          Please review your {reservationDateObject(reservation).date} visit to{' '}
          <MediumP>{reservation.spot?.title}</MediumP>
        </RegularP>
      </Row>
      <StarLine size={32} onStarPress={(star) => onPress(reservation, star)} style={styles.star} />
    </HomeCard>
  );
};

const styles = StyleSheet.create({
  visit: { gap: 12 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  star: { flex: 1, alignItems: 'center' },
});
