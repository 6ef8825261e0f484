/*
 * Asks a guest to rate a visit and hands the tapped rating to its caller. The card keeps no rating
 * of its own: StarLine gets a fixed 0, so a tap shows here only through what onStarPress leads to,
 * such as another page or another card.
 */
import { StyleSheet } from 'react-native';
import { reservationDateFormatted } from '@/data/rules/bookings/visitTimes';
import type { Visit } from '@/sections/booking/visit';
import { StarLine } from '@/ui/badges/StarLine';
import { RegularP, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { TopCard } from '../TopCard';

interface AddReviewProps {
  reservation: Visit;
  onStarPress: (rating: number) => void;
}

export const AddReview = ({ reservation, onStarPress }: AddReviewProps) => (
  <TopCard style={styles.card}>
    <SemiBoldP>Please rate this visit!</SemiBoldP>
    <RegularP align="center">You visited {reservationDateFormatted(reservation)}</RegularP>
    <StarLine size={32} rating={0} onStarPress={onStarPress} style={styles.star} />
    <RegularS1 color="mediumGray">Tap the stars to rate</RegularS1>
  </TopCard>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8 },
  star: { marginHorizontal: 6 },
});
