/*
 * Types the host's reservation screens, where all but the list need the visit itself.
 */
import type { HostVisit, ManagedSpot } from '@/data/operations/records';
import type { Params } from './params';

export type HostReservationsParams = {
  ReservationsList: Params;
  HostReservationLoader: Params<{ reservation: HostVisit }>;
  Reservation: Params<{ reservation: HostVisit; spot?: ManagedSpot; opened_from?: string }>;
  Earnings: Params<{ reservation: HostVisit }>;
};
