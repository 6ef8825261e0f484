/*
 * Thanks the guest and shows the visit's date with the stars that were given. The stars come from
 * the first review in the list; when there is none, the line gets an undefined rating.
 */
import { StyleSheet } from 'react-native';
import { reservationDateFormatted } from '@/data/rules/bookings/visitTimes';
import type { Visit } from '@/sections/booking/visit';
import { StarLine } from '@/ui/badges/StarLine';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { TopCard } from '../TopCard';

export const ShowReview = ({ reservation }: { reservation: Visit }) => (
  <TopCard style={styles.card}>
    <SemiBoldP>Thanks for your review</SemiBoldP>
    <RegularP align="center">You visited {reservationDateFormatted(reservation)}</RegularP>
    <StarLine size={32} rating={reservation.reviews?.[0]?.stars} />
  </TopCard>
);

const styles = StyleSheet.create({ card: { alignItems: 'center', gap: 8 } });
