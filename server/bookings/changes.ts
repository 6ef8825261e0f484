/*
 * Works out what a booked visit would be after a change, whether the change is allowed, and what
 * it costs or gives back. changedVisit builds the new version without touching the reservation,
 * whyNotChangeable compares the two, and possibleChange joins them into a quote. editReservation
 * takes that quote, settles the difference and only then writes to the record.
 */
import type { Context } from '../context';
import type { Records } from '../records';
import { find, RefusedError } from '../refusal';
import { checkedDay, HOUR } from '../time';
import { ownReservation } from './access';
import { payingCard } from './cards';
import { creditsOf } from './credits';
import { priceOf, sumOf } from './price';
import type { ReservationRecord } from './records';
import { bookExtras, whyTooManyDogs } from './reserve';
import { clockOf, startOfSlot, whyNotFree } from './slots';
import { endOf, isBooked, NOTICE, startOf } from './states';

interface ChangeInput {
  id: string;
  pmId?: string | null;
  date?: string | null;
  time?: number | null;
  length?: number | null;
  quantity?: number | null;
  note?: string | null;
  existedExtraIds?: string[] | null;
  newExtraIds?: string[] | null;
}

/**
 * The credits that a visit took stay its own. Others pay for what is added, and never turn into money that was paid
 * by card.
 */
const creditsForChange = ({ marketplace }: Context, reservation: ReservationRecord, full: number) => {
  const { payments, roamcardCreditsDue, creditsDue } = reservation;
  const left = creditsOf(marketplace, reservation.userId);
  // What the visit costs beyond the money and credits already in it. A cheaper change gives 0, so
  // no new credits are taken. With 12 paid by card and a new price of 24, it is 12.
  const added = Math.max(0, full - sumOf([...payments, roamcardCreditsDue, creditsDue]));
  // Membership credits are used first, the others for what is left.
  const membership = Math.min(left.membershipCredits, added);
  return {
    membershipCredits: sumOf([roamcardCreditsDue, membership]),
    credits: sumOf([creditsDue, Math.min(left.credits, added - membership)]),
  };
};

/** The visit as it would be after the change. What isn't given stays. */
const changedVisit = (context: Context, input: ChangeInput) => {
  const reservation = ownReservation(context, input.id);
  const spot = find(context.marketplace.spots, reservation.spotId, 'Spot');
  // The record holds an instant, the slot a day and hour on the spot's clock, so the old start is
  // converted before it fills the gaps.
  const booked = clockOf(spot, startOf(reservation));
  const slot = {
    date: input.date ? checkedDay(input.date) : booked.date,
    time: input.time ?? booked.time,
    length: input.length ?? reservation.length,
  };
  const quantity = input.quantity ?? reservation.quantity;
  // Without a list all the extras stay, while an empty list removes them all.
  const kept = reservation.extras.filter(({ id }) => input.existedExtraIds?.includes(id) ?? true);
  // An extra is booked once, also when the same change arrives twice.
  const added = input.newExtraIds?.filter((id) => !kept.some(({ fromId }) => fromId === id));
  const extras = [...kept, ...bookExtras(context, spot, added)];
  // The price is the one stored with the reservation, not the spot's present one.
  const booking = { price: reservation.price, quantity, length: slot.length, extras };
  const discounts = {
    code: reservation.discountDue,
    plan: reservation.roamcardType,
    hostOffersMembers: reservation.roamcardHostDiscount > 0,
  };
  // Priced without credits first, because the number of credits to take depends on the full price.
  const full = priceOf(booking, { ...discounts, membershipCredits: 0, credits: 0 }).totalDue;
  const price = priceOf(booking, { ...discounts, ...creditsForChange(context, reservation, full) });
  // The new total less all that was paid: 8 after payments of 5 and 28.5 gives -25.5, which goes
  // back to the guest.
  const due = sumOf([price.totalDue, ...reservation.payments.map((paid) => -paid)]);
  return { reservation, spot, slot, quantity, extras, price, due };
};

const whyNotChangeable = (
  marketplace: Records,
  { reservation, spot, slot, quantity, extras }: ReturnType<typeof changedVisit>,
) => {
  const now = marketplace.now().getTime();
  const start = startOf(reservation).getTime();
  const end = endOf(reservation).getTime();
  // Compares instants, so sending the old date and time again doesn't count as a move.
  const isMoved = startOfSlot(spot, slot).getTime() !== start;
  if (reservation.status === 'requires_payment_confirmation') {
    return 'Please confirm the payment of this visit first.';
  }
  if (!isBooked(reservation) || reservation.fullRefund || now > end + HOUR / 2) {
    return 'This visit cannot be modified.';
  }
  // Extras are compared as objects, which works because changedVisit carries the kept ones over
  // uncopied.
  const isReduced =
    slot.length < reservation.length || !reservation.extras.every((extra) => extras.includes(extra));
  // From 2 hours before the start a visit can't be moved. Shortening it or dropping an extra is
  // refused from then until it ends.
  if (now > start - NOTICE && (isMoved || (now < end && isReduced))) {
    return 'A visit can be moved or shortened up to 2 hours before it starts.';
  }
  return (
    whyTooManyDogs(spot, quantity) ||
    // A block that the host set later leaves the visit as it is.
    (isMoved || slot.length > reservation.length
      ? whyNotFree(marketplace, spot, slot, reservation.id)
      : undefined)
  );
};

/** A change that the visit allows, with its price and the difference to what was paid. */
export const possibleChange = (context: Context, input: ChangeInput) => {
  const change = changedVisit(context, input);
  const refusal = whyNotChangeable(context.marketplace, change);
  if (refusal) throw new RefusedError(refusal);
  return change;
};

/** Saves the change and charges or gives back the difference. */
export const editReservation = (_: unknown, input: ChangeInput, context: Context) => {
  const { reservation, spot, slot, quantity, extras, price, due } = possibleChange(context, input);
  // The card is checked before anything is written, so a missing or declined one leaves the visit
  // as it was. A refund needs no card.
  if (due > 0) payingCard(find(context.marketplace.people, reservation.userId), input.pmId);
  // No entry for a difference of 0, so a repeated change adds none. Afterwards the payments add up
  // to the new total.
  if (due) reservation.payments.push(due);
  return Object.assign(reservation, price, {
    date: startOfSlot(spot, slot).toISOString(),
    length: slot.length,
    quantity,
    extras,
    note: input.note ?? reservation.note,
    updatedAt: context.marketplace.now().toISOString(),
  });
};
