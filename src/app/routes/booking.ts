/*
 * Types what each booking screen must be given. A choice of spot, time and dogs enters as
 * `CheckoutParams`, travels on as a `PreparedBooking`, and a `Visit` reaches `BookingConfirm`.
 */
import type { AvailableTime, Spot, Visit } from '@/data/operations/records';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { VariablesOf } from '@/data/schema/graphql';
import type { RESERVE_MUTATION } from '@/sections/booking/documents';
import type { Params } from './params';

type CheckoutParams = {
  details: { spot: Spot; createdFrom?: CreatedFrom };
  dogsCount: number;
  availableTime: AvailableTime;
};

/** What the server is sent to book a visit. */
export type BookingVariables = VariablesOf<typeof RESERVE_MUTATION> & { date: string; time: number };

/** A booking that is ready to be sent. */
export type PreparedBooking = { reservation: BookingVariables; spot: Spot };

export type BookingParams = {
  SpotBooking: Params<CheckoutParams>;
  BookingRules: Params<{
    newUser?: boolean;
    createBookingDetails?: CheckoutParams;
    /**
     * Required, so this route can't be opened without parameters, though the other two fields may
     * be left out.
     */
    continueBookingDetails: PreparedBooking;
  }>;
  BookingProfile: Params<PreparedBooking>;
  /**
   * The spot is passed beside the visit because `Visit['spot']` may be empty; callers must rule
   * that out first.
   */
  BookingConfirm: Params<{ spot: NonNullable<Visit['spot']>; reservation: Visit }>;
};

export type PaymentsParams = {
  Payments: Params<{ cardError?: boolean; errorMessage?: string }>;
};
