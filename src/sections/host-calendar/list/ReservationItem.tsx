/*
 * Turns a reservation into the props of the shared CalendarItem, with a name that stays empty when
 * there is no user. Height and offset both follow the reservation's length: an hour is 56 points
 * high, so 15 minutes after its start the line is at 14.
 */
import type { Zone } from '@/data/rules/timeZone';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import type { CalendarReservation } from '../documents';
import { CalendarItem } from './CalendarItem';
import { heightReservation, offsetReservation, reservationTimeFormatter } from './itemTimes';

interface ReservationItemProps {
  reservation: CalendarReservation;
  zone: Zone;
  onPress: (reservation: CalendarReservation) => void;
}

export const ReservationItem = ({ reservation, zone, onPress }: ReservationItemProps) => (
  <CalendarItem
    picture={<UserAvatar size={24} url={reservation.user?.avatar} />}
    name={reservation.user?.nameAndInitial ?? ''}
    time={reservationTimeFormatter(reservation, zone)}
    color="white"
    backgroundColor={Palette.primaryGreen500}
    height={heightReservation(reservation)}
    offset={offsetReservation(reservation)}
    onPress={() => onPress(reservation)}
  />
);
