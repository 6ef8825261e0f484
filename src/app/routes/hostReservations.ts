import type { Params } from './params';
import type { HostVisit, ManagedSpot } from './records';

export type HostReservationsParams = {
  ReservationsList: Params;
  HostReservationLoader: Params<{ reservation: HostVisit }>;
  Reservation: Params<{ reservation: HostVisit; spot?: ManagedSpot; opened_from?: string }>;
  Earnings: Params<{ reservation: HostVisit }>;
};
