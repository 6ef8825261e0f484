import type { Params } from './params';
import type { AvailableTime, Visit } from './records';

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
