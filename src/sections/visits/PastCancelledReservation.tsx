/*
 * Draws a card that holds nothing but the date and time of the visit.
 */
import { ReservationDateAndTime } from './ReservationDateAndTime';
import type { Visit } from './visit';
import { VisitCard } from './VisitCard';

export const PastCancelledReservation = ({ reservation }: { reservation: Visit }) => (
  <VisitCard>
    <ReservationDateAndTime reservation={reservation} />
  </VisitCard>
);
