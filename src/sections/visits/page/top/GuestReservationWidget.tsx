/*
 * Chooses one of four cards for a visit: thanks for a review, a request for one, the card of a
 * coming visit, or just date and time. The checks run in order and the first match wins. A tap on
 * a star leaves through onReviewPress; the remaining props go on to FutureWidget unchanged.
 */
import { StyleSheet } from 'react-native';
import { guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import {
  reservationDateFormatted,
  reservationTimeFormatted,
  reservationTZFormatted,
} from '@/data/rules/bookings/visitTimes';
import { Icons } from '@/icons/Icons';
import type { Visit } from '@/sections/booking/visit';
import { StarLine } from '@/ui/badges/StarLine';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { RegularP, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { guestCanReview, isReviewed, isToCome } from '../visitRules';
import { FutureWidget, type FutureWidgetProps } from './FutureWidget';
import { TopCard } from './TopCard';

const ShowReview = ({ reservation }: { reservation: Visit }) => (
  <TopCard style={styles.card}>
    <SemiBoldP>Thanks for your review</SemiBoldP>
    <RegularP align="center">You visited {reservationDateFormatted(reservation)}</RegularP>
    <StarLine size={32} rating={reservation.reviews?.[0]?.stars} />
  </TopCard>
);

interface AddReviewProps {
  reservation: Visit;
  onStarPress: (rating: number) => void;
}

/**
 * The rating is fixed at 0 because nothing is kept here: a tap is passed straight to the caller.
 */
const AddReview = ({ reservation, onStarPress }: AddReviewProps) => (
  <TopCard style={styles.card}>
    <SemiBoldP>Please rate this visit!</SemiBoldP>
    <RegularP align="center">You visited {reservationDateFormatted(reservation)}</RegularP>
    <StarLine size={32} rating={0} onStarPress={onStarPress} style={styles.star} />
    <RegularS1 color="mediumGray">Tap the stars to rate</RegularS1>
  </TopCard>
);

const ReservationDateAndTime = ({ reservation }: { reservation: Visit }) => (
  <IconTitleDescription>
    <Icons.CalendarClockIcon size={24} />
    <SemiBoldP>{reservationDateFormatted(reservation)}</SemiBoldP>
    <RegularP>
      {reservationTimeFormatted(reservation)} ({reservationTZFormatted(reservation)})
    </RegularP>
  </IconTitleDescription>
);

/**
 * What is left for this card: cancelled visits, and past ones without a review that this guest may
 * not rate, because they were invited or the time for it has run out.
 */
const PastCancelledReservation = ({ reservation }: { reservation: Visit }) => (
  <TopCard>
    <ReservationDateAndTime reservation={reservation} />
  </TopCard>
);

interface GuestReservationWidgetProps extends FutureWidgetProps {
  onReviewPress: (rating: number) => void;
}

/** The card on top of the visit's page. */
export const GuestReservationWidget = ({ onReviewPress, ...props }: GuestReservationWidgetProps) => {
  // Both stay in props after this, since FutureWidget needs them too.
  const { reservation, isReservationOwner } = props;
  // Invited guests are thanked too.
  if (isReviewed(reservation)) return <ShowReview reservation={reservation} />;
  // Needs the owner, a past visit and an open review period, so an invited guest falls through to
  // the cards below.
  if (guestCanReview(reservation, isReservationOwner))
    return <AddReview reservation={reservation} onStarPress={onReviewPress} />;
  if (isToCome(guestVisitStatus(reservation))) return <FutureWidget {...props} />;
  return <PastCancelledReservation reservation={reservation} />;
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8 },
  star: { marginHorizontal: 6 },
});
