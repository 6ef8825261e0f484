/*
 * Types the two steps of changing a booking; the time step hands its choice back through
 * `updateSelectedTime`.
 */
import type { AvailableTime, Visit } from '@/data/operations/records';
import type { Params } from './params';

export type ReservationModifyParams = {
  ModifyBooking: Params<{ reservation: Visit; refetchReservation?: () => void }>;
  ModifyBookingTime: Params<{
    canChangeDate: boolean;
    onlyExtendLength: boolean;
    spotId: string;
    reservationId: string;
    selectedOptions: AvailableTime;
    updateSelectedTime: (time: AvailableTime) => void;
  }>;
};
