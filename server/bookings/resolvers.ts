/*
 * Joins the resolvers of the booking modules into one map for the schema, by type and field. Most
 * entries are passed on as they are; the functions written here price a visit before it is booked
 * or changed and read a person's visits for the fields of User.
 */
import type { Context } from '../context';
import type { PersonRecord } from '../people/records';
import { availableTimes } from './availableTimes';
import { blockResolvers } from './calendarBlocks';
import { cancelReservation, refundReservation } from './cancellations';
import { cardResolvers } from './cards';
import { editReservation, possibleChange } from './changes';
import { creditBalances } from './credits';
import { intent, updateIntent } from './intents';
import { acceptInvite, declineInvite, reservation } from './invitations';
import { listResolvers } from './lists';
import { discount } from './promoCodes';
import { reservationFields } from './reservationFields';
import { quote, reserve, type VisitInput } from './reserve';

/**
 * The price of a visit, or of the change of a booked one: below 0 it is money that the guest gets back. What couldn't
 * be changed has no price.
 */
const tryReserve = (_: unknown, { id, ...input }: VisitInput & { id?: string | null }, context: Context) => {
  // Without an id this is a new visit, priced by the same quote that reserve uses.
  if (!id) return quote(context, input).price;
  const { price, due } = possibleChange(context, { ...input, id });
  // The order matters: due has to come after the spread to replace the totalDue of the whole
  // visit.
  return { ...price, totalDue: due };
};

/**
 * Latest visit first, whatever its status, and the fields of User depend on that order. The filter
 * makes a new array, so sorting leaves the store alone.
 */
const bookingsOf = ({ id }: PersonRecord, { marketplace }: Context) =>
  marketplace.reservations
    .filter(({ userId }) => userId === id)
    .sort((one, other) => other.date.localeCompare(one.date));

export const bookingResolvers = {
  Query: {
    ...listResolvers.Query,
    ...blockResolvers.Query,
    ...cardResolvers.Query,
    reservation,
    availableTimes,
    discount,
    intent,
  },
  Mutation: {
    ...blockResolvers.Mutation,
    ...cardResolvers.Mutation,
    tryReserve,
    reserve,
    editReservation,
    cancelReservation,
    refundReservation,
    acceptInvite,
    declineInvite,
    updateIntent,
  },
  Reservation: reservationFields,
  PricePreview: {
    // Everything that a membership pays is in the credits beside it.
    membershipCreditsDue: () => 0,
  },
  User: {
    credits: creditBalances,
    reservations: (person: PersonRecord, _: unknown, context: Context) => bookingsOf(person, context),
    // The last entry is the visit with the earliest date; a person without visits gets undefined.
    firstReservationAt: (person: PersonRecord, _: unknown, context: Context) =>
      bookingsOf(person, context).at(-1)?.createdAt,
    // The first entry has the latest date, so an upcoming visit counts before those already made.
    lastDogsCount: (person: PersonRecord, _: unknown, context: Context) =>
      bookingsOf(person, context)[0]?.quantity,
  },
};
