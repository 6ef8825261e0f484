import {
  reservationDateFormatted,
  reservationTimeFormatted,
  reservationTZFormatted,
} from '@/data/rules/guestVisitStatus';
import { Icons } from '@/icons/Icons';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import type { Visit } from './visit';

export const ReservationDateAndTime = ({ reservation }: { reservation: Visit }) => (
  <IconTitleDescription>
    <Icons.CalendarClockIcon size={24} />
    <SemiBoldP>{reservationDateFormatted(reservation)}</SemiBoldP>
    <RegularP>
      {reservationTimeFormatted(reservation)} ({reservationTZFormatted(reservation)})
    </RegularP>
  </IconTitleDescription>
);
