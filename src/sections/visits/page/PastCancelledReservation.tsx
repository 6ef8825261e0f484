/*
 * Shows just the date and time of a visit, with nothing to press.
 */
import type { Visit } from '@/sections/booking/visit';
import { ReservationDateAndTime } from '../ReservationDateAndTime';
import { TopCard } from '../TopCard';

export const PastCancelledReservation = ({ reservation }: { reservation: Visit }) => (
  <TopCard>
    <ReservationDateAndTime reservation={reservation} />
  </TopCard>
);
