/*
 * Draws when a visit takes place: the date as the title, and the time with its zone in brackets as
 * the description. Each formatter gets the whole reservation, so this component does no reckoning
 * with times itself.
 */
import {
  reservationDateFormatted,
  reservationTimeFormatted,
  reservationTZFormatted,
} from '@/data/rules/bookings/visitTimes';
import { Icons } from '@/icons/Icons';
import type { Visit } from '@/sections/booking/visit';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

export const ReservationDateAndTime = ({ reservation }: { reservation: Visit }) => (
  <IconTitleDescription>
    <Icons.CalendarClockIcon size={24} />
    <SemiBoldP>{reservationDateFormatted(reservation)}</SemiBoldP>
    <RegularP>
      {reservationTimeFormatted(reservation)} ({reservationTZFormatted(reservation)})
    </RegularP>
  </IconTitleDescription>
);
