/*
 * Picks the card for a guest's visit. The checks run in order and the first that holds wins: a
 * given review, then an invitation to review, then the card of a coming visit, and the plain date
 * card for whatever is left.
 */
import { guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { guestCanReview, isReviewed, isToCome } from '../visitRules';
import { AddReview } from './AddReview';
import { FutureWidget, type FutureWidgetProps } from './FutureWidget';
import { PastCancelledReservation } from './PastCancelledReservation';
import { ShowReview } from './ShowReview';

interface GuestReservationWidgetProps extends FutureWidgetProps {
  onReviewPress: (rating: number) => void;
}

/** The card on top of the visit's page. */
export const GuestReservationWidget = ({ onReviewPress, ...props }: GuestReservationWidgetProps) => {
  const { reservation, isReservationOwner } = props;
  // Invited guests are thanked too.
  if (isReviewed(reservation)) return <ShowReview reservation={reservation} />;
  if (guestCanReview(reservation, isReservationOwner))
    return <AddReview reservation={reservation} onStarPress={onReviewPress} />;
  // FutureWidget takes the remaining props whole; onReviewPress was split off above.
  if (isToCome(guestVisitStatus(reservation))) return <FutureWidget {...props} />;
  return <PastCancelledReservation reservation={reservation} />;
};
