import type { Visit } from '@/sections/booking/visit';
import { ReservationDateAndTime } from '../ReservationDateAndTime';
import { VisitCard } from '../VisitCard';

export const PastCancelledReservation = ({ reservation }: { reservation: Visit }) => (
  <VisitCard>
    <ReservationDateAndTime reservation={reservation} />
  </VisitCard>
);
