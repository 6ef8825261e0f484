/*
 * Works out the fields of a visit that its record doesn't hold, at the time they are asked for.
 * Ids are resolved to spots and people, times are read on the spot's clock, and the host's
 * earnings are calculated from the stored price. Nothing here changes the record.
 */
import type { Context } from '../context';
import { find } from '../refusal';
import { earningsOf, sumOf } from './price';
import type { ReservationRecord } from './records';
import { clockOf } from './slots';
import { endOf, startOf } from './states';

/**
 * The stored date is an instant, while a visitor reads the clock at the spot: a start at 03:00 UTC
 * falls on the evening before where the spot is five hours behind. Both time and datePart go
 * through here so that they agree.
 */
const clock = (reservation: ReservationRecord, { marketplace }: Context) =>
  clockOf(find(marketplace.spots, reservation.spotId), startOf(reservation));

/** What the schema asks of a visit beyond the fields of its record. */
export const reservationFields = {
  spot: ({ spotId }: ReservationRecord, _: unknown, { marketplace }: Context) =>
    find(marketplace.spots, spotId),
  user: ({ userId }: ReservationRecord, _: unknown, { marketplace }: Context) =>
    find(marketplace.people, userId),
  /** Everybody who comes, as soon as somebody joined the guest who booked. */
  guests: ({ userId, guestIds }: ReservationRecord, _: unknown, { marketplace }: Context) =>
    guestIds.length ? [userId, ...guestIds].map((id) => find(marketplace.people, id)) : [],

  starts: ({ date }: ReservationRecord) => date,
  ends: (reservation: ReservationRecord) => endOf(reservation).toISOString(),
  time: (reservation: ReservationRecord, _: unknown, context: Context) => clock(reservation, context).time,
  datePart: (reservation: ReservationRecord, _: unknown, context: Context) =>
    clock(reservation, context).date,

  previuosVisitsFromGuest: (
    { userId, spotId, date }: ReservationRecord,
    _: unknown,
    { marketplace }: Context,
  ) =>
    marketplace.reservations.filter(
      (other) =>
        other.userId === userId &&
        other.spotId === spotId &&
        other.status === 'confirmed' &&
        other.date < date,
    ).length,

  /** What the guest wrote, once the visit is off. */
  guestNote: ({ status, note }: ReservationRecord) => (status === 'cancelled_by_guest' ? note : null),

  // The amount is what was taken off at booking, whatever the spot's code is worth now. The id is
  // made from the visit's, so two visits with the same code remain two objects. Without a code the
  // field is null.
  discount: ({ id, discountCode, discountDue }: ReservationRecord) =>
    discountCode && { id: `visit ${id}`, code: discountCode, amount: discountDue },
  // sumOf adds in whole cents, so 0.1 and 0.2 make 0.3 exactly as written.
  roamcardDiscount: ({ roamcardHostDiscount, roamcardServiceDiscount }: ReservationRecord) =>
    sumOf([roamcardHostDiscount, roamcardServiceDiscount]),
  /** Without its price series, by which nobody tells the tiers apart. */
  roamcardType: ({ roamcardType }: ReservationRecord) => roamcardType?.replace(/_(new|annual.*)$/, ''),
  // This and the two fees come from one calculation; for a full refund all three are 0.
  netToHost: (reservation: ReservationRecord) => earningsOf(reservation).netToHost,
  fennockFee: (reservation: ReservationRecord) => earningsOf(reservation).fennockFee,
  stripeFee: (reservation: ReservationRecord) => earningsOf(reservation).stripeFee,

  // The link carries the code and the secret that the reservation query compares before it shows
  // the visit to somebody new. Without a medium it ends in utm_medium=link.
  inviteGuestsLink: (
    { code, guestSecret }: ReservationRecord,
    { medium }: { medium?: string | null },
    { marketplace }: Context,
  ) => `${marketplace.site}/visit/${code}/invite?guest_secret=${guestSecret}&utm_medium=${medium ?? 'link'}`,
};
